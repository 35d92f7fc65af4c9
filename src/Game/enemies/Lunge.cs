/// <summary>Carries an enemy a step towards the hero whenever one of its clips strikes or shoots.</summary>
public sealed class Lunge : Component
{
    /// <summary>Degrees off the straight way, in the order tried: low furniture must not hold it in one place.</summary>
    [SurvivesReset] private static readonly float[] turns = [0, 45, -45, 90, -90];

    private UnitEnemy enemy = null!;

    public required string clip;

    /// <summary>Units.</summary>
    public required float step;

    protected override void Created() => enemy = Get<UnitEnemy>()!;

    protected override void Enabled() => Object.GetBelow<Animator>()!.Raised += Advance;

    protected override void Disabled() => Object.GetBelow<Animator>()?.Raised -= Advance;

    /// <summary>The body's drag stops it after the step. It steps only onto free floor.</summary>
    private void Advance(string eventName)
    {
        if (eventName != "AttackTrigger" || enemy.anim.clip != clip || PlayerManager.instancePlayer is not { } hero) return;
        if (enemy.GetDistanceToPlayer() <= step) return;
        float angle = AngleHelper.Vector2EulerZ(hero.Center - enemy.Center);
        foreach (float turn in turns)
        {
            var way = AngleHelper.DegreeToVector(angle + turn) * step;
            if (enemy.agent?.map is not { } map || !map.IsFree(enemy.Feet + way / 2) || !map.IsFree(enemy.Feet + way)) continue;
            enemy.body!.velocity = way * enemy.body.drag;
            return;
        }
    }
}
