using System.Collections;

/// <summary>The camera finds the glass lung, which turns to the hero and rattles its hoses.</summary>
public sealed class TransferEntrance : BossEntrance
{
    private ZombieBoss? form;

    protected override UnitEnemy? FindBoss(Room room) => form = room.enemiesContainer.GetBelow<ZombieBoss>(inactive: true);

    protected override IEnumerator Reveal()
    {
        if (form is ZombieBossOctopus { exists: true } lung) lung.Rage();
        yield return Wait.Seconds(timeToShowBoss);
    }
}
