/// <summary>Keeps screens inside the part of the display that no notch or rounded corner covers.</summary>
public sealed class UISafeAreaScaler : Component
{
    public List<UiRect?> screens = [];

    protected override void Created()
    {
        foreach (var screen in screens)
        {
            if (screen is not { Exists: true }) continue;
            screen.lowerLeftAnchor = Ui.SafeArea.LowerLeft;
            screen.upperRightAnchor = Ui.SafeArea.UpperRight;
        }
    }
}
