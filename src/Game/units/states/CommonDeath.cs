/// <summary>Falls, and stays where it fell.</summary>
public class CommonDeath(UnitEnemy enemy) : EnemyState(enemy)
{
    public override IEnumerable<(string, string[])> Waits => [("Die", ["OnDieEnd"])];

    public override void Start()
    {
        enemy.damageReciever.enabled = false;
        enemy.agent?.Stop();
        enemy.anim.speed = 1;
        Fall();
        enemy.StartRoutine(Watch());
        enemy.sfx?.PlaySound(Sounds.SoundClipType.Die);
    }

    public override void SetAnimEvent(string eventName)
    {
        if (eventName == "OnFirstDieFrame") enemy.FlipToAttackDirection();
        if (eventName != "OnDieEnd") return;
        enemy.lastAnimationFramePlayed = true;
        OnDeathEnd();
    }

    public override void OnDeathEnd()
    {
        enemy.anim.enabled = false;
        if (enemy.obstacleCollider != null) enemy.obstacleCollider.enabled = false;
        if (enemy.agent != null) enemy.agent.enabled = false;
        enemy.Object.position = PixelHelper.SnapToPixel(enemy.Object.position);
        LayDown();
        enemy.diedCompletely = true;
    }

    /// <summary>Makes the body a part of the floor.</summary>
    protected virtual void LayDown()
    {
        enemy.spriteReflection?.Disable();
        enemy.SetDeadBodyLayer();
    }

    protected virtual void Fall() => enemy.anim.SetTrigger("Die");

    /// <summary>Ends the death after a timeout, in case the clip never raises its end event.</summary>
    protected System.Collections.IEnumerator Watch()
    {
        yield return Wait.Seconds(UnitEnemy.MaxDeathTime);
        if (enemy.diedCompletely) yield break;
        Log.Warning("Death animation didn't complete on " + enemy.Object.name);
        OnDeathEnd();
    }
}

/// <summary>Falls in one of several ways. A link to it is always taken.</summary>
public sealed class CommonDeathMultiAnim(UnitEnemy enemy, int animationsNumber) : CommonDeath(enemy)
{
    public override bool isCanTransition => true;

    protected override void Fall() => enemy.anim.SetInteger("Die", RandomHelper.Index(Math.Max(1, animationsNumber)));

    public override void OnDeathEnd()
    {
        enemy.anim.SetInteger("Die", -1);
        base.OnDeathEnd();
    }
}
