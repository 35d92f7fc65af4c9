/// <summary>Fires one aimed shot, then moves to another place. It rages after every second shot at the latest.</summary>
public sealed class NewCultistRifle : Rifleman
{
    [TextId] private static readonly int[] firstSight = [7220, 7221, 7222], battle = [7223, 7224, 7225], lostSight = [7226];
    [TextId] private static readonly int[] heroDead = [7227], ownDeath = [7228, 7229];

    [Template("Enemies/NewCultistRifle")]
    private static SceneObject Build() => EnemyTemplate.Build<NewCultistRifle>(voice: "Cultist", walk: "Feet", wounds: "Blood", cultist =>
    {
        cultist.Is(EnemyType.Ranged, EnemyRace.Cultist, health: 6, speed: 2.2f, sight: 9, hit: 40, special: 10);
        cultist.Strikes(1, range: 1, speed: .5f);
        cultist.Shoots(1.5f, flight: 8.5f, from: 3, to: 7.5f, speed: .18f, "Red").FromGun();
        cultist.shootPosition = cultist.Anchors("Barrel", across: .65f, up: 0);
    }, says: CultistRemarks.With(new(firstSight, battle, lostSight, heroDead, ownDeath)));

    protected override void InitStates()
    {
        var rage = new CultistSpecialAnimation(this);
        InitStates(rage, afterGame: rage);
    }
}
