namespace Engine;

/// <summary>
/// Plays the first row of a look's table that holds. Everything that happens on a frame of a clip leaves through <see cref="Raised"/>:
/// blows, shots, steps, ends.
/// </summary>
public sealed class Animator : Component
{
    private static readonly List<Animator> running = [], thisFrame = [];

    private readonly Dictionary<string, int> integers = [];         // flags are 0 and 1, integers -1 when unset
    private readonly Dictionary<string, int> raises = [];           // how often a flag went up: a new raise restarts its clip
    private readonly AnimationClipOverrides clipOverrides = new();
    private LookData? table;
    private string trigger = "", playing = "";
    private AnimatorRow? row;
    private ClipData? clipData;
    private IPicture? view;
    private int frame, raisesAtStart;
    private float passed;
    private bool hasEnded;

    /// <summary>Scales clips and their events alike.</summary>
    public float speed = 1;

    /// <summary>Scales them on top of <see cref="speed"/>, for an effect that begins or ends while somebody else's speed holds.</summary>
    public float slowdown = 1;

    /// <summary>The clock that drives the animation; real time lets it run in pause.</summary>
    public ClockKind clock = ClockKind.Game;

    /// <summary>For what stays as it was left: back in the scene it doesn't make a move again that a flag or trigger had asked for.</summary>
    public bool keepsEnd;

    /// <summary>Raised with the name of a clip's event.</summary>
    public event Action<string> Raised = delegate { };

    /// <summary>Raised when a frame that names a sound begins.</summary>
    public event Action<string> Sounded = delegate { };

    /// <summary>Raised with the group of a row that begins.</summary>
    public event Action<string> Entered = delegate { };

    /// <summary>Raised with the clip's name and the frame's index whenever a frame is shown.</summary>
    public event Action<string, int> Showed = delegate { };

    public LookData? look
    {
        get => table;
        set
        {
            table = value;
            row = null;
            if (value != null && isRunning) Choose();
        }
    }

    /// <summary>Shows another look's clips in place of the own ones of the same names. They have as many frames, so that what plays goes on.</summary>
    public LookData? costume
    {
        get;
        set
        {
            field = value;
            if (clipData == null) return;
            clipData = FindClip(playing)!;
            view?.sprite = clipData.frames[frame].sprite;
        }
    }

    /// <summary>The group of the row that plays.</summary>
    public string group => row?.group ?? "";

    public string clip => row?.clip ?? "";

    private bool hasMoved => row is { kind: not ParameterKind.Always } && (hasEnded || playing != row.clip);

    /// <summary>The clip has shown its last frame and doesn't loop.</summary>
    public bool isOver => hasEnded;

    public bool GetFlag(string name) => integers.GetValueOrDefault(name) > 0;
    public int GetInteger(string name) => integers.GetValueOrDefault(name, -1);

    public void SetFlag(string name, bool up)
    {
        if (up && !GetFlag(name)) raises[name] = raises.GetValueOrDefault(name) + 1;
        integers[name] = up ? 1 : 0;
    }

    public void SetInteger(string name, int value)
    {
        if (value >= 0 && GetInteger(name) != value) raises[name] = raises.GetValueOrDefault(name) + 1;
        integers[name] = value;
    }

    /// <summary>The trigger's row plays until another trigger, or a flag above it.</summary>
    public void SetTrigger(string name)
    {
        trigger = name;
        raises[name] = raises.GetValueOrDefault(name) + 1;
    }

    public void ResetTrigger(string name)
    {
        if (trigger == name) trigger = "";
    }

    public bool HasParameter(string name) => (costume ?? table)?.rows.Any(r => r.parameter == name || r.integer == name) ?? false;

    /// <summary>Clears all flags and triggers, so that the last row plays.</summary>
    public void ResetParameters()
    {
        integers.Clear();
        trigger = "";
    }

    /// <summary>The row that holds begins anew in the next frame.</summary>
    public void Restart() => row = null;

    /// <summary>Overrides one of the look's clips; null restores the original.</summary>
    public void ReplaceClip(string name, ClipData? other)
    {
        clipOverrides[name] = other;
        if (row?.clip == name) row = null;
    }

    /// <summary>Seconds of one round at speed 1.</summary>
    public float SecondsOf(string name) => FindClip(name)?.frames.Sum(f => f.seconds) ?? 0;

    protected override void Created() => view = Get<IPicture>();

    protected override void Enabled()
    {
        running.Add(this);
        if (keepsEnd && hasMoved && FindRow() == row && raises.GetValueOrDefault(row!.parameter) == raisesAtStart) return;
        row = null;                                                 // what is back starts its row anew
        if (table != null && !(keepsEnd && ShowLast())) ShowFirst();
    }

