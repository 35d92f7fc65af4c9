/// <summary>An arc between the floor and the hero. The clip lasts one second at speed 1, and its end is the arrival.</summary>
public abstract class ParasiteFlight(Parasite parasite, string flag, string end) : EnemyState(parasite)
{
    protected readonly Parasite parasite = parasite;
    protected Vector2 startPos;
    private float time;

    public override IEnumerable<(string, string[])> Waits => [(flag, [end])];

    public override void Start()
    {
        startPos = enemy.Center;
        time = 0;
        enemy.anim.speed = 1 / parasite.jumpDuration;
        enemy.anim.SetFlag(flag, true);
    }

    public override void Finish()
    {
        enemy.anim.SetFlag(flag, false);
        enemy.anim.speed = 1;
    }

    public override void SetAnimEvent(string eventName)
    {
        if (eventName == end) Arrive();
    }

    protected abstract void Arrive();

    /// <summary>Moves it one frame on, and returns the share of the arc that lies behind it.</summary>
    protected float FlyTo(Vector2 goal)
    {
        time += Clock.delta;
        float flown = Math.Clamp(time / parasite.jumpDuration, 0, 1);
        enemy.Object.position = AnimHelper.ParabolicLerp(startPos, goal, parasite.jumpParabolaHeight, flown);
        return flown;
    }
}
