/// <summary>She never attacks and nothing hurts her. She sleeps until her fight wakes her, and then knits, laughs, cries and dies when it asks.</summary>
public sealed class ShubNiggurath : UnitEnemy
{
    public const string Figure = "ShubNiggurath";

    private const int AwakeningOrder = GodStage.FigureOrder - 50;   // behind the body, which takes over from it
    private const float Sinks = 3.7f;                               // units
    private static readonly Vector2 Edge = new(0, .5f);             // from the middle of a tile of the top row to the floor's edge

    /// <summary>Seconds of one round of the body's clips.</summary>
    public float animCycleTime = 1;
    public int laughTimes = 1;
    public SceneObject awakeClipObj = null!, dieClipObj = null!, bodyClipObj = null!, treeClipObj = null!, backClipObj = null!;
    public UnitState sleep = null!, awake = null!, idle = null!, special = null!, laugh = null!, cry = null!;

    public event Action? OnFullyAwaken, OnFullyDied;

    [Template("Enemies/ShubNiggurath")]
    private static SceneObject Build()
    {
        var root = new SceneObject(Figure) { layer = Layers.Enemy };
        var god = root.Add<ShubNiggurath>();
        god.Is(EnemyType.Special, EnemyRace.Beast, health: 999, speed: 0, sight: 20, hit: 0, special: 15, EnemyRole.BigBoss);
        god.dieEvents = [];
        god.sfx = root.Add(new UnitSFX { randomizePitch = false, deathSounds = "Shub/Dies" });
        god.awakeClipObj = Hang(GodFigure.Plan(Figure, Sinks, order: AwakeningOrder));
        god.dieClipObj = Hang(GodFigure.Plan(Figure, Sinks));
        god.backClipObj = Hang(GodFigure.Plan(Figure, Sinks, shows: IsBack));
        god.treeClipObj = Hang(GodFigure.Plan(Figure, Sinks, shows: IsCradle));
        god.bodyClipObj = Hang(GodFigure.Plan(Figure, Sinks, shows: piece => !IsBack(piece) && !IsCradle(piece)));
        god.anim = god.bodyClipObj.Get<Animator>()!;
        god.spriteRenderer = god.bodyClipObj.Get<GodFigure>()!.Piece("Body");
        god.awakeClipObj.Get<Animator>()!.Raised += god.OnClipEvent;
        god.dieClipObj.Get<Animator>()!.Raised += god.OnClipEvent;
        return root;

        static bool IsBack(string piece) => piece == "Tree";
        static bool IsCradle(string piece) => piece.StartsWith("Cradle", StringComparison.Ordinal);

        SceneObject Hang(GodFigure figure)
        {
            figure.Object.SetParent(root);
            figure.Object.localPosition = Edge;
            return figure.Object;
        }
    }

    protected override void InitStates()
    {
        sleep = new ShubNiggurathSleep(this);
        awake = new ShubNiggurathAwake(this);
        idle = new ShubNiggurathIdle(this);
        special = new ShubNiggurathSpecial(this);
        laugh = new ShubNiggurathLaugh(this);
        cry = new ShubNiggurathCry(this);
        death = new ShubNiggurathDie(this);
        endGame = new ShubNiggurathIdle(this);

        Link(idle, special);
        foreach (var state in new[] { awake, special, laugh, cry, endGame }) Link(state, idle);
        currentState = sleep;
    }

    public void Awaken()
    {
        if (currentState == sleep) ChangeState(awake);
    }

    public void Laugh(int times)
    {
        if (currentState == laugh || isDead) return;
        laughTimes = times;
        ChangeState(laugh);
    }

    public void Cry()
    {
        if (currentState != cry && !isDead) ChangeState(cry);
    }

    public void ShowBody()
    {
        SetBodyActive(true);
        awakeClipObj.SetActive(false);
        dieClipObj.SetActive(false);
    }

    public void HideBody() => SetBodyActive(false);

    public void InvokeOnFullyAppearActions() => OnFullyAwaken?.Invoke();

    public void InvokeOnFullyDiedActions() => OnFullyDied?.Invoke();

    public void SetLastDieAnimFrame()
    {
        dieClipObj.Get<GodFigure>()!.FreezeAtEndOf("Die");
        diedCompletely = lastAnimationFramePlayed = true;
    }

    public override void SetDamage(Damage damage, Vector2 hitPoint) { }

    public override void SetEffect(ISpecialEffect? effect, Vector2 hitPoint) { }

    protected override void Enabled()
    {
        effectManager.Connect();
        if (currentState == idle) idle.Start();                     // entered while she was switched off, it has raised no flag
        if (isDead && !lastAnimationFramePlayed) SetLastDieAnimFrame();
    }

    protected override void Disabled()
    {
        if (!isDead && currentState != sleep) ChangeState(idle);
        effectManager.Disconnect();
    }

    private void SetBodyActive(bool isActive)
    {
        bodyClipObj.SetActive(isActive);
        treeClipObj.SetActive(isActive);
        backClipObj.SetActive(isActive);
    }

    private void OnClipEvent(string name)
    {
        if (name == nameof(InvokeOnFullyAppearActions)) InvokeOnFullyAppearActions();
        if (name == nameof(InvokeOnFullyDiedActions)) InvokeOnFullyDiedActions();
    }
}
