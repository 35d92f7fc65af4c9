using System.Numerics;

namespace Forge;

/// <summary>What a foe holds, lying along z.</summary>
/// <param name="Tip">Where it glints before it is used; none for what shows that by itself.</param>
public sealed record Weapon(Action<Model, Pose> Draw, Vector3? Tip);

internal static class Arms
{
    private const float LetGo = .4f;                                // so limp, it drops the weapon

    /// <summary>The body with a weapon in its right hand, which lies beside it when it is dead.</summary>
    public static Func<Pose, Model> With(this Humanoid body, Weapon weapon)
    {
        body.InRight = (m, p) => m.Upright(p.Tool, () =>
        {
            if (p.Limp >= LetGo) return;
            weapon.Draw(m, p);
            if (p.Charge == 1 && weapon.Tip is { } tip) m.Glint(tip);
        });
        return p =>
        {
            var m = body.Build(p);
            if (p.Limp >= LetGo) m.Bone(new(-15, 1 + 30 * MathF.Max(0, .8f - p.Limp), 4), 0, .3f, MathF.PI / 2, () => weapon.Draw(m, p));
            return m;
        };
    }
}
