/// <summary>Shows one screen of the gameplay scene at a time.</summary>
public sealed class GameplayUIManager : Component
{
    private const string RatePopup = "UI/RatePopup";

    public static GameplayUIManager? Inst { get; private set; }

    public void HideAllElements() { }

    public void ShowUIElement(string nameElement) => Log.Info($"Screen {nameElement}");

    /// <summary>Asks the player to rate the game, over whatever is shown.</summary>
    public void ShowPopup() => Template.Find(RatePopup)?.Make(Object.parent);

    protected override void Created() => Inst = this;

    protected override void Destroyed()
    {
        if (Inst == this) Inst = null;
    }

    [Reset]
    private static void Reset() => Inst = null;
}
