using System.Numerics;
using Engine;

namespace Forge;

/// <summary>Moving air: the faces that blow out of the floor, their streaks, and the cold draught.</summary>
public sealed class Winds() : Family(Page.Scene)
{
    private const int Cell = 32, Frames = 8;

    public override void Fill(Sketchbook book)
    {
        foreach (var (side, way) in new (string, Vector2)[] { ("Left", new(-1, 0)), ("Right", new(1, 0)), ("Up", new(0, 1)), ("Down", new(0, -1)) })
            book.Add("Traps/Wind" + side, 20, 20, () => Face(way));

        const string streaks = "Traps/WindStreaks";
        book.Frames(streaks, -Cell / 2, Cell / 2, Frames, frame => Streaks(3 * Cell, frame, "stone", 5));
        book.Add(streaks + " Calm", 0, 0, () => Picture.Map("2"));
        book.Look(streaks, new()
        {
            rows = { new() { kind = ParameterKind.Flag, parameter = "isActive", clip = "Blow" }, new() { clip = "Calm" } },
            clips =
            {
                ["Blow"] = PropBook.Clip(streaks, 1, Frames, .05f, loop: true),
                ["Calm"] = new() { frames = { new() { sprite = streaks + " Calm", seconds = 1 } } },
            },
        });
        book.Moving("Traps/ColdDraught", 3 * Cell / 2, Cell / 2, Frames, .11f, Draught);
    }

    /// <summary>A wind's head as on old maps, sunk into the floor, with full cheeks and a brass horn.</summary>
    private static Picture Face(Vector2 way)
    {
        var m = new Model();
        var ahead = new Vector3(way, 0);
        for (int i = 0; i < 12; i++)
        {
            var (sin, cos) = MathF.SinCos(i * MathF.Tau / 12);
            m.Ball("stone", new Vector3(sin * 11, cos * 10, -2) - ahead * 2, 3, -.12f).Textured(.2f);
        }
        m.Blend(1.5f, () =>
        {
            m.Ball("ghoul", -ahead * 2, new Vector3(9, 9, 4), -.05f).Textured(.08f);
            foreach (int side in Growths.Sides) m.Ball("ghoul", new(side * 4.8f - way.X, -3, 2.5f), 4, .05f);
            m.Limb("ghoul", new(0, 3, 4), new(way.X, -.5f, 6), 1, 1.5f, .1f);
        });
        foreach (int side in Growths.Sides) m.Mark(new(side * 4 - way.X, 3, 4), side < 0 ? ["##..", ".###"] : ["..##", "###."]);
        var lips = new Vector3(way.X, -4.5f, 8);
        var bell = way.Y > 0 ? new Vector3(0, 13, 10) : new Vector3(way.X * 13, way.Y * 13 - MathF.Abs(way.X) * 2, 8);
        m.Limb("gold", lips, bell, 1, 1.8f, -.1f);
        m.Cone("gold", bell, 2.5f, 1.6f, 5, lit: -.05f).Turn = Dread.Along(ahead);
        return Caster.Draw(m, 40, 40, 20, 20, slant: 0);
    }

    private static Picture Streaks(int length, int frame, string ramp, int brightest) => Picture.Of(length, Cell, (x, y) =>
    {
        int line = y / 5;
        if (y % 5 != (int)(2.5f + 1.6f * MathF.Sin(x / 11f + line * 2))) return 0;
        float place = (x + length - frame * length / 2 / Frames + line * .382f * length) % (length / 2);
        bool isInLane = x > MathF.Abs(y - Cell / 2f) * 1.6f - 6 && x < length - line % 3 * 7;
        return place < 26 && isInLane && (place > 8 || x % 2 == 0) ? Floors.Tone(ramp, brightest - (place > 19 ? 0 : place > 11 ? 1 : 2)) : 0;
    });

    /// <summary>Hoarfrost on the floor, with the air that makes it.</summary>
    private static Picture Draught(int frame)
    {
        const int length = 3 * Cell;
        var frost = Picture.Of(length, Cell, (x, y) =>
        {
            float inside = 1 - MathF.Pow(MathF.Abs(x * 2f / length - 1), 4) - MathF.Pow(y * 2f / Cell - 1, 2) + (Noise.Smooth(x / 9f, y / 2f, 4) - .7f);
            if (inside < 0 || (x + y) % 2 == 0 && inside < .75f || inside < .3f && y % 2 == 0) return 0;
            return Noise.At(x, y, frame / 2) > .985f ? Picture.Glowing | Palette.Of("blue", 4) : Floors.Tone("blue", inside > .55f ? 3 : 2);
        });
        frost.Blit(Streaks(length, frame, "blue", 4), 0, 0);
        return frost;
    }
}
