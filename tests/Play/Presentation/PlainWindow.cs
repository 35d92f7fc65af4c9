/// <summary>Does what every window does: stops the world, and leads back to the HUD by its key or its first button.</summary>
internal sealed class PlainWindow : Component, IScreenShow, IScreenDisable
{
    private MenuInput input = null!;

    public bool isOpen => input.isOpen;

    /// <summary>Gives the scene of play windows under these names, in place of its own.</summary>
    public static void Add(params string[] names)
    {
        var screens = GameplayUIManager.Inst!;
        screens.elements.RemoveAll(element => names.Contains(element.name));
        foreach (var name in names) screens.elements.Add(new(name, Make(screens.Object, name)));
    }

    public void StartShow()
    {
        GamePlayStateManager.Inst!.DisableInput();
        GamePlayStateManager.Inst.SetPause(true);
        GlobalInputManager.SetActiveCursor(CursorType.UI);
        input.Open();
    }

    public void Disable() => input.Close();

    private static Canvas Make(SceneObject root, string name)
    {
        var canvas = Widgets.WindowScreen(name, root);
        canvas.enabled = false;
        var group = canvas.Object.Add<UISelectionInputGroup>(buttons =>
        {
            buttons.isEnter = true;
            buttons.isSpace = true;
        });
        group.InitSelectGroup(Widgets.Button(canvas.Object, 20, 20, 100, "Back", Close), Widgets.Button(canvas.Object, 20, 60, 100, "Stay"));
        canvas.Object.Add<PlainWindow>(window => window.input = new(group, MenuKey.Back(Close, new(ActionDescriptionInputType.Back, 7))));
        return canvas;
    }

    private static void Close() => GameplayUIManager.Inst!.ShowUIElement(GameplayUIManager.Battle);
}
