/// <summary>Drags a unit to a point and holds it there until it is switched off.</summary>
public sealed class PullObject : NewSpell
{
    // set by the caster
    public Unit? target;
    public Vector2 pullPoint;

    /// <summary>Units a second.</summary>
    public float speed = 3;

    /// <summary>The overlay on the unit, as it begins and as it loops: clips of "Effects".</summary>
    public string initalAnim = "Mental", loopAnim = "Mental";

    private EffectAnim? animInstance;
    private Vector2 startPos, endPos;
    private float time, totalTime;
    private int use;
    private bool started;

    public bool hasArrived => started && time >= 1;

    public override void Execute()
    {
        if (target == null) return;
        enabled = true;
        animInstance = EffectSpawner.Instance?.SpawnEffect(target, initalAnim, loopAnim);
        use = animInstance?.use ?? 0;
        startPos = target.Object.position;
        endPos = pullPoint;
        time = 0;
        started = true;
        totalTime = Vector2.Distance(startPos, endPos) / speed;
    }

    public override void Disable()
    {
        started = false;
        enabled = false;
        animInstance?.RemoveAnim(use);
        animInstance = null;
    }

    protected override void Frame()
    {
        if (!started || target is not { exists: true }) return;
        time = totalTime > 0 ? MathF.Min(1, time + Clock.delta / totalTime) : 1;
        target.Object.position = Vector2.Lerp(startPos, endPos, time);
    }
}
