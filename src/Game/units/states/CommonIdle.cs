using Sounds;

/// <summary>Idles for two seconds at a time.</summary>
/// <param name="chance">Percents. -1 makes it watchful: it idles exactly while the hero is not seen.</param>
public sealed class CommonIdleState(UnitEnemy enemy, int chance) : IdleState(enemy)
{
    private readonly int chanceToEnter = Math.Clamp(chance, -1, 100);

    public override bool isCanTransition => IsWatchful ? !enemy.IsPlayerSeen() : RandomHelper.Dice(chanceToEnter);

    private bool IsWatchful => chanceToEnter == -1;

    public override void Start()
    {
        base.Start();
        Speak(isWalking ? SoundClipType.Steps : SoundClipType.Idle);
    }

    public override void Update()
    {
        base.Update();
        if (StateTimer() || IsWalkOver() || IsWatchful && enemy.IsPlayerSeen()) End();
    }
}

/// <summary>Stands until the hero comes close.</summary>
public class CommonIdleStandStill(UnitEnemy enemy) : EnemyState(enemy)
{
    protected const string IdleAnimEnd = "OnIdleEnd";

    protected bool isIdling;

    public override IEnumerable<(string, string[])> Waits => [("Idle", [IdleAnimEnd])];

    public override bool isCanTransition => true;

    public override void Start()
    {
        isIdling = true;
        enemy.anim.SetFlag("Idle", true);
        Speak(SoundClipType.Idle);
    }

    public override void Update()
    {
        if (!isIdling || enemy.IsPlayerInMeleeRange()) ChangeStateIfPossible();
    }

    public override void Finish()
    {
        enemy.anim.SetFlag("Idle", false);
        enemy.anim.speed = 1;
    }

    public override void SetAnimEvent(string eventName)
    {
        if (eventName != IdleAnimEnd) return;
        isIdling = false;
        Update();
    }
}

/// <summary>Does nothing, for ever.</summary>
public sealed class CommonEmptyState(UnitEnemy enemy) : EnemyState(enemy);
