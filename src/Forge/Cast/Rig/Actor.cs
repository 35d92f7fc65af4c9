using System.Numerics;
using Engine;

namespace Forge;

/// <summary>Sides from which actors are drawn. Nobody is seen fully from the side: both eyes and both arms must show.</summary>
public static class Facing
{
    public const float Down = 0, Side = 1.08f, Up = MathF.PI;

    /// <summary>The side view of broad bodies and of winged ones.</summary>
    public const float Broad = .9f, Winged = .7f;
}

/// <summary>Hands in the frames of a body's motions, each once, whatever clips show them.</summary>
public sealed class Actor(Sketchbook book, string name, Func<Pose, Model> build)
{
    private const int Margin = 2;                                   // pixels, for the ink line
    private readonly HashSet<string> drawn = [];

    /// <summary>One frame; the answer is its name.</summary>
    /// <param name="variant">Sets apart frames of one motion: by facing, or by what <paramref name="change"/> does to the model.</param>
    public string Draw(Motion motion, int frame, float yaw, string variant = "", Action<Model>? change = null)
    {
        var sprite = $"{name}/{motion.Name}{variant}_{frame}";
        if (!drawn.Add(sprite)) return sprite;
        var model = build(motion.At(frame));
        change?.Invoke(model);
        var (low, high) = Reach(model, yaw);
        int footX = Margin - (int)MathF.Floor(low.X), footY = Margin + (int)MathF.Ceiling(high.Y);
        int width = footX + (int)MathF.Ceiling(high.X) + Margin, height = footY - (int)MathF.Floor(low.Y) + Margin;
        book.Add(sprite, footX, footY, () => Caster.Draw(model, width, height, footX, footY, yaw));
        return sprite;
    }

    /// <summary>A clip of all frames of a motion, or of some of them in another order.</summary>
    public ClipData Clip(Motion motion, float yaw, string variant = "", IEnumerable<int>? order = null) => new()
    {
        frames = [.. (order ?? Enumerable.Range(0, motion.Milliseconds.Length))
            .Select(f => new FrameData { sprite = Draw(motion, f, yaw, variant), seconds = motion.Milliseconds[f] / 1000f })],
    };

    /// <summary>The corners of the rectangle that a model may fill, seen from a side.</summary>
    private static (Vector2 Low, Vector2 High) Reach(Model model, float yaw)
    {
        var view = Quaternion.Concatenate(Quaternion.CreateFromAxisAngle(Vector3.UnitY, yaw), Quaternion.CreateFromAxisAngle(Vector3.UnitX, Caster.ActorSlant));
        Vector2 low = Vector2.Zero, high = Vector2.Zero;
        foreach (var part in model.Parts)
        {
            float reach = part.Ripple + (part.Kind is Solid.Limb or Solid.Ring ? part.FromRadius + part.ToRadius : part.Kind == Solid.Cone
                ? new Vector2(part.Size.Y, MathF.Max(part.FromRadius, part.ToRadius)).Length() : part.Size.Length());
            foreach (var end in part.Kind == Solid.Limb ? [part.From, part.To] : new[] { part.From })
            {
                var at = Vector3.Transform(end, view);
                low = Vector2.Min(low, new Vector2(at.X, at.Y) - new Vector2(reach));
                high = Vector2.Max(high, new Vector2(at.X, at.Y) + new Vector2(reach));
            }
        }
        var loose = new Vector2(model.Stamps.Where(stamp => stamp.Free).Select(stamp => stamp.Front.Length).DefaultIfEmpty().Max());
        return (low - loose, high + loose);
    }
}
