using System.Numerics;

namespace Forge;

/// <summary>A smooth line through some points: a neck, a tail, a bough. Places on it are shares, 0 at the first point and 1 at the last.</summary>
public sealed class Curve(params Vector3[] points)
{
    private const float Nearby = .02f;                              // share over which a direction is measured

    public Vector3 End => points[^1];

    public Vector3 At(float share)
    {
        float along = Math.Clamp(share, 0, 1) * (points.Length - 1);
        int index = Math.Min((int)along, points.Length - 2);
        float t = along - index;
        Vector3 before = points[Math.Max(index - 1, 0)], from = points[index], to = points[index + 1], after = points[Math.Min(index + 2, points.Length - 1)];
        return from + .5f * t * (to - before + t * (2 * before - 5 * from + 4 * to - after + t * (3 * (from - to) + after - before)));
    }

    /// <summary>Covers the line with one wet skin.</summary>
    /// <param name="radii">In pixels, spread evenly from its start to its end.</param>
    public void Draw(Model model, string ramp, float lit, params float[] radii) => model.Blend(.3f, () =>
    {
        int pieces = (points.Length - 1) * 3;
        for (int i = 0; i < pieces; i++)
        {
            float from = i / (float)pieces, to = (i + 1f) / pieces;
            model.Limb(ramp, At(from), At(to), Radius(radii, from), Radius(radii, to), lit).Wet();
        }
    });

    /// <summary>Draws at a place on the line, with y pointing along it: collars, cuffs, rings.</summary>
    public void Thread(Model model, float share, Action draw)
    {
        var turn = Dread.Along(At(share + Nearby) - At(share - Nearby));
        model.Bone(Matrix4x4.CreateFromQuaternion(turn) * Matrix4x4.CreateTranslation(At(share)), draw);
    }

    private static float Radius(float[] radii, float share)
    {
        float along = share * (radii.Length - 1);
        return float.Lerp(radii[(int)along], radii[Math.Min((int)along + 1, radii.Length - 1)], along % 1);
    }
}
