using Sounds;

/// <summary>Sounds when its control is pressed. A button sounds on its click event, any other control on pointer and submit; a disabled one refuses.</summary>
public sealed class UIButtonSoundHelper : Component, IClickNotice, ISubmitNotice
{
    public UISoundClipType soundType = UISoundClipType.Click;

    /// <summary>Played in place of a clip of <see cref="soundType"/>.</summary>
    public SoundClip? specificSound;

    private Button? button;

    private bool isButton => button != null;

    public void OnClick(PointerEvent pointer)
    {
        if (pointer.button == PointerButton.Left) OnSubmit();
    }

    public void OnSubmit()
    {
        if (Get<Selectable>() is { isUsable: false }) UISoundsManager.Instance?.PlayRefuse();
        else if (!isButton) Play();
    }

    protected override void Created() => button = Get<Button>();

    protected override void Enabled() => button?.Clicked += Play;

    protected override void Disabled() => button?.Clicked -= Play;

    private void Play() => UISoundsManager.Instance?.PlayUISound(soundType, specificSound);
}
