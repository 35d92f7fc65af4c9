using System.Numerics;

namespace Forge;

/// <summary>
/// How a hero dies. The camera stays on him, so at the end he is drawn from above, as the floor is, and everybody sees who it was.
/// What lies with him is drawn in the places of his standing body: x to the side of his weapon, y towards his head.
/// </summary>
internal static class Fallen
{
    /// <summary>The limpness from which he lies on the floor.</summary>
    public const float Lying = .8f;

    private const float Drop = 40;                                  // pixels that a hat falls while its wearer goes limp
    private const float FoldWidth = 2.6f;                           // pixels

    public static readonly Motion Death = new(Deaths.OnBack)
    {
        { p => ref p.Limp, .05f, .1f, .2f, .3f, Lying, 1 },         // he drops nothing on the way down, or his hat would cover his face
        { p => ref p.Fall, 0, .25f, .7f, 1.25f, 0 },
        { p => ref p.Crouch, 0, .15f, .2f, .1f, -.04f },
        { p => ref p.SpreadLeft, .6f, .9f, 1.1f, 1, .9f, .3f },
        { p => ref p.SpreadRight, .6f, .9f, 1.5f, 2.1f, 1.3f, .6f },
        { p => ref p.Straddle, 0, 0, .2f, .5f, .5f, .1f },
        { p => ref p.Look, 0, 0, 0, 0, .4f, .2f },
    };

    /// <summary>Lays an upright body down with its head to the left and its front to the viewer.</summary>
    private static readonly Matrix4x4 OnFloor = Matrix4x4.CreateTranslation(0, -15, 0) * Matrix4x4.CreateRotationZ(1.45f)
        * Matrix4x4.CreateRotationX(-Caster.ActorSlant) * Matrix4x4.CreateTranslation(3, 7, 0) * Matrix4x4.CreateRotationY(-Staging.Side.Yaw);

    public static Model Build(Biped body, Pose pose, Action<Model, Pose> remains)
    {
        var model = new Model();
        model.Bone(OnFloor, () =>
        {
            body.Bare().Draw(model, pose, new("", Yaw: 0));
            model.Stamps.Clear();                                   // they don't turn with the body
            remains(model, pose);
        });
        return model;
    }

    public static void ClosedEyes(this Model model, float height = 26.4f) =>
        model.Stamp(new(0, height, 4.3f), Vector3.UnitZ, ["#", "#", ".", ".", "#", "#"], inset: 0);

    /// <summary>A coat or a dress, spread out in folds.</summary>
    /// <param name="waist">Its right end; the left one mirrors it.</param>
    /// <param name="hem">Likewise.</param>
    public static void Spread(this Model model, Stuff cloth, Vector3 waist, Vector3 hem) => model.Blend(.9f, () =>
    {
        int folds = (int)(hem.X * 2 / FoldWidth);
        for (int i = 0; i < folds; i++)
        {
            float side = (i + .5f) / folds * 2 - 1;
            var edge = new Vector3(side * hem.X, hem.Y + MathF.Abs(side) * 1.5f, hem.Z);
            model.Limb(cloth with { Lit = cloth.Lit + (i % 2 == 0 ? .05f : -.05f) }, waist with { X = side * waist.X }, edge, 1.6f, 1.7f);
        }
    });

    /// <summary>A hat that comes off and ends upright beside the head.</summary>
    public static void Shed(this Model model, Pose pose, Vector3 at, Action<Model, Pose> hat, float yaw = 0) =>
        model.Bone(at, 0, 0, 0, () => model.Upright(0, () =>
            model.Bone(new(0, (1 - pose.Limp) * Drop, 0), 0, yaw - Staging.Side.Yaw, (1 - pose.Limp) * 3, () => hat(model, pose))));

    /// <summary>The weapon, just out of reach of the hand.</summary>
    public static void Dropped(this Model model, Pose pose, Action<Model, Pose> weapon) =>
        model.Bone(new(12.5f, 15, 0), -MathF.PI / 2, 0, .2f, () => weapon(model, pose));
}
