/// <summary>Leaps at the hero before it tries a blow, and may rage whenever it idles, also with nobody in sight.</summary>
public abstract class GhoulKind : UnitEnemy
{
    /// <summary>Percents.</summary>
    public int jumpChance = 50;

    /// <summary>Units, and units a second.</summary>
    public float jumpRange = 1.75f, speedIncreaseDuringJump = 2;

    protected override void InitStates()
    {
        var idle = new CommonIdleState(this, chance: -1);
        var chase = new CommonMeleeChase(this);
        var melee = new CommonMeleeAttack(this, chance: 100, flag: "Melee");
        var jump = new CommonJumpingMeleeAttack(this, speedIncreaseDuringJump, jumpRange, jumpChance);
        var rage = new CommonMeleeSpecialAnimation(this);
        var hit = new CommonHit(this);
        Link(idle, rage, chase, jump, melee, idle);
        Link(chase, jump, melee, rage, chase, idle);
        Link(jump, rage, jump, melee, chase, idle);
        Link(melee, rage, jump, melee, chase, idle);
        Link(rage, jump, melee, idle, chase);
        Link(hit, chase, jump, melee, idle, rage);
        Begin(idle, death: new CommonDeath(this), calm: idle, hit, rage);
    }
}
