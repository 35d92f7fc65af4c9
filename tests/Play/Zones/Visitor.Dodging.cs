/// <summary>How a fair player keeps his health: he holds his distance with a gun, steps out of what he sees coming, and rolls when no step helps.</summary>
internal sealed partial class Visitor
{
    private const float KeptShare = .7f, FurthestKept = 4.5f;        // of his gun's range; units
    private const float LastMoment = .2f;                           // seconds before a hit
    private const float Patience = 1.5f;                            // seconds that traps may hold him up, and that he then ignores them
    private const float PatienceInFight = 5;                        // seconds; his foes come to him
    private const float Slim = .2f, Reach = 2.5f;                   // units: a little less than his feet, and how far he looks along a way

    /// <summary>Weights in the choice of a way: the room's middle, a foe who is too near, his last way, and the way that he wanted.</summary>
    private const float Homing = .15f, Shyness = .7f, Inertia = .6f, Stubbornness = .1f;

    private static readonly LayerMask StopsHim = LayerMask.Of(Layers.LowObject, Layers.Chest, Layers.Item, Layers.Border, Layers.Wall, Layers.Enemy);

    private static readonly Vector2[] Ways = [Vector2.Zero, .. Enumerable.Range(0, 8).Select(eighth => AngleHelper.DegreeToVector(eighth * 45))];

    private Dangers? dangers;
    private float heldUp, braveUntil;
    private Vector2 circling;

    /// <summary>
    /// He plays as a fair player does: he dodges, searches the side rooms, takes what he finds and uses it. Otherwise he only attacks,
    /// and makes straight for the end.
    /// </summary>
    public bool isFair;

    /// <summary>He only shoots and strikes from where he stands.</summary>
    public bool staysPut;

    /// <summary>How many times as long as usual he takes to notice a danger.</summary>
    public float slowness = 1;

    /// <summary>Replaces the way that he wants to go when it would get him hurt.</summary>
    private void Dodge()
    {
        dangers ??= new(slowness);
        dangers.bravesTraps = Clock.now < braveUntil;
        dangers.bravesLightOf = Hero.rangedWeapon == null ? opponent : null;        // a blade reaches it nowhere else
        dangers.Look(Hero);
        if (dangers.IsCalm) return;
        var wanted = Ways.MaxBy(way => Vector2.Dot(way, heading));
        var (harm, hitIn) = Judge(wanted);
        heldUp = harm > 0 && hitIn > Dangers.Horizon ? heldUp + Clock.delta : MathF.Max(0, heldUp - Clock.delta / 4);
        if (heldUp > (Room.isLiveMonsters ? PatienceInFight : Patience))
        {
            (heldUp, braveUntil) = (0, Clock.now + Patience);
            if (Escape() is { } over) Hands.Press(over);
            return;
        }
        if (harm == 0) return;

        var best = Ways.Where(way => way == Vector2.Zero || FreeLength(way) > Slim)             // against a wall he would slide along it
            .MinBy(way => Judge(way).Harm - Stubbornness * Vector2.Dot(way, wanted));
        if (Judge(best).HitIn <= LastMoment && Escape() is { } key)
        {
            if (key == Key.Space) best = Ways.MaxBy(way => FreeLength(way) + Vector2.Dot(way, best));
            Hands.Press(key);
        }
        circling = best;
        if (Hero.rangedWeapon == null && best != wanted) Hands.Release(PointerButton.Left);     // a blow would root him
        Steer(best);
    }

    private (float Harm, float HitIn) Judge(Vector2 way)
    {
        float pace = Hero.playerStatsManager!.movementSpeed.Value;
        return dangers!.Judge(Hero.Center, way * pace, FreeLength(way) / pace);
    }

    private static Key? Escape() => Hero switch
    {
        Professor { shield.isActive: false, spell1.isAvailable: true } => Key.F,
        Detective { spell2.isAvailable: true } or Thief { spell2.isAvailable: true } => Key.Space,
        Witch { spell1.isAvailable: true } or GhoulPC { spell1.isAvailable: true } => Key.Space,
        _ => null,
    };

    /// <summary>Shoots only along a free line or at a barrel that is far enough, and never stands still.</summary>
    private void ShootFromAfar(UnitEnemy target, float distance, bool isCovered)
    {
        float range = Hero.rangedWeapon!.parameters.ShotRange, kept = MathF.Min(FurthestKept, range * KeptShare);
        if (isCovered && hits[0].distance > Reach && hits[0].collider.Object.Get<ExplosiveBarrel>() != null) isCovered = false;
        if (isCovered && StepsAside()) return;                      // a swarm may hover above the furniture that stops him
        if (distance > kept + 1 || isCovered) WalkTo(target.Center + Hero.Feet - Hero.Center);
        else
        {
            if (Clock.frameCount % (PressFrames / 2) == 0) circling = WayRound(target, kept);
            Steer(circling);
        }
        if (distance <= MathF.Min(range, 2 * ShootingDistance) && !isCovered) Hands.Hold(PointerButton.Left);
    }

    /// <summary>Across the target's line of fire, away from all who are too near, over open floor, and on in the same sense.</summary>
    private Vector2 WayRound(UnitEnemy target, float kept)
    {
        var pull = circling * Inertia + (Room.center - Hero.Center) * Homing;
        foreach (var foe in Room.enemyList)
        {
            float tooNear = kept - foe.GetDistanceToPlayer();
            if (tooNear > 0 || foe == target) pull += From(foe) * tooNear * Shyness;
        }
        return Ways.Skip(1).MaxBy(way => Vector2.Dot(way, pull) + FreeLength(way) - MathF.Abs(Vector2.Dot(way, From(target))));

        static Vector2 From(UnitEnemy foe) => AngleHelper.DegreeToVector(AngleHelper.Vector2EulerZ(Hero.Center - foe.Center));
    }

    /// <summary>Units that he can walk this way before a wall, a piece of furniture or a foe stops him.</summary>
    private float FreeLength(Vector2 way) =>
        way == Vector2.Zero ? 0 : Physics.CircleCast(Hero.Feet, Slim, way, Reach, hits, StopsHim, triggers: false) > 0 ? hits[0].distance : Reach;
}
