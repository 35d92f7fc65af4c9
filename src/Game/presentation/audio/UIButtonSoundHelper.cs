using Sounds;

/// <summary>Sounds when its control is pressed: a button on its click event, any other control through its event trigger. A disabled one refuses.</summary>
public sealed class UIButtonSoundHelper : Component, IClickNotice, ISubmitNotice
{
    public UISoundClipType soundType = UISoundClipType.Click;

    /// <summary>Played in place of a clip of <see cref="soundType"/>.</summary>
    public SoundClip? specificSound;

    private Button? button;
    private EventTrigger? eventTrigger;
    private EventTrigger.Entry? currentTrigger, submitTrigger;
    private Action ActionForButton = null!, ActionForTrigger = null!;

    private bool isButton => button != null;

    /// <summary>For a control that is no button.</summary>
    public static void AddWithTrigger(SceneObject control, UISoundClipType soundType)
    {
        control.Add<EventTrigger>(trigger => trigger.triggers.AddRange(new(EventTriggerType.PointerClick), new(EventTriggerType.Submit)));
        control.Add<UIButtonSoundHelper>(sound => sound.soundType = soundType);
    }

    public void OnClick(PointerEvent pointer)
    {
        if (pointer.button == PointerButton.Left) OnSubmit();
    }

    public void OnSubmit()
    {
        if (Get<Selectable>() is { isUsable: false }) UISoundsManager.Instance?.PlayRefuse();
    }

    protected override void Created()
    {
        button = Get<Button>();
        if (!isButton) eventTrigger = Get<EventTrigger>();
        ActionForButton = ActionForTrigger = Play;
    }

    protected override void Enabled()
    {
        button?.Clicked += ActionForButton;
        currentTrigger = eventTrigger?.Find(EventTriggerType.PointerClick);
        submitTrigger = eventTrigger?.Find(EventTriggerType.Submit);
        currentTrigger?.callback += ActionForTrigger;
        submitTrigger?.callback += ActionForTrigger;
    }

    protected override void Disabled()
    {
        button?.Clicked -= ActionForButton;
        currentTrigger?.callback -= ActionForTrigger;
        submitTrigger?.callback -= ActionForTrigger;
    }

    private void Play() => UISoundsManager.Instance?.PlayUISound(soundType, specificSound);
}
