/// <summary>Walks straight on through a door. Only the hero's own <see cref="UnitPlayer.ChangeRoom"/> leads here, and only the zone ends it.</summary>
public sealed class RoomChange(UnitPlayer player) : UnitState(player)
{
    private Direction4 savedFaceDirection;

    public override void Start()
    {
        savedFaceDirection = player.input.move == Direction4.None ? player.faceDirection : player.input.move;
        Update();
    }

    public override void Update()
    {
        player.moveHandler.SetVelocity(AngleHelper.Direction2Vector(savedFaceDirection));
        player.faceDirection = savedFaceDirection;
        Run(savedFaceDirection);
    }

    public override void Finish()
    {
        Run(Direction4.None);
        player.moveHandler.SetVelocity(Vector2.Zero);
    }

    private void Run(Direction4 side)
    {
        if (StateMachineIdentifier.IsIn(player.anim, PlayerAnimKey.MoveMachine)) return;
        player.anim.SetInteger(PlayerAnimKey.FaceDirection, PlayerAnimKey.GetFaceDirection(side));
        player.anim.SetTrigger(PlayerAnimKey.Run);
        player.FlipLeftOrRight(side);
    }
}
