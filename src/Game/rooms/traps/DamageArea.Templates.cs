/// <summary>Acid and cold draughts.</summary>
public sealed partial class DamageArea
{
    private const float PuddleRadius = .25f, DraughtLength = 3;     // units

    /// <summary>The middle and the size of each basin of a room's pools, in units.</summary>
    private static readonly Dictionary<string, (Vector2 At, Vector2 Size)[]> basins = new(StringComparer.Ordinal)
    {
        ["Objects/Pools/Acid"] = [(new(0, -.1f), new(2.8f, .8f))],
        ["Objects/Pools/AcidRound"] = [(default, new(1.4f, .7f))],
        ["Objects/Pools/AcidTwins"] = [(new(-1.1f, -.2f), new(1.1f, .5f)), (new(1.05f, .25f), new(1.1f, .5f))],
    };

    /// <summary>Lies from left to right, with its place in the middle.</summary>
    [Template("Traps/ColdDraught")]
    private static SceneObject ColdDraught()
    {
        var draught = TrapTemplate.Root("ColdDraught");
        TrapTemplate.Show(draught, "ColdDraught", "ItemRemnants").isLit = false;
        TrapTemplate.Box(draught, new(DraughtLength - 2 * TrapTemplate.FeetRadius, 2 * TrapTemplate.FeetRadius));
        draught.Add(Of(DamageType.Ice));
        return draught.Sounding("Traps/Wind");
    }

    /// <summary>Makes a room's piece bite when it is a pool of acid.</summary>
    public static void AddToPool(SceneObject piece, string path)
    {
        foreach (var (at, size) in basins.GetValueOrDefault(path, []))
        {
            var basin = piece.Child("Acid", o => o.layer = Layers.Trap);
            TrapTemplate.Box(basin, size, at);
            basin.Add(Of(DamageType.Acid));
        }
    }

    /// <summary>Adds a hidden puddle of acid.</summary>
    public static SceneObject AddPuddle(SceneObject barrel) => barrel.Child("Puddle", puddle =>
    {
        puddle.layer = Layers.Trap;
        var view = TrapTemplate.Show(puddle, "AcidPuddle", "MonsterRemnants");
        view.flipX = RandomHelper.Coin();
        view.Object.Add<AnimationDelay>();
        TrapTemplate.Circle(puddle, PuddleRadius);
        puddle.Add(Of(DamageType.Acid));
        puddle.Sounding("Traps/Hiss").SetActive(false);
    });

    private static DamageArea Of(DamageType type) => new() { effects = [BlastEffects.Hit(type, .5f)] };
}
