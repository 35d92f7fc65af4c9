public delegate void ExitCallback();

/// <summary>Forwards the events of a teleport clip: when the unit is no longer visible, and when the clip ends.</summary>
public sealed class TeleportAnimationHelper : ClipListener
{
    public event ExitCallback? animationTrigger, animationEnd;

    protected override void OnClipEvent(string name)
    {
        if (name == "AnimationTrigger") animationTrigger?.Invoke();
        if (name == "AnimationEnd") animationEnd?.Invoke();
    }

    [Template("Effects/Resurrection")] private static SceneObject Resurrection() => ShortVisual.InAir("Resurrection", o => o.Add<TeleportAnimationHelper>());
    [Template("Effects/LevelExit")] private static SceneObject LevelExit() => ShortVisual.InAir("LevelExit", o => o.Add<TeleportAnimationHelper>());
}
