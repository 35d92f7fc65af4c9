using System.Numerics;

namespace Forge;

/// <summary>Shared models of building material and debris: boards, stones, skulls, candles.</summary>
internal static class Debris
{
    /// <summary>Broken boards lying about.</summary>
    public static void Boards(this Model m, string ramp, int count, float spread, int seed)
    {
        for (int i = 0; i < count; i++)
        {
            float angle = Noise.At(i, 1, seed) * MathF.PI, away = spread * (.2f + .8f * Noise.At(i, 2, seed)), round = i * MathF.Tau / count;
            float half = 3 + 3.5f * Noise.At(i, 3, seed);
            m.Box(ramp, new(MathF.Cos(round) * away, .9f + i % 3 * .8f, MathF.Sin(round) * away * .7f), new(half, .8f, 1.5f), .2f,
                (Noise.At(i, 4, seed) - .5f) * .2f, Quaternion.CreateFromYawPitchRoll(angle, 0, (Noise.At(i, 5, seed) - .5f) * .5f)).Textured(.1f, .3f);
        }
    }

    /// <summary>A heap of stones, highest in the middle.</summary>
    public static void Stones(this Model m, string ramp, int count, float wide, float size, int seed)
    {
        for (int i = 0; i < count; i++)
        {
            float across = ((i + .5f) * .618f % 1 * 2 - 1) * wide, back = (Noise.At(i, 2, seed) * 2 - 1) * wide * .4f, centre = 1 - MathF.Abs(across) / wide;
            float radius = size * (.5f + .3f * Noise.At(i, 3, seed) + .3f * centre);
            m.Box(ramp, new(across, radius * .6f + centre * size * .7f * Noise.At(i, 4, seed), back), new(radius, radius * .8f, radius * .85f), radius * .7f,
                (Noise.At(i, 6, seed) - .6f) * .3f, Quaternion.CreateFromYawPitchRoll(i * 1.3f, Noise.At(i, 5, seed) - .5f, i * .7f)).Textured(.06f);
        }
    }

    public static void Skull(this Model m, Vector3 at, float size = 2.6f, float lit = 0)
    {
        m.Ball("bone", at, new Vector3(size, size * .95f, size), lit);
        m.Ball("bone", at + new Vector3(0, -size * .75f, size * .35f), new Vector3(size * .6f, size * .4f, size * .5f), lit - .05f);
        m.Stamp(at + new Vector3(0, -size * .05f, size), Vector3.UnitZ, ["#.#"], inset: 0);
    }

    public static void Candle(this Model m, Vector3 at, float height)
    {
        m.Limb("bone", at, at + new Vector3(0, height, 0), 1.2f, 1.05f, .12f);
        m.Stamp(at + new Vector3(0, height + 2.8f, 0), Vector3.UnitZ, ["w.", "xw", "wv"], glows: true, free: true, inset: 0);
    }

    /// <summary>A cylinder that lies along x.</summary>
    public static void Lying(this Model m, Vector3 at, Action<Model> draw) =>
        m.Bone(Matrix4x4.CreateRotationZ(MathF.PI / 2) * Matrix4x4.CreateTranslation(at), () => draw(m));
}
