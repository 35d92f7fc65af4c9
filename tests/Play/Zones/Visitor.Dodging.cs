/// <summary>How a fair player keeps his health: he holds his distance with a gun, steps out of what he sees coming, and rolls when no step helps.</summary>
internal sealed partial class Visitor
{
    private const float KeptShare = .6f, FurthestKept = 4;          // of his gun's range; units
    private const float LastMoment = .2f;                           // seconds before a hit
    private const float Patience = 1.5f;                            // seconds that traps may hold him up, and that he then ignores them
    private const float Look = .2f, Retreat = 2.4f;                 // units: between two looks along a way, and of a retreat
    private const float Homing = .35f, Stubbornness = .1f;          // what the room's middle and the way he wanted count for

    private static readonly Vector2[] Ways = [Vector2.Zero, .. Enumerable.Range(0, 8).Select(eighth => AngleHelper.DegreeToVector(eighth * 45))];

    private Dangers? dangers;
    private float heldUp, braveUntil;

    /// <summary>
    /// He plays as a fair player does: he dodges, searches the side rooms, takes what he finds and uses it. Otherwise he only attacks,
    /// and makes straight for the end.
    /// </summary>
    public bool isFair;

    private static NavigationMap Floor => PathMapManager.Instance!.allObstaclesMap;

    /// <summary>Replaces the way that he wants to go when it would get him hurt.</summary>
    private void Dodge()
    {
        dangers ??= new();
        dangers.bravesTraps = Clock.now < braveUntil;
        dangers.Look(Hero);
        var wanted = Ways.MaxBy(way => Vector2.Dot(way, heading));
        var (harm, hitIn) = Judge(wanted);
        heldUp = harm > 0 && hitIn > Dangers.Horizon ? heldUp + Clock.delta : MathF.Max(0, heldUp - Clock.delta / 4);
        if (heldUp > Patience) (heldUp, braveUntil) = (0, Clock.now + Patience);
        if (harm == 0) return;

        var best = Ways.MinBy(way => Judge(way).Harm - Stubbornness * Vector2.Dot(way, wanted));
        if (Judge(best).HitIn <= LastMoment && Escape() is { } key)
        {
            if (key == Key.Space) best = Ways.MaxBy(way => FreeLength(way, Retreat) + Vector2.Dot(way, best));
            Hands.Press(key);
        }
        if (Hero.rangedWeapon == null && best != wanted) Hands.Release(PointerButton.Left);     // a blow would root him
        Steer(best);
    }

    private (float Harm, float HitIn) Judge(Vector2 way)
    {
        float pace = Hero.playerStatsManager!.movementSpeed.Value;
        return dangers!.Judge(Hero.Center, way * pace, FreeLength(way, pace * Dangers.Horizon) / pace);
    }

    private static Key? Escape() => Hero switch
    {
        Professor { shield.isActive: false, spell1.isAvailable: true } => Key.F,
        Detective { spell2.isAvailable: true } or Thief { spell2.isAvailable: true } => Key.Space,
        Witch { spell1.isAvailable: true } or GhoulPC { spell1.isAvailable: true } => Key.Space,
        _ => null,
    };

    /// <summary>Shoots only along a free line, and backs away from whoever comes near.</summary>
    private void ShootFromAfar(UnitEnemy target, float distance, bool isCovered)
    {
        float range = Hero.rangedWeapon!.parameters.ShotRange, kept = MathF.Min(FurthestKept, range * KeptShare);
        if (distance > kept + 1 || isCovered) WalkTo(target.Center + Hero.Feet - Hero.Center);
        else if (distance < kept) Steer(Ways.MaxBy(way => WorthOfPlace(Hero.Center + way * FreeLength(way, Retreat))));
        if (distance <= MathF.Min(range, 2 * ShootingDistance) && !isCovered) Hands.Hold(PointerButton.Left);
    }

    /// <summary>Far from the nearest foe, but not in a corner.</summary>
    private static float WorthOfPlace(Vector2 place) =>
        Room.enemyList.Min(foe => Vector2.Distance(foe.Center, place)) - Homing * Vector2.Distance(place, Room.center);

    private static float FreeLength(Vector2 way, float most)
    {
        float length = 0;
        while (way != Vector2.Zero && length < most && Floor.IsFree(Hero.Feet + way * (length + 2 * Look))) length += Look;
        return length;
    }
}
