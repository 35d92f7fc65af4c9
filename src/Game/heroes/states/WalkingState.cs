/// <summary>Lets a hero's attacks influence his walking states.</summary>
public interface IBackwardsMove
{
    /// <summary>He walks one way and keeps looking where he shot.</summary>
    bool isBackwardsMove { get; set; }
}

/// <summary>The base of the forward and backward walking states.</summary>
/// <param name="run">The trigger of the clip, and the group that tells that it plays.</param>
public abstract class WalkingState(UnitPlayer player, string run, string runGroup) : PlayerState(player)
{
    private const float MinVelocity = .005f;                        // units a sixtieth of a second; less means that he is blocked
    private const string eventStepWalk = "OnStepWalk";

    private Direction4 currentViewDirection, currentSide;

    protected override bool IsWanted => Input.move != Direction4.None;

    public override void Start() => Update();

    public override void Finish() => player.moveHandler.SetVelocity(Vector2.Zero);

    public override void SetAnimEvent(string eventName)
    {
        if (eventName == eventStepWalk) player.unitSfx.PlaySound(Sounds.SoundClipType.Steps);
    }

    /// <summary>Starts reloading an empty gun while walking.</summary>
    protected void ReloadEmptyWeapon()
    {
        if (player.rangedWeapon is { parameters.currentAmmoCount: <= 0 } weapon) weapon.StartReload();
    }

    /// <summary>Moves the hero by the input and plays the walk for a facing.</summary>
    protected void Walk(Direction4 side)
    {
        player.moveHandler.SetVelocity(Input.moveDirection);
        bool isStanding = player.moveHandler.velocity < MinVelocity;
        bool isNew = Input.move != currentViewDirection || side != currentSide
            || player.anim.GetInteger(PlayerAnimKey.FaceDirection) != PlayerAnimKey.GetFaceDirection(side);
        currentViewDirection = Input.move;
        currentSide = side;
        player.FlipLeftOrRight(side);
        if (isNew || !StateMachineIdentifier.IsIn(player.anim, isStanding ? PlayerAnimKey.IdleMachine : runGroup))
            Play(isStanding ? PlayerAnimKey.Idle : run, side);
    }
}

/// <summary>Walks and looks ahead.</summary>
public sealed class MovePlayer(UnitPlayer player, IBackwardsMove backwardsMove) : WalkingState(player, PlayerAnimKey.Run, PlayerAnimKey.MoveMachine)
{
    protected override bool CanEnter => !backwardsMove.isBackwardsMove;

    public override void Update()
    {
        ReloadEmptyWeapon();
        if (ChangeStateIfPossible() || Input.move == Direction4.None) return;
        player.faceDirection = Input.move;
        Walk(player.faceDirection);
    }
}

/// <summary>Walks and keeps looking where he has shot, for a while.</summary>
public sealed class BackwardMovePlayer(UnitPlayer player, IBackwardsMove backwordMove)
    : WalkingState(player, PlayerAnimKey.BackwordRun, PlayerAnimKey.BackwardsMoveMachine)
{
    private float timeResetState;

    protected override bool CanEnter => backwordMove.isBackwardsMove;

    public override void Start()
    {
        timeResetState = Clock.now + Config.facesShotDirectionFor;
        base.Start();
    }

    public override void Update()
    {
        ReloadEmptyWeapon();
        if (Input.attack != Direction4.None) player.faceDirection = Input.attack;
        if (Clock.now > timeResetState || Input.move == player.faceDirection || Input.move == Direction4.None) backwordMove.isBackwardsMove = false;
        if (!ChangeStateIfPossible()) Walk(player.faceDirection);
    }

    public override void Finish()
    {
        backwordMove.isBackwardsMove = false;
        base.Finish();
    }
}
