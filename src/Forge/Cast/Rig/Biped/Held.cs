using System.Numerics;

namespace Forge;

/// <summary>What a biped holds in its right hand. It is drawn from the hand, lying along z.</summary>
/// <param name="Tip">Where it glints before it is used; null for what shows that by itself.</param>
public sealed record Held(Action<Model, Pose> Draw, Vector3? Tip = null)
{
    /// <summary>Where the left hand takes hold of it; null for a thing of one hand.</summary>
    public Vector3? Grip { get; init; }

    public Carry Carry { get; init; } = Carry.Forward;

    internal void Show(Model model, Pose pose)
    {
        Draw(model, pose);
        if (pose.Charge == 1 && Tip is { } tip) model.Glint(tip);
    }
}
