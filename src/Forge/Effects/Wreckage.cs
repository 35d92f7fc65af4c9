namespace Forge;

/// <summary>Debris of explosions and broken props, flying and on the floor. The flying pieces are pale because the game tints them.</summary>
internal sealed class Wreckage() : Family(Page.Scene)
{
    private static readonly string[][] Shards =
    [
        ["..##...", ".#ZY###", "#YXXYX#", ".#####."],
        [".##..", "#cb#.", "#ba##", ".#aX#", "..##."],
        [".###.", "#ZYX#", ".###."],
    ];

    public override void Fill(Sketchbook book)
    {
        book.AddFrames("Soot", 3, SootWidth / 2, SootHeight / 2, Soot);
        book.AddFrames("Shard", Shards.Length, 2, 2, i => Picture.Map(Shards[i]));
        Mote(book, "Puff", Puff(17));
        Mote(book, "Dust", Puff(8));
        Mote(book, "Ember", Picture.Map("oo", "oo"));
        Mote(book, "Splinter", Picture.Map("...oon", "onnm..", "mm...."));
        Mote(book, "Chip", Picture.Map("on.", "nnm", ".ml"));
        Mote(book, "Glint", Picture.Map("..m..", "..o..", "mooom", "..o..", "..m.."));
    }

    private const int SootWidth = 84, SootHeight = 58;

    private static void Mote(Sketchbook book, string name, Picture picture) => book.Add("Effects/" + name, picture, picture.Width / 2, picture.Height / 2);

    /// <summary>Black in the middle, thrown outwards in rays through which the floor shows more and more.</summary>
    private static Picture Soot(int seed) => Picture.Of(SootWidth, SootHeight, (x, y) =>
    {
        const int rays = 26;
        float dx = (x + .5f) / SootWidth * 2 - 1, dy = (y + .5f) / SootHeight * 2 - 1, round = MathF.Atan2(dy, dx) / MathF.Tau + .5f;
        float reach = .5f + .5f * Noise.Smooth(round * rays, 0, seed, rays);
        float thick = 1 - MathF.Sqrt(dx * dx + dy * dy) / reach + (Noise.Cloud(x / 5f, y / 4f, seed) - .5f) * .5f;
        bool isBlack = thick > .5f || thick > .22f && (x + y) % 2 == 0 || thick > .05f && x % 2 == 0 && y % 2 == 0;
        return isBlack ? Picture.Solid | (thick > .62f ? Palette.Ink : Palette.Of("stone", 0)) : 0;
    });

    /// <summary>A lump of smoke, lit from the upper left.</summary>
    private static Picture Puff(int size) => Picture.Of(size, size, (x, y) =>
    {
        float dx = (x + .5f) / size * 2 - 1, dy = (y + .5f) / size * 2 - 1;
        float thick = 1 - MathF.Sqrt(dx * dx + dy * dy) + (Noise.Smooth(x / 3f, y / 3f, size) - .75f) * .5f;
        return thick <= 0 ? 0 : Picture.Solid | Palette.Of("stone", dx + dy < -.1f ? 5 : 4);
    });
}
