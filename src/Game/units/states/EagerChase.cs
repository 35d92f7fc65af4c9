/// <summary>Asks its links on the run whenever an attack is possible, and now and then by chance. After a halt that leads nowhere it sets off again.</summary>
public abstract class EagerChase(UnitEnemy enemy, RangedFloat chaseTime, int interruptChance) : InterruptedChase(enemy, chaseTime, interruptChance)
{
    protected abstract bool IsPlayerInGrenadeRange { get; }
    protected abstract bool CanCast { get; }

    /// <summary>After a halt it makes for the hero again.</summary>
    protected virtual bool GoesOn => enemy.currentState == this;

    private bool HasChance => enemy.IsPlayerInShootArea() || IsPlayerInGrenadeRange && enemy.CanHitPlayer() || CanCast || interruption.CheckInterrupt();

    public override void Update()
    {
        if (!Run()) return;
        bool halts = IsThere || !enemy.IsPlayerSeen();
        if (halts) pursuit.Stop();
        if (halts || HasChance) ChangeStateIfPossible();
        if (halts && GoesOn) SetDestinationToPlayer();
    }
}
