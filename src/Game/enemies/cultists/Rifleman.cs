/// <summary>Fires one aimed shot, then moves to another place.</summary>
public abstract class Rifleman : UnitEnemy
{
    public SceneObject[] shootPosition = [];

    public override Vector2 GetShootPosition() => Barrel(shootPosition);

    /// <param name="rage">What it may do between a shot and the next place.</param>
    protected void InitStates(UnitState rage, params UnitState[] afterGame)
    {
        var idle = new CommonIdleState(this, chance: -1);
        var chase = new CultistRifleChase(this, checkPlayerPosition: true);
        var changeShootingPosition = new CultistRifleChase(this, checkPlayerPosition: false);
        var melee = new CommonMeleeAttack(this, chance: 100, flag: "Melee");
        var rangedAttack = new CommonFirearmsShot(this, shootPosition, isPrecise: true, shootingChance: 100);
        var hit = new CommonHit(this);
        Link(idle, melee, rangedAttack, chase, idle);
        Link(chase, melee, rangedAttack, chase, idle);
        Link(rangedAttack, rage, changeShootingPosition, melee, rangedAttack, idle);
        Link(changeShootingPosition, melee, rangedAttack, chase, idle);
        Link(melee, melee, rangedAttack, chase, idle);
        Link(rage, changeShootingPosition, melee, rangedAttack, idle);
        Link(hit, chase, melee, rangedAttack, idle);
        Begin(idle, death: new CommonDeath(this), calm: idle, hit, afterGame);
    }
}
