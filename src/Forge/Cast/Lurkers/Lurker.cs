using System.Numerics;

namespace Forge;

/// <summary>What the men of the quay have in common: the sea has had them, and it shows in the face.</summary>
internal static class Lurker
{
    public const string Stain = "sea";

    public static readonly Stuff Skin = new("sea", .3f, Worn: .08f);

    private static readonly string[] Calm = ["#o.#o", ".....", ".HHH.", "H...H"], Gaping = ["#w.#w", ".....", ".###.", ".###."];

    /// <summary>Lidless eyes and the mouth of a fish.</summary>
    public static void FishFace(this Model model, Pose pose) =>
        model.Stamp(new(0, -.6f, 3.7f), Vector3.UnitZ, pose.Jaw > .3f || pose.Charge > 0 ? Gaping : Calm, inset: 0);
}
