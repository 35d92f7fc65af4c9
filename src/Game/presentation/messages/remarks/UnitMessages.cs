namespace UnitMessage;

/// <summary>Lets a foe speak when it sees, fights, loses or outlives the hero, and when it dies.</summary>
public sealed class UnitMessages : Component
{
    private const float randomRange = 1;                            // seconds by which the first battle remark may come later
    private const float cooldownShowMessage = 3;                    // seconds of silence after a remark

    /// <summary>Where remarks are shown; null for its own object.</summary>
    public SceneObject? anchorMessage;
    public UnitMessagePool firstSeenPlayer = new(), loseSightOfPlayer = new(), battle = new(), playerIsDead = new(), die = new();

    /// <summary>Seconds between two tries of a battle remark.</summary>
    public float delayOfBattleMessageTime = 1;

    private IUnitEventsState? unit;
    private bool isPlayerHold;
    private float playBattleMessageTime, lastMessageTimeActive;

    protected override void Created()
    {
        unit = Object.Get<IUnitEventsState>();
        if (unit == null)
        {
            Log.Error("Not find IUnitEventsState on object name " + Object.name);
            return;
        }
        unit.OnfirstSeenPlayer += SeePlayer;
        unit.OnLoseSightOfPlayer += LosePlayer;
        unit.OnPlayerIsDead += OutlivePlayer;
        unit.OnDie += Die;
    }

    protected override void Destroyed() => Unsubscribe();

    protected override void Frame()
    {
        if (!isPlayerHold || playBattleMessageTime >= Clock.now) return;
        playBattleMessageTime = Clock.now + delayOfBattleMessageTime;
        CallMessage(battle);
    }

    private void SeePlayer()
    {
        if (isPlayerHold) return;
        isPlayerHold = true;
        CallMessage(firstSeenPlayer);
        playBattleMessageTime = Clock.now + delayOfBattleMessageTime + RandomHelper.Float(0, randomRange);
    }

    private void LosePlayer() => ReleasePlayer(loseSightOfPlayer);

    private void OutlivePlayer() => ReleasePlayer(playerIsDead);

    private void ReleasePlayer(UnitMessagePool pool)
    {
        if (!isPlayerHold) return;
        isPlayerHold = false;
        CallMessage(pool);
    }

    private void Die()
    {
        isPlayerHold = false;
        Unsubscribe();
        CallMessage(die);
    }

    private void CallMessage(UnitMessagePool pool)
    {
        string remark = pool.GetRandomMessage();
        if (remark == "" || Clock.now < lastMessageTimeActive) return;
        lastMessageTimeActive = Clock.now + cooldownShowMessage;
        GameUIMessages.DisplayUnitText(remark, pool.getMessageColor, anchorMessage ?? Object);
    }

    private void Unsubscribe()
    {
        if (unit == null) return;
        unit.OnfirstSeenPlayer -= SeePlayer;
        unit.OnLoseSightOfPlayer -= LosePlayer;
        unit.OnPlayerIsDead -= OutlivePlayer;
        unit.OnDie -= Die;
    }
}
