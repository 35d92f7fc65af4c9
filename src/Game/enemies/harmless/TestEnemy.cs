/// <summary>A tailor's dummy for trying out weapons and effects. It stands, and flinches when it is hit. Drawn in TailorsDummy.cs.</summary>
public sealed class TestEnemy : UnitEnemy
{
    [Template("Figures/TestEnemy")]
    private static SceneObject Build() => EnemyTemplate.Build<TestEnemy>(voice: "Serpent", walk: null, wounds: "Bone", dummy =>
    {
        dummy.Is(EnemyType.Melee, EnemyRace.Beast, health: 10, speed: 1.5f, sight: 0, hit: 100, role: EnemyRole.NPC);
        dummy.sfx!.hitSounds = "Blows/Wood";
        dummy.sfx.deathSounds = "Props/Wood";
    });

    protected override void PostInitialize() => body!.isFixed = true;

    protected override void InitStates()
    {
        var idle = new TestEnemyIdle(this);
        var hit = new CommonHit(this);
        Link(idle, idle);
        Link(hit, idle);
        Begin(idle, new CommonDeath(this), calm: idle, hit);
        endGame = new TestEnemyIdle(this);
        Link(endGame, idle);
    }
}

/// <summary>Plays the idle clip once.</summary>
public sealed class TestEnemyIdle(UnitEnemy enemy) : FlagState(enemy, "Idle", null, "OnIdleEnd")
{
    public override bool isCanTransition => true;
}
