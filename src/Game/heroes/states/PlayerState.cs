/// <summary>
/// A state of a hero. It is entered when the input requests it and the hero is able to. The test may be repeated:
/// it refuses a request that can't be met only once per frame.
/// </summary>
public abstract class PlayerState(UnitPlayer player) : UnitState(player)
{
    protected readonly UnitPlayer player = player;
    private int refusedFrame = -1;

    /// <summary>True when the player's input requests this state.</summary>
    protected abstract bool IsWanted { get; }

    /// <summary>True when the other conditions for entering hold.</summary>
    protected virtual bool CanEnter => true;

    /// <summary>Reacts to a request that can't be met, such as with a message, a click or a reload.</summary>
    protected virtual void Refuse() { }

    public sealed override bool isCanTransition
    {
        get
        {
            if (!IsWanted) return false;
            if (CanEnter) return true;
            if (refusedFrame == Clock.frameCount) return false;
            refusedFrame = Clock.frameCount;
            Refuse();
            return false;
        }
    }

    protected UnitStateInput Input => player.input;

    /// <summary>Plays a clip for a facing.</summary>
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

    /// <summary>Returns the aim as a unit vector; without aim input it is the hero's facing.</summary>
    /// <param name="mousePixels">The least distance of the mouse from the hero that counts as a direction.</param>
    protected Vector2 Aim(float mousePixels = 50)
    {
        float least = GlobalInputManager.currentInputDeviceType == InputDeviceType.Keyboard && !Input.isPointerIdle ? mousePixels : 0;
        return Input.spellVector.Length() > least ? Vector2.Normalize(Input.spellVector) : AngleHelper.Direction2Vector(player.faceDirection);
    }
}
