/// <summary>Canvases that are shown and hidden together, under one name.</summary>
public readonly record struct UIElement(string name, params Canvas?[] canvases)
{
    /// <summary>Stops at the first missing canvas; later ones are left unchanged.</summary>
    public void SetActiveCanvases(bool isActive)
    {
        foreach (var canvas in canvases)
        {
            if (IsMissing(canvas)) return;
            canvas!.enabled = isActive;
            if (isActive) CallCanvasActivate(canvas);
            else CallCanvasDisable(canvas);
        }
    }

    /// <summary>Sets up the first screen of each canvas that is not in the list yet.</summary>
    public void Init(List<IScreenInit> initializedList)
    {
        foreach (var canvas in canvases)
        {
            if (IsMissing(canvas)) return;
            if (canvas!.Object.Get<IScreenInit>() is not { } screen || initializedList.Contains(screen)) continue;
            Guard(screen, static s => s.Init());
            initializedList.Add(screen);
        }
    }

    public static void CallCanvasActivate(Canvas canvas) => CallAll<IScreenShow>(canvas, static s => s.StartShow());

    public static void CallCanvasDisable(Canvas canvas) => CallAll<IScreenDisable>(canvas, static s => s.Disable());

    private bool IsMissing(Canvas? canvas)
    {
        if (canvas is { exists: true }) return false;
        Log.Info("Missing canvas, ui name " + name);
        return true;
    }

    private static void CallAll<T>(Canvas canvas, Action<T> hook) where T : class
    {
        var parts = canvas.Object.components;
        for (int i = 0; i < parts.Count; i++) if (parts[i] is T screen) Guard(screen, hook);
    }

    /// <summary>Catches a screen's exception, so that the other screens are still hidden or shown.</summary>
    private static void Guard<T>(T screen, Action<T> hook)
    {
        try { hook(screen); }
        catch (Exception fault) { Log.Exception(fault); }
    }
}
