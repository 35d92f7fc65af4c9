using System.Numerics;

namespace Forge;

/// <summary>Parts of models that several rooms below ground share.</summary>
internal static class CaveParts
{
    public static Quaternion Turn(float yaw, float pitch = 0, float roll = 0) => Quaternion.CreateFromYawPitchRoll(yaw, pitch, roll);

    /// <summary>A block of rock that lies askew.</summary>
    public static Part Lump(this Model m, Vector3 at, Vector3 half, float turn, string ramp = "ghoul", float lit = -.1f) =>
        m.Box(ramp, at, half, MathF.Min(half.X, half.Y) * .25f, lit, Turn(turn, turn * .3f, turn * .4f)).Textured(.07f, .2f);

    /// <summary>A spire of dripstone that has grown in rings.</summary>
    public static void Spire(this Model m, Vector3 foot, float height, float radius, string ramp = "ghoul", float lit = 0) => m.Blend(1.6f, () =>
    {
        const int Rings = 4;
        for (int ring = 0; ring < Rings; ring++)
        {
            float wide = radius * (1 - ring / (Rings + .2f));
            m.Cone(ramp, foot + new Vector3(ring % 2 * .6f, (ring + .5f) * height / Rings, 0), height / Rings / 2, wide, wide * .6f, 1, .5f, 7, ring, lit);
        }
    });

    /// <summary>A tapering limb through several points.</summary>
    public static void Bend(this Model m, string ramp, float from, float to, float lit, params Vector3[] points) => m.Blend(.5f, () =>
    {
        float RadiusAt(int i) => float.Lerp(from, to, i / (points.Length - 1f));
        for (int i = 0; i + 1 < points.Length; i++) m.Limb(ramp, points[i], points[i + 1], RadiusAt(i), RadiusAt(i + 1), lit);
    });

    /// <summary>A squared timber between two points that lie equally deep.</summary>
    public static void Timber(this Model m, Vector3 from, Vector3 to, float half, float lit = -.05f) =>
        m.Box("wood", (from + to) / 2, new(Vector3.Distance(from, to) / 2, half, half), .3f, lit, Turn(0, 0, MathF.Atan2(to.Y - from.Y, to.X - from.X)))
            .Textured(.09f, .3f);

    /// <summary>A burning storm lantern, 12 pixels high.</summary>
    public static void StormLantern(this Model m, Vector3 foot)
    {
        m.Cone("stone", foot + new Vector3(0, 1, 0), 1, 3.4f, 3);
        m.Ball("gold", foot + new Vector3(0, 5.4f, .5f), new Vector3(2.8f, 3.8f, 2.8f)).Glowing(1);
        m.Cone("stone", foot + new Vector3(0, 10, -.5f), 1.2f, 3, 1.2f);
        m.Ring("stone", foot + new Vector3(0, 13, 0), 2, .6f, turn: Turn(0, 1.2f));
    }

    /// <summary>A skeleton that sits with its back to the wall and its legs to the right.</summary>
    public static void Sitter(this Model m, Vector3 seat, string coat) => m.Bone(seat, 0, 0, 0, () =>
    {
        m.Ball(coat, new(-1, 9, -2), new Vector3(6.5f, 9, 4), -.15f).Textured(.14f);
        for (int rib = 0; rib < 3; rib++) m.Limb("bone", new(-4, 14 - rib * 3.2f, 3), new(2.6f, 14 - rib * 3.2f, 3), .8f, .8f, .15f);
        m.Skull(new(1, 21, 1), 4.2f, .05f);
        m.Bend("bone", 1.1f, .8f, .1f, new(-7, 14, 0), new(-9, 7, 3), new(-6, 1, 7));
        for (int leg = 0; leg < 2; leg++)
        {
            m.Bend("bone", 1.3f, 1, .1f, new(2, 3, 1 + leg * 4), new(9, 9 - leg * 6, 3 + leg * 6), new(14, 2, 4 + leg * 7));
            m.Ball("wood", new(15.5f, 3, 4 + leg * 7), new Vector3(2.2f, 3.6f, 2), -.1f);
        }
    });

    public static void Pick(this Model m, Vector3 grip, Vector3 head)
    {
        var across = Vector3.Normalize(Vector3.Cross(head - grip, Vector3.UnitZ));
        var back = Vector3.Normalize(grip - head) * 3;
        m.Limb("wood", grip, head, 1.1f, 1.1f, .2f);
        for (int side = -1; side <= 1; side += 2)
            m.Bend("stone", 1.7f, .5f, .2f, head, head + across * side * 5 + back * .3f, head + across * side * 10 + back);
    }

    /// <summary>An iron tub on wheels, 36 pixels long, heaped with stones of a ramp.</summary>
    public static void Tub(this Model m, string load)
    {
        m.Box("stone", new(0, 14, 0), new(16, 8, 8), 1, -.02f).Textured(.1f, .25f);
        m.Box("wood", new(0, 21.5f, 0), new(18, 1.4f, 9.5f), .4f, -.12f);
        for (int side = -1; side <= 1; side += 2)
        {
            m.Box("wood", new(side * 11, 14, 8.2f), new(1.3f, 7.5f, .6f), .2f, .05f);
            m.Ring("stone", new(side * 9, 5, 10), 4, 1.4f, .2f, Turn(0, 1.3f));
            m.Ball("stone", new(side * 9, 5, 10.5f), 1.5f, .3f);
        }
        m.Bone(new Vector3(0, 22, 0), 0, 0, 0, () => m.Stones(load, 13, 13, 4.6f, 4));
    }

    /// <summary>A bunch of leaves that arch outwards.</summary>
    public static void Fronds(this Model m, Vector3 root, float length, string ramp, int count = 7)
    {
        for (int i = 0; i < count; i++)
        {
            float lean = (i / (count - 1f) - .5f) * 2, high = length * (1 - lean * lean * .6f), near = i % 2 * 3;
            var bow = root + new Vector3(lean * length * .45f, high * .8f, near);
            m.Limb(ramp, root, bow, .6f, 1.9f, -.1f + i % 2 * .1f);
            m.Limb(ramp, bow, root + new Vector3(lean * length * .9f, high * (1.05f - MathF.Abs(lean) * .5f), near * 2), 1.9f, .4f, i % 2 * .1f);
        }
    }

    /// <summary>Ink of some opacity: a stain or a shade that lets the floor show.</summary>
    public static uint Veil(uint colour, float opacity) => (uint)(Math.Clamp(opacity, 0, .98f) * 255) << 24 | colour & 0xffffff;

    /// <summary>A dark split in the ground, with light on both lips.</summary>
    public static Picture Fissure(int width, int height, int seed, float slope) => Picture.Of(width, height, (x, y) =>
    {
        float knee = x / 11f, zigzag = float.Lerp(Noise.At((int)knee, 0, seed), Noise.At((int)knee + 1, 0, seed), knee % 1) - .5f;
        float half = (6 + width / 50f) * MathF.Pow(MathF.Sin((x + .5f) / width * MathF.PI), .7f) * (.55f + .8f * Noise.Smooth(x / 7f, 4, seed));
        float down = y - height / 2f - zigzag * (10 + width / 25f) - (x - width / 2f) * slope;
        if (MathF.Abs(down) > half + 1) return 0;
        if (MathF.Abs(down) > half) return Floors.Tone("coat", down > 0 ? 2.6f : 2);
        return down < 0 ? Floors.Tone("coat", -down / half * 1.1f + x / 2 % 2 * .2f) : Picture.Solid | Palette.Ink;
    });
}
