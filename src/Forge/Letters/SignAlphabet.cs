using static Forge.SignLetter;

namespace Forge;

/// <summary>The letters of the game's name in its five languages.</summary>
internal static class SignAlphabet
{
    /// <summary>An e whose upper half is an eye.</summary>
    public const char Lid = '\uE000';

    public static readonly Dictionary<char, SignLetter> Letters = new()
    {
        ['W'] = new SignLetter(47)
            .Flat((2, 36), (12, 36), (19.5f, 0), (11.5f, 0)).Flat((12.5f, 0), (17.5f, 0), (25, 36), (21.5f, 36))
            .Flat((18, 36), (28, 36), (35.5f, 0), (27.5f, 0)).Flat((29.5f, 0), (34, 0), (44, 36), (40, 36))
            .Flat((-1, 36), (15, 36), (11, 31), (3, 31)).Flat((36.5f, 36), (48, 36), (43, 31), (40, 31)),
        ['h'] = new SignLetter(31).Upright(4, Capital).Arch(12, 28),
        ['a'] = A(),
        ['ä'] = A().Dot(7, 32, 3.6f).Dot(17.5f, 32, 3.6f),
        ['t'] = new SignLetter(21).Box(4, 6, 12, 26).Flat((4, 25), (12, 34), (12, 25)).Flat((0, 22), (0, 25), (19, 25), (17.5f, 22))
            .Brush((8, 8, 4), (9.4f, 4.6f, 4), (13, 2.6f, 2.8f), (17, 3, 1.8f), (19.4f, 5.6f, 1.2f)),
        ['S'] = new SignLetter(28)
            .Brush((22.5f, 28, 1.4f), (19.5f, 33, 1.8f), (13, 34.4f, 2), (7, 31.8f, 3.4f), (5.2f, 26.6f, 4.4f), (8.4f, 21.4f, 5), (14, 18, 5.2f),
                (19.4f, 14.4f, 5), (22, 9, 4.4f), (19.6f, 4, 3.4f), (13, 1.4f, 2), (6, 3.2f, 1.8f), (3, 8.6f, 1.4f))
            .Flat((24.5f, 37), (24.5f, 24.5f), (22.5f, 24.5f), (18.5f, 33)).Flat((1, -1), (1, 12), (3, 12), (7.5f, 3)),
        ['l'] = new SignLetter(16).Upright(4, Capital),
        ['e'] = new SignLetter(27).Ring(0, 0, 26, Small).Cut((13, 11.5f), (30, 11.5f), (30, 7), (20, 6), (13, 8)).Box(6, 11.5f, 25, 14.5f),
        ['p'] = new SignLetter(29).Ring(5, 0, 28, Small).Upright(4, Small, Tail),
        ['s'] = new SignLetter(22)
            .Brush((17.4f, 19.4f, 1.2f), (15, 23, 1.5f), (10, 23.8f, 1.7f), (5.8f, 21.8f, 2.6f), (4.6f, 18.4f, 3.6f), (7, 14.8f, 4), (10.6f, 12.6f, 4.1f),
                (14.4f, 10.2f, 4), (16.2f, 6.6f, 3.6f), (14.6f, 3, 2.6f), (10, 1.2f, 1.7f), (5, 2.4f, 1.4f), (2.6f, 6, 1.2f))
            .Flat((19, 26), (19, 16.5f), (17.4f, 16.5f), (14, 23.4f)).Flat((.8f, -1), (.8f, 8.6f), (2.4f, 8.6f), (6, 1.8f)),
        ['B'] = new SignLetter(32).Bowl(8, 17.5f, 27.5f, Capital, 8.5f).Bowl(8, 0, 30.5f, 20.5f, 9).Box(4, 0, 13, Capital)
            .Flat((0, 36), (4, 36), (4, 31)).Flat((0, 0), (4, 0), (4, 5)),
        ['o'] = new SignLetter(27).Ring(0, 0, 26, Small, 8.5f),
        ['w'] = new SignLetter(38)
            .Flat((2, 25), (10.5f, 25), (16.5f, 0), (9.5f, 0)).Flat((11, 0), (15, 0), (21, 25), (18, 25))
            .Flat((14.5f, 25), (23, 25), (29, 0), (22, 0)).Flat((24, 0), (28, 0), (36, 25), (32.5f, 25))
            .Flat((-1, 25), (13, 25), (9.5f, 21), (3, 21)).Flat((29, 25), (39, 25), (35, 21), (32, 21)),

        [Lid] = new SignLetter(30).Eyed(29),
        ['u'] = new SignLetter(31).Upright(4, Small, 11, hasFoot: false).Cup(4, 20).Upright(20, Small),
        ['n'] = new SignLetter(31).Upright(4, Small).Arch(12, 28),
        ['m'] = new SignLetter(46).Upright(4, Small).Arch(12, 28).Arch(28, 43),
        ['r'] = new SignLetter(23).Upright(4, Small).Brush((11, 16, 1.6f), (14.4f, 21.6f, 2), (18.6f, 21.4f, 3.6f)),
        ['c'] = new SignLetter(24).Ring(0, 0, 25, Small).Cut((12.5f, 16), (30, 18), (30, 7), (20, 6), (12.5f, 8)).Dot(18.6f, 18.4f, 3.8f),
        ['f'] = new SignLetter(20).Box(4, 0, 12, 27).Foot(4).Brush((8, 27, 4), (9.8f, 32, 3.4f), (14, 34.4f, 2), (17.6f, 31.6f, 3.4f))
            .Flat((0, 22), (0, 25), (18, 25), (16.5f, 22)),
        ['d'] = new SignLetter(29).Ring(0, 0, 23, Small).Upright(15, Capital),
        ['q'] = new SignLetter(29).Ring(0, 0, 23, Small).Box(15, Tail, 23, Small).Foot(15, Tail),
        ['b'] = new SignLetter(29).Ring(5, 0, 28, Small).Upright(4, Capital, hasFoot: false),
        ['j'] = new SignLetter(17).Upright(5, Small, -3, hasFoot: false).Brush((9, -2, 4), (7.6f, -6, 3.2f), (4, -7.6f, 2), (.6f, -5.4f, 2.8f))
            .Dot(9, 32, 4.2f),
        ['L'] = new SignLetter(29).Box(4, 0, 13, Capital).Flat((0, 36), (17, 36), (13, 31), (4, 31)).Box(4, 0, 27, 3.4f)
            .Flat((0, 0), (4, 0), (4, 5)).Flat((27.5f, 12.5f), (27.5f, 0), (17, 0), (17, 3.4f), (22, 5), (25.5f, 12.5f)),

        ['Ч'] = new SignLetter(32).Box(3, 24, 11, Capital).Crown(3, Capital).Cup(3, 19, 13).Box(19, 0, 27, Capital).Crown(19, Capital).Foot(19),
        ['т'] = new SignLetter(26).Box(8, 0, 16, Small).Foot(8).Box(0, 22, 24, Small).Flat((-.5f, 25), (-.5f, 16), (1.2f, 16), (6, 22.5f))
            .Flat((24.5f, 25), (24.5f, 16), (22.8f, 16), (18, 22.5f)),
        ['п'] = new SignLetter(33).Upright(4, Small).Box(4, 21.6f, 28, Small).Upright(20, Small, hasHead: false).Crown(20, Small),
        ['и'] = new SignLetter(33).Upright(4, Small).Flat((11, 3), (11, 8.5f), (21, 22), (21, 16.5f)).Upright(20, Small).Crown(20, Small),
        ['н'] = new SignLetter(33).Upright(4, Small).Crown(4, Small).Box(11, 11, 21, 14.4f).Upright(20, Small).Crown(20, Small),
        ['в'] = new SignLetter(27).Bowl(8, 12, 23, Small, 7, 2.6f).Bowl(8, 0, 25.5f, 14.6f, 7.5f, 2.6f).Box(4, 0, 12, Small)
            .Flat((0, 25), (4, 25), (4, 20)).Flat((0, 0), (4, 0), (4, 5)),
        ['з'] = new SignLetter(24).Brush((3, 20, 1.2f), (6, 23.2f, 1.7f), (11, 23, 2.4f), (14.6f, 19, 3.6f), (12.6f, 14.4f, 2.4f), (8.6f, 13, 1.6f))
            .Brush((8.6f, 13, 1.6f), (14, 11.8f, 2.6f), (17.4f, 6.8f, 4), (13, 1.8f, 2.4f), (7, 1.6f, 1.8f), (2.4f, 6, 1.2f))
            .Flat((1, 26), (1, 16.5f), (2.6f, 16.5f), (6.4f, 23.6f)).Flat((0, -1), (0, 9), (1.8f, 9), (5.6f, 1.6f)),
        ['у'] = new SignLetter(29).Flat((2, 25), (11, 25), (18.4f, 5), (14, -1)).Flat((21.4f, 25), (25, 25), (13.6f, -7), (9.5f, -8.6f))
            .Dot(7.4f, -5.6f, 3.8f)
            .Flat((-1, 25), (13.4f, 25), (10, 21), (3, 21)).Flat((18, 25), (28.5f, 25), (24, 21), (21, 21)),

        ['地'] = Sign().Beam(1, 23, 14).Box(5, 8, 10.6f, 36).Flat((0, 4), (0, 8.5f), (14.5f, 13.6f), (14.5f, 11))
            .Flat((14, 17), (14, 21), (37, 29), (37, 25)).Box(31.6f, 11, 37, 28).Flat((31.6f, 12), (37, 12), (33, 7.5f), (27.6f, 9.4f))
            .Box(23, 8.5f, 28.2f, 37).Box(16, 3, 21.2f, 31).Box(17, .5f, 38, 5).Flat((32, 4.5f), (38.4f, 2), (39, 13.5f), (37.4f, 13.5f)),
        ['底'] = Sign().Flat((17, 38.5f), (21, 38.5f), (25.4f, 33), (20, 33)).Beam(5, 29.6f, 38)
            .Flat((4.6f, 33), (10, 33), (9.4f, 14), (3, -1), (0, 0), (4.4f, 15))
            .Flat((31, 28.6f), (35, 25.4f), (24, 22), (14, 21), (14, 23.6f), (24, 25.6f)).Box(14, 4, 19.4f, 23)
            .Flat((12.4f, .6f), (12.4f, 5), (25, 9.6f), (25, 7.4f))
            .Beam(14, 13, 38).Flat((23, 25), (28.4f, 25), (31, 13), (37.4f, 5), (34, -.6f), (26, 11))
            .Flat((34, -.6f), (38.6f, .6f), (39, 10), (37.4f, 10))
            .Flat((21, 5), (23, 6), (28.4f, .6f), (24.4f, -1.4f)),
        ['沉'] = Sign().Flat((2.6f, 37), (9.4f, 31.4f), (7, 28), (0, 34.6f)).Flat((1.6f, 26.6f), (8.4f, 21), (6, 17.6f), (-1, 24.2f))
            .Flat((0, 2.4f), (5, -1), (12.4f, 14), (10.6f, 15))
            .Flat((12.6f, 35), (17, 35), (15.4f, 24), (11, 24)).Box(13, 29.6f, 37, 33.4f)
            .Flat((32, 33.4f), (36, 36), (39, 32.4f), (35, 24), (32.6f, 24.6f))
            .Flat((17.6f, 24), (23, 24), (22.4f, 10), (13, -1), (10, .4f), (17, 11)).Box(18, 20.6f, 33, 24.4f).Box(27.6f, 3, 33, 24.4f)
            .Box(28, .5f, 38.4f, 5)
            .Flat((33, 4.5f), (38.6f, 2), (39.4f, 12.5f), (37.8f, 12.5f)),
        ['眠'] = Sign().Box(1, 0, 6, 35).Box(10.6f, 0, 15.6f, 35).Box(1, 31.4f, 15, 35).Box(1, 3.4f, 15, 7).Box(1, 22, 15, 25.4f).Box(1, 12.6f, 15, 16)
            .Box(19, 31.4f, 37, 35).Box(32.4f, 21, 37.4f, 35).Box(19, 21.6f, 37, 25).Box(19, 4, 24, 35)
            .Flat((17, .4f), (17, 5), (29, 9.6f), (29, 7.4f)).Beam(19, 12, 39)
            .Flat((26, 22), (31, 22), (33, 12), (38.6f, 5), (35.4f, -.6f), (28.4f, 10)).Flat((35.4f, -.6f), (39.6f, .6f), (40, 10), (38.4f, 10)),
        ['者'] = Sign().Beam(6, 28, 30).Box(15, 21, 20.4f, 38).Beam(0, 19, 39)
            .Flat((32, 36.6f), (37.4f, 33.6f), (24, 19), (12, 10.4f), (1, 5.6f), (0, 8), (13, 15.6f), (24, 26))
            .Box(12, -1, 17.4f, 15).Box(27.6f, -1, 33, 15).Box(12, 11.6f, 33, 15).Box(12, 5.4f, 32, 8.6f).Box(12, -.4f, 32, 3),
    };

    static SignAlphabet()
    {
        foreach (var (cyrillic, latin) in new[] { ('о', 'o'), ('с', 'c') }) Letters[cyrillic] = Letters[latin];
    }

    private static SignLetter Sign() => new(41);

    private static SignLetter A() => new SignLetter(27).Box(14, 4, 22, 17)
        .Brush((4.8f, 18.8f, 3.6f), (5.4f, 20.4f, 3.1f), (10, 23.4f, 2), (15, 22.4f, 3), (18, 17, 4))
        .Ring(.5f, 0, 20, 14.5f, 7, 2.6f).Box(14, 5, 22, 14).Brush((18, 5, 4), (20, 3, 3), (24.5f, 2.6f, 1.7f));
}
