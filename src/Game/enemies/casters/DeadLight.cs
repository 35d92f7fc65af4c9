/// <summary>Has no attack but its light, which wears down the mind of a hero who stands in it. Every few seconds it drifts to another place.</summary>
public sealed class DeadLight : UnitEnemy
{
    private const float Reach = 1.75f;                              // units: the radius of the ring on the floor
    private const float MindDamage = 4;                             // each second

    /// <summary>Seconds between two runs: a fixed part, and the most that is added by chance.</summary>
    public float timeDelayMove = 3, randomDelayMoveCof = 2;
    public LayerMask runAwayMask = CommonMageRunaway.Walls;
    private float nextTimeMove;
    private UnitState movement = null!;

    [Template("Enemies/DeadLight")]
    private static SceneObject Build() => EnemyTemplate.Build<DeadLight>(voice: "Spectre", walk: null, wounds: "Ichor", shade =>
    {
        shade.Is(EnemyType.Mage, EnemyRace.Alien, health: 6, speed: 3.2f, sight: 8, hit: 0);
        shade.Resists((DamageType.Poison, 100));
        shade.meleeParams.atkRange = 0;                             // a hero within this range would restart its rest in every frame
        shade.Shines("Light", ShortVisual.Sea, Reach * 1.4f);
        shade.Object.Child("Pool", pool =>
        {
            pool.layer = Layers.Trap;
            pool.localPosition = new(0, -EnemyTemplate.FootDepth);
            ShortVisual.Show(pool, "Lamplight").sortingLayer = "MonsterRemnants";
            TrapTemplate.Circle(pool, Reach - TrapTemplate.FeetRadius);
            pool.Add(new DamageArea { effects = [BlastEffects.Hit(DamageType.Mental, MindDamage)], damageMask = LayerMask.Of(Layers.Player) });
            shade.OnDie += () => pool.SetActive(false);
        });
    }, size: new(.7f, 1.15f));

    /// <summary>Hits show no reaction at all.</summary>
    public override void DisplayDamage() { }

    protected override void InitStates()
    {
        var idle = new CommonIdleStandStill(this);
        movement = new CommonMageRunaway(this, runAwayMask);
        Link(idle, idle, movement);
        Link(movement, idle);
        Begin(idle, death: new CommonDeath(this), calm: idle);
        OnUpdate += CheckMove;
    }

    private void CheckMove()
    {
        if (isDead || Clock.now < nextTimeMove) return;
        nextTimeMove = Clock.now + timeDelayMove + RandomHelper.Float(0, randomDelayMoveCof);
        ChangeState(movement);
    }
}
