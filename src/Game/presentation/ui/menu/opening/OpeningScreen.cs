using Sounds;

/// <summary>What logos and intro share: Back, Space or the pointer skips them, and they end in the main menu.</summary>
public abstract class OpeningScreen : Component, IScreenShow
{
    [TextId] private const int SkipText = 9115;
    private const float CutSeconds = .1f;

    protected readonly DesciptionKey chooseEscape = new(ActionDescriptionInputType.Back, SkipText);

    private readonly MenuInput input;
    private bool isStop;

    protected OpeningScreen() => input = new(null, MenuKey.Back(HardStop), MenuKey.Space(HardStop));

    public bool isShow => input.isOpen;

    public abstract void StartShow();

    public void HardStop()
    {
        if (isStop) return;
        isStop = true;
        SoundManager.Instance?.ResetAllSounds(CutSeconds);
        Finish();
    }

    public void Finish()
    {
        Close();
        UIFade.SimpleFadeInOut(static () =>
        {
            SoundManager.Instance?.UnmuteMusic();
            MainMenuManager.Instance!.ShowUIElement(MainMenuManager.MainMenu);
        });
    }

    protected static void PlaySound(SoundClip? clip, AudioType type) =>
        SoundManager.Instance?.GetAudioSource().SetClip(clip).SetType(type).SetPosition(CameraView.main?.Object.position ?? default).Play();

    protected void AllowSkip() => input.Open();

    protected void Close()
    {
        input.Close();
        UIDescriptionInputPanel.instance?.HideDescriptions(chooseEscape);
        StopRoutines();
    }

    protected override void Frame()
    {
        if (isShow && Devices.IsDown(PointerButton.Left)) HardStop();
    }

    protected override void Destroyed() => Close();
}
