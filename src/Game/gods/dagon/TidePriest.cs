/// <summary>Dagon's priest, once he has put his ledger away: an eel man with a crozier, and three times as hard to kill.</summary>
public sealed class TidePriest : CultistDagonTrident
{
    [Template("Enemies/TidePriest")]
    private static SceneObject Build() => EnemyTemplate.Build<TidePriest>(voice: "Cultist", walk: "Feet", wounds: "Blood", priest =>
    {
        priest.Is(EnemyType.Melee, EnemyRace.Cultist, health: 24, speed: 3.1f, sight: 14, hit: 15, special: 10);
        priest.Strikes(2, range: 1.4f, speed: .44f);
    }, size: new(.6f, 1.2f), says: CultistRemarks.All);
}
