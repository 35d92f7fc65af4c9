using System.Collections;

/// <summary>The eye that shows how much of the hero's mind is lost, in seven levels from calm to gone.</summary>
public sealed class UIMindView : Component
{
    private const int TotalMindLevels = 6;
    private const float levelStep = 1f / TotalMindLevels, MarginSeconds = .5f;

    // seconds of real time
    public float playIdleTime = 60, animationTime = 1;

    private Animator anim = null!;
    private UnitStatsManager? stats;
    private int curMadnessLevel;
    private Routine? idleTimer, animationTimer;

    [Established] public int level => curMadnessLevel;

    private static UnitPlayer? Player => PlayerManager.instancePlayer is { exists: true } player ? player : null;

    private bool isUpdating => animationTimer is { isDone: false };

    /// <param name="look">"Ui/Mind", or the larger one of windows.</param>
    /// <param name="size">The size in pixels.</param>
    public static UIMindView Make(SceneObject parent, float x, float y, int size, Vector2 from, string look = "Ui/Mind")
    {
        var eye = Widgets.Picture(parent, look + "_0", x, y, size, size, from);
        eye.mode = ImageMode.Pinned;
        eye.Object.name = "Mind";
        var animator = eye.Object.Add<Animator>(a =>
        {
            a.look = Sprites.GetLook(look);
            a.clock = ClockKind.Real;
        });
        return eye.Object.Add<UIMindView>(view => view.anim = animator);
    }

    /// <summary>Returns 0 for a full mind and 6 for none. All operands have the same precision, or an empty mind would give 5.</summary>
    public static int LevelOf(float mind, float limit) => limit > 0 ? (int)(Math.Clamp(1 - mind / limit, 0, 1) / levelStep) : 0;

    public void OnShow() => Init();

    public void OnHide()
    {
        UnsubscribeFromEvents();
        idleTimer?.Stop();
        animationTimer?.Stop();
    }

    public void Init()
    {
        if (stats != null || Player?.playerStatsManager is not { } found) return;
        stats = found;
        curMadnessLevel = GetCurMadnessLevel();
        InitImg();
        idleTimer = StartRoutine(IdleTimer());
        SubscribeToEvents();
    }

    private void SubscribeToEvents()
    {
        stats!.mind.OnChange += UpdateIndicator;
        stats.mindLimit.OnChange += UpdateIndicator;
    }

    public void UnsubscribeFromEvents()
    {
        if (stats == null) return;
        stats.mind.OnChange -= UpdateIndicator;
        stats.mindLimit.OnChange -= UpdateIndicator;
        stats = null;
    }

    /// <summary>Changes are deferred until the running animation ends.</summary>
    public void UpdateIndicator(float value) => ShowLevel();

    protected override void Destroyed() => OnHide();

    private int GetCurMadnessLevel() => LevelOf(stats!.mind.Value, stats.mindLimit.Value);

    private void ShowLevel()
    {
        if (stats == null || isUpdating || Player is not { isDead: false }) return;
        int now = GetCurMadnessLevel();
        if (now == curMadnessLevel) return;
        if (now > curMadnessLevel) IncrAnimation(now);
        else DecrAnimation(now);
        curMadnessLevel = now;
        animationTimer = StartRoutine(AnimationTimer());
    }

    private void InitImg() => Play("Init", curMadnessLevel);

    private void IncrAnimation(int toLevel) => Play("Up", toLevel);

    private void DecrAnimation(int toLevel) => Play("Down", toLevel);

    private void PlayIdle()
    {
        if (curMadnessLevel != 0) Play("Idle", curMadnessLevel);
    }

    private void Play(string trigger, int atLevel)
    {
        anim.speed = 1 / animationTime;
        anim.SetInteger("Level", atLevel);
        anim.SetTrigger(trigger);
    }

    private IEnumerator AnimationTimer()
    {
        yield return Wait.RealSeconds(animationTime + MarginSeconds);
        animationTimer = null;
        ShowLevel();
    }

    private IEnumerator IdleTimer()
    {
        while (true)
        {
            yield return Wait.RealSeconds(playIdleTime);
            PlayIdle();
        }
    }
}
