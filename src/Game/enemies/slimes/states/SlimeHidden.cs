/// <summary>Sinks into the floor, where nothing can hit it.</summary>
/// <param name="spawnState">Forced when it has been gone for the longest time; with null it stays until it sees the hero.</param>
/// <param name="maxHideTime">Seconds from the end of the clip.</param>
public sealed class SlimeHidden(UnitEnemy slime, UnitState? spawnState, float maxHideTime) : FlagState(slime, "Hide", null, "OnHideEnd")
{
    private float hideTime;

    public override bool isCanTransition => !enemy.IsPlayerSeen();

    public override void Start()
    {
        base.Start();
        enemy.Show(sprite: true, shadow: false);
        enemy.body!.velocity = Vector2.Zero;
        enemy.body.isFixed = true;
        hideTime = 0;
    }

    public override void Update()
    {
        enemy.GrowSight();
        if (isAnimActive) return;
        hideTime += Clock.delta;
        if (enemy.IsPlayerSeen()) ChangeStateIfPossible();
        else if (hideTime >= maxHideTime && spawnState != null) enemy.ChangeState(spawnState);
    }

    /// <summary>A lasting harm can stagger it out of hiding, so it must be solid again here and not only when it rises.</summary>
    public override void Finish()
    {
        base.Finish();
        enemy.Show(sprite: true, shadow: true);
        enemy.SetSolid(true);
        enemy.body!.isFixed = false;
    }

    protected override bool EndsNow()
    {
        enemy.spriteRenderer.enabled = false;
        enemy.SetSolid(false);
        return true;
    }
}
