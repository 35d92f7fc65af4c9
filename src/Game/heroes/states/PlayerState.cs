/// <summary>
/// A state of a hero. It is entered when the player wishes it and the hero can. Asking changes nothing, so states may ask as often as they like;
/// a wish that can't be met is answered once a frame.
/// </summary>
public abstract class PlayerState(UnitPlayer player) : UnitState(player)
{
    protected readonly UnitPlayer player = player;
    private int refusedFrame = -1;

    /// <summary>What the player's input must say.</summary>
    protected abstract bool IsWanted { get; }

    /// <summary>What else must hold.</summary>
    protected virtual bool CanEnter => true;

    /// <summary>A message, a click, a reload.</summary>
    protected virtual void Refuse() { }

    public sealed override bool isCanTransition
    {
        get
        {
            if (!IsWanted) return false;
            if (CanEnter) return true;
            if (refusedFrame == Clock.FrameCount) return false;
            refusedFrame = Clock.FrameCount;
            Refuse();
            return false;
        }
    }

    protected UnitStateInput Input => player.input;

    /// <summary>Shows the hero doing something towards a side.</summary>
    protected void Play(string trigger, Direction4 side, float speed = 1)
    {
        player.anim.speed = speed;
        player.anim.SetInteger(PlayerAnimKey.FaceDirection, PlayerAnimKey.GetFaceDirection(side));
        player.anim.SetTrigger(trigger);
        player.FlipLeftOrRight(side);
    }

    protected void StopPlaying(string trigger)
    {
        player.anim.speed = 1;
        player.anim.ResetTrigger(trigger);
    }

    /// <summary>Where the player aims, of length 1; along the hero's facing when he doesn't.</summary>
    /// <param name="mousePixels">So far from the hero the mouse must be to mean a direction.</param>
    protected Vector2 Aim(float mousePixels = 50)
    {
        float least = GlobalInputManager.currentInputDeviceType == InputDeviceType.Keyboard ? mousePixels : 0;
        return Input.attackVector.Length() > least ? Vector2.Normalize(Input.attackVector) : AngleHelper.Direction2Vector(player.faceDirection);
    }
}
