/// <summary>Runs at the hero and cuts; now and then rears up.</summary>
public sealed class SerpentMelee : BrawlerKind
{
    [Template("Enemies/SerpentMelee")]
    private static SceneObject Build() => EnemyTemplate.Build<SerpentMelee>(voice: "Serpent", walk: "Slither", wounds: "Blood", serpent =>
    {
        serpent.Is(EnemyType.Melee, EnemyRace.Serpent, health: 9, speed: 3.2f, sight: 7, hit: 30, special: 4);
        serpent.Resists((DamageType.Poison, 100));
        serpent.Strikes(1.5f, range: 1.1f, speed: .5f);
    }, size: new(.7f, 1.1f));
}
