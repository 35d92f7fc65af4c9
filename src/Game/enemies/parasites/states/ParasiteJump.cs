/// <summary>Leaps to a free slot, wherever the hero moves it. His roll, blow or death breaks the leap off.</summary>
public sealed class ParasiteJump(Parasite leaper) : ParasiteFlight(leaper, "Jump", "OnJumpEnd")
{
    private UnitPlayer? hero;

    public override bool isCanTransition => enemy.IsPlayerSeen() && parasite.CanLeap;

    public override void Start()
    {
        parasite.DetachFromPlayer();
        parasite.slot = parasite.GetSlotOnPlayer();
        if (parasite.slot == null)
        {
            parasite.SetChaseState();
            return;
        }
        parasite.slot.isOccupied = true;
        parasite.SetAirborne(true);
        base.Start();
        hero = Player!;
        hero.OnDie += BreakOff;
        hero.OnRollBegin += BreakOff;
        hero.OnShakeOff += BreakOff;
        PlayAttackSound();
    }

    public override void Update() => parasite.Lift(FlyTo(parasite.slot!.Object.position));

    public override void Finish()
    {
        base.Finish();
        hero?.OnDie -= BreakOff;
        hero?.OnRollBegin -= BreakOff;
        hero?.OnShakeOff -= BreakOff;
        if (parasite.clingsToPlayer || parasite.slot == null) return;
        parasite.Land();
        if (enemy.agent!.map?.IsFree(enemy.Feet) == false) enemy.Object.position = startPos;      // the arc may lead over a wall or a pit
    }

    protected override void Arrive()
    {
        parasite.ClingToPlayer();
        ChangeStateIfPossible();
    }

    /// <summary>An earlier listener of the same event may have ended the leap already.</summary>
    private void BreakOff()
    {
        if (parasite.isJumping) ChangeStateIfPossible();
    }
}
