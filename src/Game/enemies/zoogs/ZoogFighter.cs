/// <summary>Has no plain blow: every attack is a leap at the hero and past him.</summary>
public sealed class ZoogFighter : BrawlerKind
{
    /// <summary>Units; units a second.</summary>
    public float jumpRange = 2.2f, speedIncreaseDuringJump;

    [Template("Enemies/ZoogFighter")]
    private static SceneObject Build() => EnemyTemplate.Build<ZoogFighter>(voice: "Vermin", walk: "Claws", wounds: "Bone", zoog =>
    {
        zoog.Is(EnemyType.Melee, EnemyRace.Zoog, health: 4, speed: 3.6f, sight: 7, hit: 40, special: 4);
        zoog.Strikes(1, range: 1, speed: .6f);
    }, size: new(.65f, .75f));

    protected override UnitState NewAttack() => new CommonJumpingMeleeAttack(this, speedIncreaseDuringJump, jumpRange, jumpChance: 100);
}
