/// <summary>
/// A creature that lives in a room and doesn't fight: a white cat that sits about, and hisses and bolts when the hero comes close. Drawn in Strays.cs.
/// </summary>
public class EnvironmentUnit : UnitEnemy
{
    /// <summary>What its rays look for when it chooses where to go.</summary>
    public LayerMask runAwayMask = CommonMageRunaway.Walls;

    /// <summary>Its melee range is the distance at which it takes fright.</summary>
    [Template("Figures/EnvironmentUnit")]
    private static SceneObject Cat() => EnemyTemplate.Build<EnvironmentUnit>(voice: "Cat", walk: "Claws", wounds: "Blood", cat =>
    {
        cat.Is(EnemyType.Melee, EnemyRace.Beast, health: 10, speed: 4.5f, sight: 8, hit: 100, special: 10, role: EnemyRole.NPC);
        cat.Strikes(0, range: 1.6f, speed: 1);
    }, size: new(.6f, .45f));

    protected override void InitStates()
    {
        var idle = new CommonIdleStandStill(this);
        var specialAnim = new CommonMeleeSpecialAnimation(this);
        var movement = new CommonMageRunaway(this, runAwayMask);
        var hit = new CommonHit(this);
        Link(idle, specialAnim, idle, movement);
        Link(specialAnim, movement, idle);
        Link(movement, idle);
        Link(hit, movement, idle);
        Begin(idle, death: new CommonDeath(this), calm: idle, hit);
    }
}
