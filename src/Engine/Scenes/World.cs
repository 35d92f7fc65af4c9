namespace Engine;

/// <summary>The running scene and its frame. One call of <see cref="Step"/> is one frame, with or without a window.</summary>
public static partial class World
{
    private const float LongestStep = 1 / 30f;                      // seconds of physics at once
    private const int MostSteps = 5;

    private enum Phase { Rest, Physics, Start, Frames, Late, End }

    private static Phase phase;
    private static SceneObject rootOfScene = NewRoot("scene"), keptRoot = NewRoot("kept");
    private static readonly List<Component> starters = [];
    [SurvivesReset] private static readonly HookList frames = new(Component.Hooks.Frame, c => c.RunFrame(), o => o.frame);
    [SurvivesReset] private static readonly HookList lateFrames = new(Component.Hooks.LateFrame, c => c.RunLateFrame(), o => o.late);
    [SurvivesReset] private static readonly HookList fixedFrames = new(Component.Hooks.FixedFrame, c => c.RunFixedFrame(), o => o.frame);
    private static readonly List<object> doomed = [];
    private static readonly List<(SceneObject Object, float At)> doomedLater = [];

    internal static SceneObject sceneRoot => rootOfScene;

    /// <summary>Objects at the top of the scene, then those that live on across scenes.</summary>
    public static IEnumerable<SceneObject> topObjects => rootOfScene.children.Concat(keptRoot.children);

    /// <summary>Length of the current physics step in game seconds.</summary>
    [field: SurvivesReset] public static float stepSeconds { get; private set; }

    /// <summary>Plays one frame.</summary>
    public static void Step(float seconds)
    {
        Clock.Advance(seconds);
        Devices.Begin();

        phase = Phase.Physics;
        int steps = Math.Clamp((int)MathF.Ceiling(Clock.delta / LongestStep - .001f), 1, MostSteps);
        stepSeconds = MathF.Min(Clock.delta / steps, LongestStep);
        for (int i = 0; i < steps && stepSeconds > 0; i++)
        {
            fixedFrames.Run();
            Physics.Step(stepSeconds);
        }

        phase = Phase.Start;
        for (int i = 0; i < starters.Count; i++)
        {
            var component = starters[i];
            component.isStartDue = false;
            if (!component.isRunning || component.isRemoved) continue;
            component.isStarted = true;
            Guard(component, static c => c.RunStarted());
        }
        starters.Clear();

        phase = Phase.Frames;
        frames.Run();
        Routine.RunDue(atEnd: false);
        Animator.AdvanceAll();

        phase = Phase.Late;
        lateFrames.Run();

        phase = Phase.End;
        Routine.RunDue(atEnd: true);
        Scenes.SwitchIfAsked();
        RemoveDoomed();
        Ui.Layout();
        phase = Phase.Rest;
    }

    /// <summary>Adds an object that was built outside the scene, which starts its hooks.</summary>
    public static void Place(SceneObject planned, SceneObject? parent) => planned.SetParent(parent ?? rootOfScene, keepPlace: false);

    /// <summary>Keeps the object across scene loads.</summary>
    public static void Keep(SceneObject kept) => kept.SetParent(keptRoot);

    /// <summary>Calls a hook; what it throws is logged and goes no further.</summary>
    internal static void Guard(Component component, Action<Component> hook)
    {
        try { hook(component); }
        catch (Exception fault) { Log.Exception(fault); }
    }

    internal static void Register(Component component)
    {
        component.firstFrame = phase >= Phase.Frames ? Clock.frameCount + 1 : Clock.frameCount;
        if (!component.isStarted && !component.isStartDue)
        {
            component.isStartDue = true;
            starters.Add(component);
        }
        frames.Add(component);
        lateFrames.Add(component);
        fixedFrames.Add(component);
    }

    internal static void DestroyLater(object objectOrComponent) => doomed.Add(objectOrComponent);

    internal static void DestroyAfter(SceneObject target, float seconds) => doomedLater.Add((target, Clock.now + seconds));

    private static void RemoveDoomed()
    {
        for (int i = doomedLater.Count - 1; i >= 0; i--)
        {
            if (doomedLater[i].Object.exists && doomedLater[i].At > Clock.now) continue;
            doomedLater[i].Object.Destroy();
            doomedLater.RemoveAt(i);
        }
        for (int i = 0; i < doomed.Count; i++)                      // last hooks may destroy more
        {
            if (doomed[i] is SceneObject gone) gone.Dissolve();
            else if (doomed[i] is Component part) part.Object.Dissolve(part);
        }
        doomed.Clear();
    }

    /// <summary>Ends the current scene whole; objects that were kept stay.</summary>
    internal static void ClearScene()
    {
        var ended = rootOfScene;
        ended.Dissolve();
        rootOfScene = NewRoot("scene");
        RemoveDoomed();
        ended.FallApart();
        foreach (var list in lists.Values) list.Sweep();
    }

    /// <summary>Puts everything static back, so that a test, or a new game in one process, begins like a fresh start.</summary>
    public static void Reset()
    {
        rootOfScene.Dissolve();
        keptRoot.Dissolve();
        rootOfScene = NewRoot("scene");
        keptRoot = NewRoot("kept");
        starters.Clear();
        doomed.Clear();
        doomedLater.Clear();
        frames.Clear();
        lateFrames.Clear();
        fixedFrames.Clear();
        foreach (var list in lists.Values) list.members.Clear();
        phase = Phase.Rest;
        Marked.ResetAll();
    }

    private static SceneObject NewRoot(string name)
    {
        var root = new SceneObject(name) { isRoot = true };
        root.EnterWorld();
        root.RefreshActivity();
        return root;
    }
}
