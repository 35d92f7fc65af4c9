/// <summary>Keeps screens inside the part of the display that no notch or rounded corner covers.</summary>
public sealed class UISafeAreaScaler : Component
{
    public List<UiRect?> screens = [];

    protected override void Created()
    {
        foreach (var screen in screens)
        {
            if (screen is not { exists: true }) continue;
            screen.lowerLeftAnchor = Ui.safeArea.LowerLeft;
            screen.upperRightAnchor = Ui.safeArea.UpperRight;
        }
    }
}
