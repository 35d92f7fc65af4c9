using System.Numerics;
using Engine;

namespace Forge;

/// <summary>What all who lie buried have in common: the clips of rising, and blows and deaths that are chosen by number.</summary>
internal static class Rising
{
    /// <param name="buried">The share of its height that is below the floor while it waits; what it has kept sticks out.</param>
    public static EnemyClip[] Clips(float buried, Motion[] blows, params EnemyClip[] deaths)
    {
        var waiting = new Motion("Buried", 900, 250) { { p => ref p.Sunk, buried, buried - .03f }, { p => ref p.Rear, 1 }, { p => ref p.Tool, .8f } };
        var rise = new Motion(Gaits.Rise) { { p => ref p.Sunk, buried, buried * .85f, buried * .6f, buried * .35f, .08f, 0 } };
        return
        [
            new("Buried", waiting, "Buried") { Loops = true },
            new("Rise", rise, "Spawn") { Kind = ParameterKind.Trigger, End = ["OnSpawnEnd"], Sound = "Foes/Unearth" },
            .. blows.Select((blow, i) => EnemyClip.Attack.For("Melee", new(blow, $"Blow{i}")) with { Kind = ParameterKind.Integer, Value = i }),
            .. deaths.Select((death, i) => death.For("Die", new(death.Motion, $"Death{i}")) with { Kind = ParameterKind.Integer, Value = i }),
        ];
    }

    public static EnemyClip Dies(Motion motion) => EnemyClip.Die with { Motion = motion };

    /// <summary>Hands in a hulk that rises. Its plan keeps its feet on the floor, so the whole model is lowered.</summary>
    /// <param name="height">Pixels.</param>
    public static void AddRising(this Sketchbook book, string name, Hulk body, float height, float attackSpeed, string stain, EnemyClip[] own) =>
        book.AddEnemy(name, pose => body.Build(pose).Lowered(pose.Sunk * height), body.Yaw, attackSpeed, stain, own: [.. own, .. body.Clips]);

    /// <summary>Moves a whole model down by some pixels, or up.</summary>
    public static Model Lowered(this Model model, float depth)
    {
        var down = Vector3.UnitY * -depth;
        foreach (var part in model.Parts)
        {
            part.From += down;
            part.To += down;
        }
        for (int i = 0; i < model.Stamps.Count; i++) model.Stamps[i] = model.Stamps[i] with { At = model.Stamps[i].At + down };
        return model;
    }
}
