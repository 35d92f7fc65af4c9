namespace UnitMessage;

/// <summary>Lets the hero talk to himself while his mind is low.</summary>
public sealed class PlayerMessages : Component
{
    /// <summary>The least time between two remarks.</summary>
    public float waitSeconds = 30;

    /// <summary>He speaks at this much mind or less.</summary>
    public float borderMind = 30;

    /// <summary>Where remarks are shown; null for its own object.</summary>
    public SceneObject? anchorMessage;
    public UnitMessagePool mindMessage = new();
    public UnitPlayer? player;

    private float nextTimeMessage;

    protected override void Frame()
    {
        if (player is not { isDead: false } || nextTimeMessage >= Clock.now) return;
        if (player.playerStatsManager!.GetStatTotalValue(UnitStat.Mind, unclamped: false) > borderMind) return;
        string remark = mindMessage.GetRandomMessage();
        if (remark == "") return;
        nextTimeMessage = Clock.now + waitSeconds;
        GameUIMessages.DisplayUnitText(remark, mindMessage.getMessageColor, anchorMessage ?? Object);
    }
}
