/// <summary>The hero stands and now and then looks about.</summary>
public sealed class IdlePlayer(UnitPlayer player) : PlayerState(player)
{
    private int idleCycleCounter;

    protected override bool IsWanted => Input.move == Direction4.None;

    public override void Start()
    {
        idleCycleCounter = 0;
        Play(PlayerAnimKey.Idle, player.faceDirection);
    }

    public override void Update() => ChangeStateIfPossible();

    public override void Finish() => player.anim.ResetTrigger(PlayerAnimKey.Idle);

    public override void SetAnimEvent(string eventName)
    {
        if (eventName != "IdleEnd" || ++idleCycleCounter <= Config.playerTurnCycleCount) return;
        idleCycleCounter = 0;
        player.anim.SetTrigger(PlayerAnimKey.IdleSpecial);
    }
}
