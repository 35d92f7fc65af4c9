namespace GamePlayEvents;

/// <summary>Shows a hint while the hero stands in its area, until the player has pressed in play what it names, there or anywhere afterwards.</summary>
[FrameOrder(frame: -60)]                                            // before the hero, whose press may switch off the area with its door
public sealed class CollisionInputKeyViewTrigger(DesciptionKey key) : Component
{
    public readonly DesciptionKey key = key;

    /// <summary>Empty until the hero's first visit.</summary>
    private InputAction?[] actions = [];
    private bool isStay, wasHudShown;

    public bool isAlive { get; private set; } = true;

    /// <summary>The hint is shown.</summary>
    public bool isActivateKey { get; private set; }

    /// <summary>A hint of play has no place below a window.</summary>
    private static bool IsHudShown => GameplayUIView.Inst?.screen.isShow != false;

    /// <summary>Hides the hint for good once the key was pressed.</summary>
    public void PlyerUse()
    {
        Hide();
        isAlive = false;
    }

    protected override void TriggerStay(Collider other) => isStay |= other.tag == Tags.Player;

    protected override void FixedFrame()
    {
        if (!isStay) Hide();
        else if (isAlive && !isActivateKey && IsHudShown) Show();
        isStay = false;
    }

    /// <summary>A press that opens a window counts, a click on a window's button has taught nothing.</summary>
    protected override void Frame()
    {
        if (wasHudShown && isAlive && Array.Exists(actions, static action => action is { WasPressed: true })) PlyerUse();
        wasHudShown = IsHudShown;
        if (!wasHudShown) Hide();
    }

    protected override void Disabled() => Hide();

    /// <summary>Where two areas teach the same, the hint stands once, and one press teaches both.</summary>
    private void Show()
    {
        actions = key.actions;
        if (UIDescriptionInputPanel.instance?.Says(key) == true) return;
        UIDescriptionInputPanel.instance?.ShowDescriptionsKey(key);
        isActivateKey = true;
    }

    private void Hide()
    {
        if (isActivateKey) UIDescriptionInputPanel.instance?.HideDescriptions(key);
        isActivateKey = false;
    }
}
