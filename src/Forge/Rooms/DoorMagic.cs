using System.Numerics;
using Engine;

namespace Forge;

/// <summary>What belongs to doors of every kind: the dark at the end of a passage, hints at secret doors, seals and what grows out of them.</summary>
/// <remarks>
/// "Doors/Shade/Side" lies on the 4 x 3 cells of a left passage, mirrored for a right one, "Doors/Shade/Bottom" on the 2 x 2 cells below a lower door; pivots as those of the doors.
/// "Doors/Secret/…" are the hints laid over unbroken wall or floor, again with the doors' pivots.
/// </remarks>
public sealed class DoorMagic() : Family(Page.Scene, ["Rooms/Brushes"])
{
    private const int Cell = 32, Seal = 22;

    public override void Fill(Sketchbook book)
    {
        book.Add("Doors/Shade/Side", 4 * Cell, 3 * Cell, () => Picture.Of(4 * Cell, 3 * Cell, (x, y) => Fade(x, y, 4 * Cell - x, 4 * Cell)));
        book.Add("Doors/Shade/Bottom", Cell, 0, () => Picture.Of(2 * Cell, 2 * Cell, (x, y) => Fade(x, y, y, 2 * Cell)));

        var arch = new Doorway(new(1, 1), Leaf.Swing, "stone");
        book.Add("Doors/Secret/Top", Doorway.Width / 2, Doorway.Height, () => Picture.Of(Doorway.Width, Doorway.Height, (x, y) =>
            MathF.Abs(arch.Ring(x, y) - 19) < .55f && Noise.Smooth(x / 4f, y / 4f, 5) > .36f ? Picture.Solid | Palette.Of("stone", 0) : 0));
        book.Add("Doors/Secret/Bottom", Cell, Cell, () => Scrape((x, y) => new(x - 8, Cell - y)));
        book.Add("Doors/Secret/Side", 0, 2 * Cell, () => Scrape((x, y) => new(x, 2 * Cell - 4 - y)));

        book.Frames("Doors/Pentagram", Seal / 2, Seal / 2, 9, frame => frame < 4 ? Pentagram((frame + 1) / 5f, 3) : frame < 7 ? Pentagram(1, frame == 5 ? 4 : 3) : Pentagram(1, 9 - frame, torn: true));
        book.Look("Doors/Pentagram", new()
        {
            rows = { new() { clip = "Idle" } },
            clips =
            {
                ["Start"] = PropBook.Clip("Doors/Pentagram", 1, 4, .08f),
                ["Idle"] = PropBook.Clip("Doors/Pentagram", 5, 3, .12f, loop: true),
                ["Finish"] = PropBook.Clip("Doors/Pentagram", 8, 2, .08f),
            },
        });

        const int stirring = 6;
        book.Frames("Doors/Tentacle", 20, 44, stirring, frame => Tentacle((float)frame / stirring));
        book.Look("Doors/Tentacle", new()
        {
            rows = { new() { kind = ParameterKind.Flag, parameter = "Stir", clip = "Stir" }, new() { clip = "Still" } },
            clips = { ["Stir"] = PropBook.Clip("Doors/Tentacle", 1, stirring, .12f, loop: true), ["Still"] = PropBook.Clip("Doors/Tentacle", 1, 1, 1) },
        });
    }

    private static uint Fade(int x, int y, int distance, int length)
    {
        const int steps = 5;
        float dark = distance * (steps + 1f) / length;
        int step = (int)dark + (dark % 1 > .6f && (x + y) % 2 == 0 ? 1 : 0);
        return step <= 0 ? 0 : step >= steps ? Picture.Solid | Palette.Ink : (uint)(255 * step / steps) << 24 | Palette.Ink;
    }

    /// <summary>The arc that a hidden leaf has scratched into the floor.</summary>
    private static Picture Scrape(Func<int, int, Vector2> fromHinge) => Picture.Of(2 * Cell, 2 * Cell, (x, y) =>
    {
        var at = fromHinge(x, y) * new Vector2(1, 1.3f);
        float away = at.Length();
        bool scratched = at.X >= 2 && at.Y >= 2 && (MathF.Abs(away - 27) < .6f || MathF.Abs(away - 22) < .5f);
        return scratched && Noise.Smooth(x / 3f, y / 3f, 4) > .45f ? Picture.Solid | Palette.Of("stone", 2) : 0;
    });

    /// <param name="drawn">How much of the star is drawn yet.</param>
    private static Picture Pentagram(float drawn, int step, bool torn = false)
    {
        var seal = new Picture(Seal, Seal);
        void Dot(Vector2 at)
        {
            int x = (int)MathF.Round(at.X + Seal / 2f - .5f), y = (int)MathF.Round(at.Y + Seal / 2f - .5f);
            if (!torn || Noise.At(x, y, step) > .45f) seal[x, y] = Picture.Glowing | Palette.Of("vio", Math.Clamp(step, 1, 4));
        }
        static Vector2 Tip(int i) => new Vector2(MathF.Sin(i * MathF.Tau * 2 / 5), -MathF.Cos(i * MathF.Tau * 2 / 5)) * 8;
        for (int i = 0; i < 64 * drawn; i++) Dot(new Vector2(MathF.Sin(i * MathF.Tau / 64), -MathF.Cos(i * MathF.Tau / 64)) * 9.5f);
        for (int i = 0; i < 5 * 20 * drawn; i++) Dot(Vector2.Lerp(Tip(i / 20), Tip(i / 20 + 1), i % 20 / 20f));
        return seal;
    }

    private static Picture Tentacle(float time) => PropBook.Stand(m =>
    {
        const int joints = 9;
        void Joint(int k)
        {
            float radius = 3.4f * (1 - k / (joints + 1f));
            m.Limb("vio", default, new(0, 3.6f, 0), radius, radius * .88f, -.05f).Textured(.1f);
            if (k < joints) m.Bone(new Vector3(0, 3.4f, 0), 0, 0, .55f * MathF.Sin(MathF.Tau * (time - .13f * k)) * k / joints + .06f * k, () => Joint(k + 1));
        }
        m.Blend(1, () => Joint(0));
    }, 40, 60);
}
