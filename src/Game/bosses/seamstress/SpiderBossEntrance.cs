using System.Collections;

/// <summary>The Seamstress is at her work when the hero comes in. She looks up and snaps her shears before she leaves it.</summary>
public sealed class SpiderBossEntrance : BossEntrance
{
    private const float WorkSeconds = .8f;

    private SpiderBoss? boss;
    private UnitState? firstState;

    protected override UnitEnemy? FindBoss(Room room)
    {
        boss = room.enemiesContainer.GetBelow<SpiderBoss>(inactive: true);
        if (boss is not { isDead: false, isRunning: true }) return boss;
        firstState = boss.currentState;
        boss.ChangeState(new CommonEmptyState(boss));
        boss.anim.SetFlag("Sew", true);
        return boss;
    }

    protected override IEnumerator Reveal()
    {
        yield return Wait.Seconds(WorkSeconds);
        boss!.anim.SetFlag("Sew", false);
        if (boss.isDead) yield break;
        boss.FlipToAttackDirection();
        boss.anim.SetFlag("Roar", true);
        boss.sfx?.PlaySound(boss.roarSounds);
        yield return Wait.Seconds(timeToShowBoss);
        boss.anim.SetFlag("Roar", false);
        if (!boss.isDead) boss.ChangeState(firstState!);
    }

    protected override void Disabled()
    {
        base.Disabled();
        boss?.anim.SetFlag("Sew", false);
        boss?.anim.SetFlag("Roar", false);
    }
}
