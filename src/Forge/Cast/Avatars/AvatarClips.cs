namespace Forge;

/// <summary>The clips that the avatars have beside those of all enemies.</summary>
internal static class AvatarClips
{
    /// <summary>An avatar takes the end of its walking clip as the order to stand, so this one has none.</summary>
    public static EnemyClip Walk(Motion motion) => EnemyClip.Move with { Motion = motion, End = [] };

    public static EnemyClip Death(Motion motion, int milliseconds, string? sound = null) =>
        EnemyClip.Die with { Motion = motion.Lasting(milliseconds), Flags = ["Death", "Die"], Sound = sound };

    /// <summary>A boss's spell: its key comes after 0.6 s, and the warning is heard before it.</summary>
    public static EnemyClip Spell(string flag, Motion motion, string sound) =>
        EnemyClip.Cast.For(flag, new(motion, flag, 250, 350, 120, 200, 180)) with { Sound = sound };

    /// <summary>What a boss does when the camera first finds him.</summary>
    public static EnemyClip Entrance(Motion motion, string sound) => new("Enter", new Motion(motion, "Enter").Lasting(1500), "Enter") { Sound = sound };
}
