/// <summary>Notices that the hero moves near a point.</summary>
public sealed class PCDistanceTrigger : Component
{
    /// <summary>Units.</summary>
    public float targetDistance = 1;

    /// <summary>Units above its object that the point lies.</summary>
    public float verticalBias = .6f;

    /// <summary>When set, it fires once until <see cref="ResetTrigger"/>; otherwise in each frame in which he moves there.</summary>
    public bool isOneCallEvent = true;

    public event Action? OnPCEnter, OnAnimCallbackEvent;

    private bool isUsed;
    private UnitPlayer? player;
    private Vector2 lastPlayerPos, posWithBias;

    /// <summary>Called by a clip's event.</summary>
    public void OnAnimEnd() => OnAnimCallbackEvent?.Invoke();

    public void ResetTrigger() => isUsed = false;

    protected override void Started()
    {
        player = PlayerManager.instancePlayer;
        lastPlayerPos = player?.Center ?? default;
        posWithBias = Object.position + new Vector2(0, verticalBias);
    }

    protected override void Frame()
    {
        if (player is not { exists: true }) return;
        var (before, now) = (lastPlayerPos, player.Center);
        lastPlayerPos = now;
        if (isUsed && isOneCallEvent || now == before || Vector2.Distance(now, posWithBias) > targetDistance) return;
        isUsed = true;
        OnPCEnter?.Invoke();
    }
}
