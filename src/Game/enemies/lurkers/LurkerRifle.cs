/// <summary>One aimed shot, then another place. It rages by chance alone, so it moves on more often than the cultist does.</summary>
public sealed class LurkerRifle : Rifleman
{
    [Template("Enemies/LurkerRifle")]
    private static SceneObject Build() => EnemyTemplate.Build<LurkerRifle>(voice: "Cultist", walk: "Feet", wounds: "Ichor", lurker =>
    {
        lurker.Is(EnemyType.Ranged, EnemyRace.Mutant, health: 8, speed: 2.2f, sight: 9, hit: 25, special: 10);
        lurker.Resists((DamageType.Poison, 50));
        lurker.Strikes(1, range: 1, speed: .5f);
        lurker.Shoots(1.5f, flight: 8.5f, from: 3, to: 7.5f, speed: .16f, "Red").FromGun();
        lurker.shootPosition = lurker.Anchors("Barrel", across: .65f, up: .05f);
    }, says: LurkerRemarks.All);

    protected override void InitStates() => InitStates(rage: new CommonMeleeSpecialAnimation(this));
}
