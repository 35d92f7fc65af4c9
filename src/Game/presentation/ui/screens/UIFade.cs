using System.Collections;

/// <summary>
/// The one cover over the whole picture. A new fade ends the running one and drops its continuation: who must go on in any case waits for
/// the routine that <see cref="ToBlack"/> and the others return, which is over when the fade is done or cut.
/// </summary>
public sealed class UIFade : Component
{
    /// <summary>Seconds to black, and back.</summary>
    public const float TransitionTime = .45f;

    private const int Order = 500;                                  // above all windows
    private static UIFade? instance;

    /// <summary>Only its colour changes; it never takes the pointer.</summary>
    public Image fadeView = null!;

    /// <summary>The scene's cover; a scene without one gets a clear one.</summary>
    public static UIFade Instance => instance is { Exists: true } ? instance : instance = World.Find<UIFade>(inactive: true) ?? Make(Color.Transparent);

    /// <summary>For scene builders: the picture opens from this colour.</summary>
    public static UIFade Make(Color from)
    {
        var plan = new SceneObject("Fade");
        plan.Add<Canvas>(c => c.order = Order);
        var fade = plan.Add<UIFade>();
        fade.fadeView = plan.Add<Image>(image =>
        {
            image.color = from;
            image.takesPointer = false;
        });
        World.Place(plan, null);
        return fade;
    }

    /// <summary>The continuation comes one frame after the picture is covered.</summary>
    /// <param name="time">Seconds.</param>
    public Routine FadeIn(Color targetColor, Action? callBack, float time)
    {
        StopRoutines();
        return StartRoutine(Fade(targetColor, time, holdsFrame: true, callBack));
    }

    /// <summary>Starts from the present colour. The continuation comes in the frame in which the picture is clear.</summary>
    public Routine FadeOut(Action? callBack)
    {
        StopRoutines();
        return StartRoutine(Fade(Color.Transparent, TransitionTime, holdsFrame: false, callBack));
    }

    /// <summary>Runs the action behind a black cover. A fade that the action starts gives way to the way back.</summary>
    public static void SimpleFadeInOut(Action? action) => Instance.FadeIn(Color.Black, () =>
    {
        SafeInvoke.Raise(action);
        Instance.FadeOut(null);
    }, TransitionTime);

    /// <summary>At once; a running fade takes it back in its next step.</summary>
    public void ChangeColor(Color color) => fadeView.color = color;

    /// <summary>To be awaited: over when the picture is black or another fade has taken its place.</summary>
    public static Routine ToBlack() => Instance.FadeIn(Color.Black, null, TransitionTime);

    /// <summary>To be awaited: over when the picture is clear or another fade has taken its place.</summary>
    public static Routine Back() => Instance.FadeOut(null);

    /// <summary>Goes on behind the black cover, or when another fade has taken its place: nothing hangs on a picture.</summary>
    public static Routine AfterBlack(Action then) => After(ToBlack(), then);

    /// <summary>Goes on when the picture is clear, or when another fade has taken the place of this one.</summary>
    public static Routine AfterBack(Action then) => After(Back(), then);

    private static Routine After(Routine fade, Action then)
    {
        return Instance.fadeView.StartRoutine(Wait());              // not one of those that a new fade ends

        IEnumerator Wait()
        {
            yield return fade;
            then();
        }
    }

    protected override void Created()
    {
        instance = this;
        FadeOut(null);
    }

    private IEnumerator Fade(Color target, float seconds, bool holdsFrame, Action? end)
    {
        var (start, startTime) = (fadeView.color, Clock.FrameNow);
        for (float passed = 0; passed < seconds; passed = Clock.FrameNow - startTime)
        {
            fadeView.color = Color.Lerp(start, target, passed / seconds);
            yield return null;
        }
        fadeView.color = target;
        if (holdsFrame) yield return null;
        end?.Invoke();
    }

    [Reset]
    private static void Reset() => instance = null;
}
