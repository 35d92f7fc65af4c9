/// <summary>Has no plain blow: every attack is a leap at the hero and past him.</summary>
public sealed class ZoogFighter : UnitEnemy
{
    /// <summary>Units; units a second.</summary>
    public float jumpRange = 2.2f, speedIncreaseDuringJump;

    [Template("Enemies/ZoogFighter")]
    private static SceneObject Build() => EnemyTemplate.Build<ZoogFighter>(voice: "Vermin", walk: "Claws", wounds: "Bone", zoog =>
    {
        zoog.Is(EnemyType.Melee, EnemyRace.Zoog, health: 4, speed: 3.6f, sight: 7, hit: 40, special: 4);
        zoog.Strikes(1, range: 1, speed: .6f);
    }, size: new(.65f, .75f));

    protected override void InitStates()
    {
        var idle = new CommonIdleState(this, chance: -1);
        var chasePlayer = new CommonMeleeChase(this);
        var meleeAttack = new CommonJumpingMeleeAttack(this, speedIncreaseDuringJump, jumpRange, jumpChance: 100);
        var specialAnimation = new CommonMeleeSpecialAnimation(this);
        var hit = new CommonHit(this);
        Link(idle, idle, chasePlayer, meleeAttack);
        Link(chasePlayer, meleeAttack, specialAnimation, chasePlayer, idle);
        Link(meleeAttack, specialAnimation, meleeAttack, chasePlayer, idle);
        Link(specialAnimation, meleeAttack, idle, chasePlayer);
        Link(hit, chasePlayer, meleeAttack, specialAnimation);
        Begin(idle, death: new CommonDeath(this), calm: idle, hit, specialAnimation);
    }
}
