/// <summary>Slow and tough. It stays buried when its room is left.</summary>
public sealed class SlowZombie : RisingKind
{
    [Template("Enemies/SlowZombie")]
    private static SceneObject Build() => EnemyTemplate.Build<SlowZombie>(voice: "Undead", walk: "Feet", wounds: "Slime", zombie =>
    {
        zombie.Is(EnemyType.Melee, EnemyRace.Zombie, health: 8, speed: 1.6f, sight: 5, hit: 15, special: 3);
        zombie.Resists((DamageType.Poison, 100), (DamageType.Mental, 100), (DamageType.Ice, 50));
        zombie.Strikes(1.5f, range: 1, speed: .42f);
    });

    protected override bool IdlesAfterHit => true;

    protected override void CalmDown()
    {
        if (currentState is not SkeletonZombieHidden) base.CalmDown();
    }
}
