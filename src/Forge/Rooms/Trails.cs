namespace Forge;

/// <summary>Flat things that lead somewhere or mark a place. Trails fill their cell and go on in the next; all pivots are middles.</summary>
public sealed class Trails() : Family(Page.Scene)
{
    private const int Reach = 44;                                   // wet and bloody trails run over into their neighbours

    private static readonly uint[] Blood = [Palette.Of("red", 0), Palette.Of("red", 1), Palette.Of("red", 1)];

    public override void Fill(Sketchbook book)
    {
        new Block(Height: 0, Back: 1, Runner, _ => 0) { TurnsInwards = true }.Fill(book, "Objects/Rug");
        book.Flat("Objects/BloodTrail", Decals.Patch(Reach, Reach, 5, .35f, Blood));
        book.Flat("Objects/WetTrail", Wet(Decals.Puddle(Reach, Reach, 9)));
        book.Flat("Objects/Carpet", Carpets.Oriental(144, 88, "red", "blue", 7));
        book.Flat("Objects/CarpetGreen", Carpets.Oriental(104, 64, "green", "wood", 5));
        book.Flat("Objects/Mosaic", Picture.Of(124, 98, Mosaic));
        book.Flat("Objects/RitualCircle", Decals.Circle(52, 7, 3, Palette.Of("sea", 3), Palette.Of("sea", 4), glows: true));
    }

    private static uint Runner(Spot at)
    {
        int lozenge = Math.Abs(at.X % 16 - 8) + Math.Abs(at.Y % 16 - 8);
        if (at.Edge < 6) return at.Edge is 2 or 3 ? Floors.Tone("gold", 1.5f) : Floors.Tone("red", at.Edge == 1 ? 1 : 0);
        return lozenge == 2 ? Floors.Tone("gold", 1) : Floors.Tone("red", lozenge == 8 ? .4f : 1.1f);
    }

    /// <summary>A sun of small stones; the floor shows where they are lost.</summary>
    private static uint Mosaic(int x, int y)
    {
        const int stone = 3, rays = 12;
        float dx = (x / stone * stone - 60.5f) / 61, dy = (y / stone * stone - 47.5f) / 48, away = MathF.Sqrt(dx * dx + dy * dy);
        if (away > 1 || Noise.Cloud(x / stone / 5f, y / stone / 5f, 11) > .69f) return 0;
        float ray = MathF.Abs((MathF.Atan2(dy, dx) / MathF.Tau + 1) * rays % 1 - .5f) * 2;
        var (ramp, step) = away switch
        {
            > .93f or > .76f and < .82f or > .24f and < .3f => ("coat", 2.7f),
            > .82f => (ray > .5f ? "red" : "coat", 1),
            _ => away < .3f + ray * .42f ? ("gold", 1) : ("blue", 1f),
        };
        return Floors.Tone(ramp, step + Noise.At(x / stone, y / stone) * .3f - (x % stone == 0 || y % stone == 0 ? .45f : 0));
    }

    /// <summary>Water too shallow to mirror: dark, with some glints and a dissolving rim.</summary>
    private static Picture Wet(Picture puddle) => Picture.Of(puddle.Width, puddle.Height, (x, y) =>
    {
        bool rim = puddle[x, y] == (Decals.Mirror | Palette.Of("blue", 1));
        return puddle[x, y] == 0 || rim && (x + y) % 2 == 0 ? 0 : Floors.Tone("stone", !rim && Noise.Smooth(x / 5f, y, 4) > .88f ? 3 : 0);
    });
}
