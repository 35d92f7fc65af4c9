/// <summary>Shows one screen of a scene at a time, by its name.</summary>
public abstract class ScreenSwitcher : Component
{
    private const int UsualScreens = 40;

    public readonly List<UIElement> elements = [];

    /// <summary>The parent of overlays, which lie in front of or behind the screens.</summary>
    public SceneObject? interfaceRoot;

    /// <summary>The scene has shown its first screen and takes input.</summary>
    public abstract bool isReady { get; }

    /// <summary>Sets up every screen, each once.</summary>
    public void InitAllelements()
    {
        var initialized = new List<IScreenInit>(UsualScreens);
        foreach (var element in elements) element.Init(initialized);
    }

    /// <summary>Runs the hide hooks of all screens, whatever was shown.</summary>
    public void HideAllElements()
    {
        foreach (var element in elements) element.SetActiveCanvases(false);
    }

    /// <summary>Hides all screens, then shows the named one; with an unknown name all stay hidden.</summary>
    public void ShowUIElement(string nameElement)
    {
        HideAllElements();
        int index = elements.FindIndex(e => e.name == nameElement);
        if (index < 0) return;
        OnShow(nameElement);
        elements[index].SetActiveCanvases(true);
    }

    public abstract void ShowCreditsScreen();

    /// <summary>Called before the hooks of the screen that will be shown.</summary>
    protected virtual void OnShow(string nameElement) { }

    /// <summary>Lays a screen of its own over the scene behind a black cover. It ends by itself.</summary>
    protected void ShowOverlay(string path, int childIndex)
    {
        if (Template.Find(path) is not { } template)
        {
            Log.Error($"There is no overlay {path}");
            return;
        }
        template.Make(interfaceRoot).siblingIndex = childIndex;
        HideAllElements();
        UIFade.Instance.FadeOut(null);
    }

    protected Routine ShowCredits(int childIndex) => UIFade.AfterBlack(() => ShowOverlay(UICreditsScreen.Path, childIndex));
}
