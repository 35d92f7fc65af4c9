/// <summary>Bursts when it dies. Each time it has the hero within reach it strikes or dies on the spot, by even chances.</summary>
public sealed class FatZombie : RisingKind
{
    [Template("Enemies/FatZombie")]
    private static SceneObject Build() => EnemyTemplate.Build<FatZombie>(voice: "Undead", walk: "Feet", wounds: "Slime", zombie =>
    {
        zombie.Is(EnemyType.Melee, EnemyRace.Zombie, health: 13, speed: 1.8f, sight: 5, hit: 10, special: 3);
        zombie.Resists((DamageType.Poison, 100), (DamageType.Mental, 100));
        zombie.Strikes(2, range: 1.1f, speed: .42f);
        zombie.deathAnimCount = 1;
        zombie.Object.Add<ExplosionComponent>(burst =>
        {
            burst.radius = 1.6f;
            burst.allDamage = [new() { type = DamageType.Acid, value = 2 }];
            burst.explosionViewTemplate = Template.Get("Blasts/Acid");
            burst.explosionSound = "Graves/Burst";
        });
    }, size: new(.9f, 1.1f));

    protected override UnitState AttackWith(UnitState melee, UnitState dying) => new RandomFatZombieMelee(this, [melee, dying]);

    protected override void PostInitialize() => anim.Raised += Burst;

    /// <summary>The death clip swells first, which leaves the hero time to get away.</summary>
    private void Burst(string eventName)
    {
        if (eventName == "BurstTrigger") Get<ExplosionComponent>()!.Explode();
    }
}

/// <summary>Hands over at once to one of several states, drawn at random; if that one refuses, the links are asked.</summary>
public sealed class RandomFatZombieMelee(UnitEnemy enemy, List<UnitState> nextStates) : EnemyState(enemy)
{
    public readonly List<UnitState> nextStates = nextStates;

    public override IEnumerable<(string, string[])> Waits => nextStates.OfType<EnemyState>().SelectMany(state => state.Waits);

    public override bool isCanTransition => enemy.IsPlayerInMeleeRange() && enemy.IsPlayerSeen();

    public override void Start()
    {
        var drawn = nextStates[RandomHelper.Index(nextStates.Count)];
        if (drawn.isCanTransition) enemy.ChangeState(drawn);
        else ChangeStateIfPossible();
    }
}
