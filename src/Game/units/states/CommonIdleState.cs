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
