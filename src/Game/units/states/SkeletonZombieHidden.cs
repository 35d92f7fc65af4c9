/// <summary>Lies in the ground, sees farther every second, and rises at first sight of the hero. Only ever a first state.</summary>
public sealed class SkeletonZombieHidden(UnitEnemy enemy) : EnemyState(enemy)
{
    private const string RestingClip = "Stand", BuriedClip = "Buried";

    private bool isAnimActive;

    public override IEnumerable<(string, string[])> Waits => [(BuriedClip, []), ("Spawn", ["OnSpawnEnd"])];

    public override void Start()
    {
        isAnimActive = false;
        ShowBuried(true);
    }

    public override void Update()
    {
        enemy.unitStatsManager.sightIncrWhenHidden += (PlayerManager.Inst?.sightIncr ?? 0) * Clock.delta;
        if (isAnimActive || !enemy.IsPlayerSeen()) return;
        isAnimActive = true;
        enemy.anim.SetTrigger("Spawn");
    }

    public override void Finish()
    {
        enemy.anim.ResetTrigger("Spawn");
        ShowBuried(false);
    }

    public override void SetAnimEvent(string eventName)
    {
        if (eventName != "OnSpawnEnd") return;
        enemy.shadow?.SetActive(true);
        ChangeStateIfPossible();
    }

    /// <summary>The resting clip is the buried one in this state alone: a risen enemy also shows it between two states.</summary>
    private void ShowBuried(bool isBuried)
    {
        enemy.shadow?.SetActive(!isBuried);
        enemy.anim.ReplaceClip(RestingClip, isBuried ? enemy.anim.look!.clips[BuriedClip] : null);
    }
}
