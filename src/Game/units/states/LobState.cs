/// <summary>Lobs a thing of the zone's pool at a place where the hero has stood, so he escapes it by moving.</summary>
/// <param name="aimEvent">The event of the clip at which it takes aim; null to aim as the state starts.</param>
public abstract class LobState(UnitEnemy enemy, string flag, SceneObject[] hands, string? aimEvent = null)
    : FlagState(enemy, flag, "AttackTrigger", "OnAttackEnd")
{
    private const float DebugTime = .5f;                            // seconds

    private SceneObject throwPosition = null!;
    private Vector2 playerPos;

    public override IEnumerable<(string, string[])> Waits =>
        base.Waits.Select(wait => (wait.Flag, aimEvent == null ? wait.Events : [aimEvent, .. wait.Events]));

    public override void Start()
    {
        throwPosition = hands[enemy.FlipToAttackDirection() ? 0 : 1];
        if (aimEvent == null) playerPos = PlayerCenter;
        base.Start();
    }

    /// <summary>The animator keeps the speed of the throw until another state sets its own.</summary>
    public override void Finish()
    {
        base.Finish();
        enemy.anim.speed = Speed;
        enemy.agent?.Stop();
    }

    public override void SetAnimEvent(string eventName)
    {
        if (eventName == aimEvent) playerPos = PlayerCenter;
        base.SetAnimEvent(eventName);
    }

    /// <param name="dispersion">Degrees to each side.</param>
    /// <param name="speed">Units a second; 0 for the thing's own flight time.</param>
    /// <param name="height">Units that the arc rises; 0 for the thing's own.</param>
    protected void Throw(Template? thing, float dispersion, float speed = 0, float height = 0)
    {
        if (GetThrownItem(thing) is not { } thrown) return;
        Vector2 start = throwPosition.position, way = playerPos - start;
        float distance = way.Length();
        var direction = AngleHelper.DegreeToVector(AngleHelper.Vector2EulerZ(way) + RandomHelper.Float(-dispersion, dispersion));
        thrown.Throw(direction, distance, start, speed > 0 ? distance / speed : 0, height);
        if (enemy.drawDebug) DebugLines.Line(start, start + direction * distance, Color.Red, DebugTime);
    }

    private static IThrowable? GetThrownItem(Template? thing) => thing == null ? null : ZoneManager.Instance?.ZoneObjectPool.GetObject(thing).Get<IThrowable>();
}
