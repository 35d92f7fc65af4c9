/// <summary>A book whose answers put the light out and on again.</summary>
public sealed class Necronomicon : UnitNPC_Old
{
    private const string FadeIn = "FadeIn", FadeOut = "FadeOut";

    private bool isDark;

    public override bool Understands(string message) => message is FadeIn or FadeOut;

    public override void Call(string message)
    {
        if (!Understands(message)) return;
        isDark = message == FadeIn;
        UIFade.Instance.LieBelowWindows(isDark);
        if (isDark) UIFade.ToBlack(); else UIFade.Back();
    }

    /// <summary>The dark never outlasts its page, however the window has closed.</summary>
    protected override void Frame()
    {
        if (isDark && GameplayUIView.Inst is { screen.isShow: true }) Call(FadeOut);
    }
}
