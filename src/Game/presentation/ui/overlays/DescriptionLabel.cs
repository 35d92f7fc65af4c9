/// <summary>Shows the description of what the pointer is on, as a label at that element's anchor.</summary>
public sealed class DescriptionLabel : Component
{
    private const int Order = 200;

    private TextView text = null!;
    private UiRect label = null!;
    private UiRect? anchor;

    protected override void Enabled()
    {
        UIDescriptionElement.OnEnterDescription += Show;
        UIDescriptionElement.OnExitDecription += Hide;
        Hide();
    }

    protected override void Disabled()
    {
        UIDescriptionElement.OnEnterDescription -= Show;
        UIDescriptionElement.OnExitDecription -= Hide;
    }

    protected override void LateFrame()
    {
        if (anchor is { exists: true }) label.position = anchor.position;
    }

    private void Show(UiRect at, Vector2 pivot, string words)
    {
        anchor = at;
        label.pivot = pivot;
        text.text = words;
        label.Object.SetActive(true);
    }

    private void Hide()
    {
        anchor = null;
        label.Object.SetActive(false);
    }

    [Overlay(SceneLoader.MainMenu)]
    private static void Make(SceneObject root)
    {
        var screen = Widgets.Screen("Description", root, Order).Object;
        var text = Widgets.Label(screen, 0, 0, "");
        screen.Add(new DescriptionLabel { text = text, label = text.Object.parent!.Get<UiRect>()! });
    }
}
