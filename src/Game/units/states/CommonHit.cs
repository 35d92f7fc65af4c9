/// <summary>The stagger. A staggering hit enters it directly; no link leads to it.</summary>
public sealed class CommonHit(UnitEnemy enemy) : FlagState(enemy, "Hit", null, "OnHitEnd")
{
    protected override bool SetsSpeed => false;

    public override void Start()
    {
        if (isAnimActive) return;
        base.Start();
        enemy.agent?.Stop();
        enemy.sfx?.PlaySound(Sounds.SoundClipType.Hit);
    }

    /// <summary>
    /// A chase can't be entered while the hero is within reach. If no link passes, the links of the chase are asked, as if the chase had just ended.
    /// </summary>
    public override void Update()
    {
        if (!isAnimActive && !ChangeStateIfPossible()) enemy.chaseState?.ChangeStateIfPossible();
    }
}