    protected override void Disabled() => running.Remove(this);

    internal static void AdvanceAll()
    {
        thisFrame.Clear();
        thisFrame.AddRange(running);
        foreach (var animator in thisFrame)
            if (animator is { isRunning: true, isRemoved: false, table: not null })
                try { animator.Advance(Clock.DeltaOn(animator.clock) * animator.speed * animator.slowdown); }
                catch (Exception fault) { Log.Exception(fault); }
    }

    private void Advance(float seconds)
    {
        if (Choose() || clipData == null || hasEnded) return;             // a new row shows its first frame whole
        passed += seconds;
        while (passed >= clipData.frames[frame].seconds)
        {
            var ended = clipData.frames[frame];
            passed -= ended.seconds;
            if (!RaiseAll(ended.endEvents)) return;
            if (frame + 1 < clipData.frames.Count) frame++;
            else if (row!.next is { } next) { PlayNext(next); return; }
            else if (clipData.loop && ended.seconds > 0) frame = 0;
            else { hasEnded = true; return; }
            if (!BeginFrame()) return;
        }
    }

    /// <summary>Plays the first row whose condition holds. Returns true when it started a clip.</summary>
    private bool Choose()
    {
        var best = FindRow();
        if (best == row && (best == null || raises.GetValueOrDefault(best.parameter) == raisesAtStart)) return false;
        var cut = row != null && best != row && !hasEnded && clipData is { loop: false } && Holds(row) ? clipData : null;
        if (best is { kind: ParameterKind.Flag or ParameterKind.Integer } && trigger != "" && row?.kind == ParameterKind.Trigger) trigger = "";
        Begin(best);
        if (cut != null) foreach (var name in cut.frames[^1].endEvents) Raised(name);   // somebody still waits for the end
        if (clipData != null && row == best) BeginFrame();
        return true;
    }

    private void ShowFirst()
    {
        Begin(FindRow());
        if (clipData != null) Show();
        row = null;                                                 // its events come with the first frame that runs
    }

    /// <summary>
    /// Shows the end of a move whose flag went up while its object was out of the scene, as in a continued zone. Returns false where the clip has to play:
    /// one with events, since somebody may wait for them.
    /// </summary>
    private bool ShowLast()
    {
        if (FindRow() is not { kind: ParameterKind.Flag, next: null } left || FindClip(left.clip) is not { loop: false } clip) return false;
        if (clip.frames.Exists(static shown => shown.events.Count + shown.endEvents.Count > 0)) return false;
        Begin(left);
        frame = clip.frames.Count - 1;
        hasEnded = true;
        Show();
        return true;
    }

    private void Begin(AnimatorRow? next)
    {
        row = next;
        raisesAtStart = next == null ? 0 : raises.GetValueOrDefault(next.parameter);
        playing = next?.clip ?? "";
        clipData = next == null ? null : FindClip(playing);
        frame = 0;
        passed = 0;
        hasEnded = false;
        Entered(group);
    }

    private void PlayNext(string name)
    {
        playing = name;
        clipData = FindClip(name);
        frame = 0;
        passed = 0;
        hasEnded = false;
        if (clipData != null) BeginFrame();
    }

    private bool BeginFrame()
    {
        Show();
        var shown = clipData!.frames[frame];
        if (shown.sound != null) Sounded(shown.sound);
        return RaiseAll(shown.events);
    }

    private void Show()
    {
        if (view != null) view.sprite = clipData!.frames[frame].sprite;
        Showed(playing, frame);
    }

    /// <summary>False when a listener has changed what plays: the rest of the old clip's events are dropped.</summary>
    private bool RaiseAll(List<string> events)
    {
        var (before, count) = (row, raisesAtStart);
        foreach (var name in events)
        {
            Raised(name);
            if (!isRunning || row != before || FindRow() != before || raises.GetValueOrDefault(before!.parameter) != count) return false;
        }
        return true;
    }

    private AnimatorRow? FindRow()
    {
        if (table != null) foreach (var candidate in table.rows) if (Holds(candidate)) return candidate;
        return null;
    }

    private bool Holds(AnimatorRow candidate)
    {
        if (candidate.integer != null && GetInteger(candidate.integer) != candidate.equals) return false;
        return candidate.kind switch
        {
            ParameterKind.Always => true,
            ParameterKind.Flag => GetFlag(candidate.parameter),
            ParameterKind.Trigger => trigger == candidate.parameter,
            ParameterKind.Integer => GetInteger(candidate.parameter) == candidate.value,
        };
    }

    private ClipData? FindClip(string name) => clipOverrides[name] ?? (costume ?? table!).clips.GetValueOrDefault(name);

    [Reset]
    private static void Reset()
    {
        running.Clear();
        thisFrame.Clear();
    }
}
