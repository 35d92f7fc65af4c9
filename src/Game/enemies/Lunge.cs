/// <summary>Carries an enemy a step towards the hero whenever one of its clips strikes or shoots.</summary>
public sealed class Lunge : Component
{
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
        var way = Vector2.Normalize(hero.Center - enemy.Center) * step;
        if (enemy.agent?.map?.IsFree(enemy.Feet + way) == true) enemy.body!.velocity = way * enemy.body.drag;
    }
}
