using System.Numerics;

namespace Forge;

/// <summary>A pair of ragged wings: an arm with a fan of long blades. The pose's right arm raises them, -1 to 1. Flyers and beasts can wear them.</summary>
/// <param name="Span">Of one wing, in pixels.</param>
/// <param name="Root">Where they meet on the back.</param>
public sealed record Wings(string Ramp, string Bones, float Span, Vector3 Root, float Lit = 0)
{
    private const int Blades = 4;

    /// <summary>For a body that is seen from the side: both wings point backwards, one behind the other.</summary>
    public bool IsSwept { get; init; }

    /// <param name="yaw">From which side the body is drawn. The wings are turned flat to the viewer.</param>
    public void Draw(Model model, Pose pose, float yaw) => model.Bone(Root, 0, -yaw, 0, () =>
    {
        float raised = IsSwept ? .5f + pose.ArmRight * .7f : .1f + pose.ArmRight * .55f;
        DrawWing(model, side: -1, raised + (IsSwept ? .2f : 0), depth: 4, Lit);
        DrawWing(model, side: IsSwept ? -1 : 1, raised + (IsSwept ? .75f : 0), depth: -2, Lit - .18f);
    });

    private void DrawWing(Model model, int side, float raised, float depth, float lit) => model.Bone(new(0, 0, depth), 0, 0, side * raised, () =>
    {
        var wrist = new Vector3(side * .55f, .2f, 0) * Span;
        model.Rod(Bones, 1, .5f, lit - .1f, Vector3.Zero, wrist, wrist + new Vector3(side * .08f, .22f, 0) * Span);
        for (int i = 0; i < Blades; i++)
        {
            float share = i / (Blades - 1f);
            var root = wrist * (.3f + .7f * share);
            var (sin, cos) = MathF.SinCos(.2f + 1.25f * share * share);
            model.Limb(Ramp, root, root + new Vector3(side * sin, -cos, 0) * Span * (.35f + .3f * share), Span * .095f, .35f, lit - i % 2 * .18f);
        }
    });
}
