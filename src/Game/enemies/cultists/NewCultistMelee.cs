/// <summary>Runs at the hero and strikes; now and then stops to rage.</summary>
public sealed class NewCultistMelee : BrawlerKind
{
    [TextId] private static readonly int[] firstSight = [7200, 7201, 7202], battle = [7203, 7204, 7205], lostSight = [7206];
    [TextId] private static readonly int[] heroDead = [7207], ownDeath = [7208, 7209];

    [Template("Enemies/NewCultistMelee")]
    private static SceneObject Build() => EnemyTemplate.Build<NewCultistMelee>(voice: "Cultist", walk: "Feet", wounds: "Blood", cultist =>
    {
        cultist.Is(EnemyType.Melee, EnemyRace.Cultist, health: 6, speed: 3.1f, sight: 7, hit: 40, special: 5);
        cultist.Strikes(1.5f, range: 1.1f, speed: .5f);
    }, says: CultistRemarks.With(new(firstSight, battle, lostSight, heroDead, ownDeath)));
}
