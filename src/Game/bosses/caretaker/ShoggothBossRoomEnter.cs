using System.Collections;

/// <summary>The Caretaker comes up through the floor while the camera looks, and begins to sweep when the camera is back.</summary>
public sealed class ShoggothBossRoomEnter : BossEntrance
{
    private BossShoggoth? boss;

    public ShoggothBossRoomEnter() => timeToShowBoss = 3;

    protected override UnitEnemy? FindBoss(Room room) => boss = room.enemiesContainer.GetBelow<BossShoggoth>(inactive: true);

    protected override IEnumerator Reveal()
    {
        boss!.Spawn();
        yield return Wait.Seconds(timeToShowBoss);
    }

    protected override void Release() => boss!.Chase();
}
