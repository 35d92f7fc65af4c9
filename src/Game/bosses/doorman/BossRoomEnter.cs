using System.Collections;

/// <summary>The Doorman's entrance: the room's <see cref="BossRoomTeleport"/> plays, and in the middle of its clip he comes out.</summary>
public sealed class BossRoomEnter : BossEntrance
{
    private const float ComesOut = .3f;                             // seconds

    private BossRoomTeleport? brt;
    private StarSpawnBoss? boss;
    private bool isMiddleReached;

    public void OnTeleportAnimationMiddle() => isMiddleReached = true;

    protected override UnitEnemy? FindBoss(Room room)
    {
        brt = room.objectsContainer.GetBelow<BossRoomTeleport>(inactive: true);
        boss = room.enemiesContainer.GetBelow<StarSpawnBoss>(inactive: true);
        return brt == null ? null : boss;
    }

    protected override IEnumerator Reveal()
    {
        isMiddleReached = false;
        brt!.OnAnimationMiddle += OnTeleportAnimationMiddle;
        brt.StartAnimation();
        yield return Wait.Until(() => isMiddleReached);
        yield return ShowBoss();
    }

    protected override void Disabled()
    {
        base.Disabled();
        brt?.OnAnimationMiddle -= OnTeleportAnimationMiddle;
    }

    private IEnumerator ShowBoss()
    {
        boss!.SetStartIdleState();
        Tween.Run(this, ComesOut, share => boss.spriteRenderer.color = new(Color.White, share));
        yield return Wait.Seconds(timeToShowBoss);
        boss.SetIdleState();
    }
}
