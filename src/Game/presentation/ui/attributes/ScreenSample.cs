using System.Collections;
using System.Reflection;

/// <summary>A screen, page or overlay that can be opened by its name, without the play that leads to it.</summary>
public sealed class ScreenSample
{
    private static bool wasAsked;

    private MethodInfo? opener;

    /// <summary>The sample that the command line names has been opened.</summary>
    public static bool isAskedOpen { get; private set; }

    public required string scene { get; init; }
    public required string name { get; init; }

    /// <summary>Every announced screen and every announced sample of all scenes.</summary>
    public static List<ScreenSample> All()
    {
        var filled = SceneParts.OfAllScenes<ScreenSampleAttribute>()
            .Select(part => new ScreenSample { scene = part.Mark.Scene, name = part.Mark.Name, opener = part.Method });
        var plain = SceneParts.OfAllScenes<ScreenAttribute>().Select(part => new ScreenSample { scene = part.Mark.Scene, name = part.Mark.Name });
        return [.. filled.Concat(plain).DistinctBy(sample => (sample.scene, sample.name)).OrderBy(sample => sample.name, StringComparer.Ordinal)];
    }

    public static ScreenSample? Find(string? name) => name == null ? null : All().Find(sample => sample.name == name);

    /// <summary>Waits until the scene is ready, then opens the sample.</summary>
    public IEnumerator Open(ScreenSwitcher screens)
    {
        yield return Wait.Until(() => screens.isReady);
        if (screens is MainMenuManager) screens.InitAllelements();
        if (opener == null) screens.ShowUIElement(name);
        else if (SceneParts.Call(opener) is IEnumerator steps) yield return steps;
    }

    /// <summary>The command line's wish holds for the first load of the scene only.</summary>
    public IEnumerator OpenAsAsked(ScreenSwitcher screens)
    {
        if (wasAsked) yield break;
        wasAsked = true;
        yield return Open(screens);
        isAskedOpen = true;
    }

    [Reset]
    private static void Reset() => wasAsked = isAskedOpen = false;
}
