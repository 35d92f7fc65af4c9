/// <summary>One exhibit on the floor. An animated one plays its clips in turn until one is chosen.</summary>
internal sealed class GalleryFigure(Exhibit exhibit) : Component
{
    private const float LeastSeconds = 1.2f;                        // each clip in its turn
    private const float RestSeconds = .5f;                          // before a clip that ends begins anew
    private const int None = -1;

    public readonly Exhibit exhibit = exhibit;
    public readonly Rectangle extent = exhibit.Extent;
    private readonly SpriteView view = new() { sortingLayer = "Player" };
    private readonly LineView frame = new() { sortingLayer = "Effects", isLit = false, color = Theme.Lit };
    private readonly LineView cross = new() { sortingLayer = "Effects", isLit = false, color = Theme.Harm };
    private Animator? animator;
    private string clip = "";                                       // empty while the look's own table plays
    private bool isInTurn;
    private int held = None;
    private float passed;

    /// <summary>Raised for each event and sound of its clips.</summary>
    public event Action<string> Noted = delegate { };

    public bool isMirrored { set => view.flipX = value; }

    /// <summary>Shows only its outline, filled with black. The tint puts out its halo.</summary>
    public bool isBlack
    {
        set
        {
            view.flash = value ? Color.Black : null;
            view.color = value ? Color.Black : Color.White;
        }
    }

    /// <summary>Shows the edges of the picture and its pivot.</summary>
    public bool isMeasured { set => frame.enabled = cross.enabled = value; }

    public bool isPaused
    {
        set
        {
            if (animator == null) return;
            animator.speed = value ? 0 : 1;
            if (!value && held != None) Begin(clip);
        }
    }

    public bool Contains(Vector2 place) => view.bounds.Contains(place);

    /// <summary>Loops one clip; without one, plays all in turn, beginning with the idle clip.</summary>
    public void Play(string? name)
    {
        if (exhibit.Look is not { } look || name != null && !look.clips.ContainsKey(name)) return;
        isInTurn = name == null;
        Begin(name ?? look.rows[^1].clip);
    }

    /// <summary>Lets the look's animator table play, with the parameters that this row requires.</summary>
    public void Play(AnimatorRow row)
    {
        if (animator?.HasParameter(row.parameter) != true) return;
        clip = "";
        held = None;
        animator.ResetParameters();
        animator.look = exhibit.Look;
        if (row.integer != null) animator.SetInteger(row.integer, row.equals);
        if (row.kind == ParameterKind.Flag) animator.SetFlag(row.parameter, true);
        else if (row.kind == ParameterKind.Trigger) animator.SetTrigger(row.parameter);
        else if (row.kind == ParameterKind.Integer) animator.SetInteger(row.parameter, row.value);
    }

    /// <summary>Holds the next frame, or an earlier one, of the clip that plays.</summary>
    public void Step(int by)
    {
        if (animator == null) return;
        var (name, frames, at) = Seen();
        int next = (at + by + frames.Count) % frames.Count;
        Begin(name, new() { frames = [frames[next]] });
        held = next;
        animator.speed = 1;
    }

    public override string ToString()
    {
        var text = exhibit.Name + (exhibit.Alias == "" ? "" : $" ({exhibit.Alias})");
        if (animator != null)
        {
            var (name, frames, at) = Seen();
            text += $"\n{name}, frame {at + 1} of {frames.Count}, {frames.Sum(f => f.seconds):0.00} s";
        }
        return view.data is { } data ? $"{text}\n{data.width}x{data.height}, pivot {data.pivotX}, {data.pivotY}" : text;
    }

    protected override void Created()
    {
        Object.Add(view);
        Object.Add(frame);
        Object.Add(cross);
        cross.points.AddRange([new(-.1f, 0), new(.1f, 0), new(0, 0), new(0, .1f), new(0, -.1f)]);
        if (exhibit.Look == null)
        {
            view.sprite = exhibit.Name;
            return;
        }
        animator = Object.Add<Animator>();
        animator.Raised += name => Noted(name);
        animator.Sounded += name => Noted($"sound {name}");
        Play((string?)null);
    }

    protected override void Frame()
    {
        if (animator == null || clip == "" || held != None) return;
        passed += Clock.delta * animator.speed;
        var shown = exhibit.Look!.clips[clip];
        float round = shown.frames.Sum(f => f.seconds);
        if (isInTurn ? passed < MathF.Max(LeastSeconds, round) : shown.loop || passed < round + RestSeconds) return;
        var names = exhibit.Look.clips.Keys.ToList();
        Begin(isInTurn ? names[(names.IndexOf(clip) + 1) % names.Count] : clip);
    }

    protected override void LateFrame()
    {
        if (!frame.enabled) return;
        var area = view.bounds;
        var (low, high) = (area.min - Object.position, area.max - Object.position);
        if (view.flipX) (low.X, high.X) = (-high.X, -low.X);
        frame.points.Clear();
        frame.points.AddRange([low, new(high.X, low.Y), high, new(low.X, high.Y), low]);
    }

    /// <summary>The clip that plays or is held, and the number of the frame that is seen.</summary>
    private (string Clip, List<FrameData> Frames, int At) Seen()
    {
        var name = clip != "" ? clip : animator!.clip;
        var frames = exhibit.Look!.clips[name].frames;
        return (name, frames, held != None ? held : frames.FindIndex(f => f.sprite == view.sprite));
    }

    /// <summary>Plays one clip outside the look's own table.</summary>
    private void Begin(string name, ClipData? instead = null)
    {
        clip = name;
        held = None;
        passed = 0;
        animator!.look = new() { rows = [new() { clip = name }], clips = { [name] = instead ?? exhibit.Look!.clips[name] } };
    }
}
