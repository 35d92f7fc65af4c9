/// <summary>
/// Plays one clip once: a flag is raised, one clip event triggers the action, another ends the clip; then the links are tested.
/// Attacks, casts, rages, roars and staggers are all of this kind.
/// </summary>
public abstract class FlagState(UnitEnemy enemy, string flag, string? trigger, string end) : EnemyState(enemy)
{
    public override IEnumerable<(string Flag, string[] Events)> Waits => [(flag, trigger == null ? [end] : [trigger, end])];

    /// <summary>The clip still plays.</summary>
    protected bool isAnimActive { get; private set; }

    /// <summary>The speed of the whole animator while the state lasts.</summary>
    protected virtual float Speed => 1;

    /// <summary>False leaves the animator at whatever speed it has.</summary>
    protected virtual bool SetsSpeed => true;

    /// <summary>True when the links should be tested before the clip is over.</summary>
    protected virtual bool GivesUp => false;

    /// <summary>When true, the links are tested at the clip's end, not in the next frame.</summary>
    protected virtual bool AsksAtOnce => false;

    /// <summary>The flag stays up after the end event, so the clip repeats and acts again for as long as no link passes.</summary>
    public virtual bool Repeats => false;

    public override void Start()
    {
        isAnimActive = true;
        if (SetsSpeed) enemy.anim.speed = Speed;
        Play(true);
    }

    public override void Update()
    {
        if (!isAnimActive || GivesUp) ChangeStateIfPossible();
    }

    public override void Finish()
    {
        isAnimActive = false;
        Play(false);
        if (SetsSpeed) enemy.anim.speed = 1;
    }

    public override void SetAnimEvent(string eventName)
    {
        if (eventName == trigger) Act();
        if (eventName == end && EndsNow()) End();
    }

    /// <summary>Raises or lowers the animator's parameter.</summary>
    protected virtual void Play(bool isOn) => enemy.anim.SetFlag(flag, isOn);

    /// <summary>Called on the frame on which the blow lands, the shot leaves or the spell goes off.</summary>
    protected virtual void Act() { }

    /// <summary>False lets the clip play on.</summary>
    protected virtual bool EndsNow() => true;

    private void End()
    {
        isAnimActive = false;
        if (!Repeats) Play(false);
        if (AsksAtOnce) Update();
    }
}
