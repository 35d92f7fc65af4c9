/// <summary>The toughest of the zombies, with the slowest and heaviest blow.</summary>
public sealed class FatZombie2 : RisingKind
{
    [Template("Enemies/FatZombie2")]
    private static SceneObject Build() => EnemyTemplate.Build<FatZombie2>(voice: "Undead", walk: "Feet", wounds: "Blood", zombie =>
    {
        zombie.Is(EnemyType.Melee, EnemyRace.Zombie, health: 16, speed: 1.7f, sight: 5, hit: 10, special: 3);
        zombie.Resists((DamageType.Poison, 100), (DamageType.Mental, 100));
        zombie.Strikes(2.5f, range: 1.1f, speed: .38f);
        zombie.deathAnimCount = 1;
    }, size: new(.9f, 1.05f));
}
