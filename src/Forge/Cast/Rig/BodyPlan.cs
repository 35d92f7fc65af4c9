namespace Forge;

/// <summary>A rig that many kinds share. It brings the gait, the wind-ups and the death; a kind sets its measures and draws its own parts in hooks.</summary>
public abstract class BodyPlan
{
    /// <summary>The side from which it is drawn.</summary>
    public abstract float Yaw { get; }

    /// <summary>Clips that replace the shared ones for their flags.</summary>
    public abstract EnemyClip[] Clips { get; }

    public abstract Model Build(Pose pose);

    /// <summary>Binds a plan's motions to the flags and events that all enemies have.</summary>
    /// <param name="rage">Also plays for a roar.</param>
    /// <param name="shoot">Also plays for a spell, at a spell's pace.</param>
    public static EnemyClip[] Plays(Motion idle, Motion move, Motion attack, Motion shoot, Motion rage, Motion hit, Motion die) =>
    [
        EnemyClip.Idle with { Motion = idle }, EnemyClip.Stand with { Motion = idle }, EnemyClip.Move with { Motion = move },
        EnemyClip.Attack with { Motion = attack }, EnemyClip.Shoot with { Motion = shoot }, EnemyClip.Cast with { Motion = shoot.Paced(like: Motions.Cast) },
        EnemyClip.Rage with { Motion = rage }, EnemyClip.Roar with { Motion = rage }, EnemyClip.Hit with { Motion = hit }, EnemyClip.Die with { Motion = die },
    ];
}
