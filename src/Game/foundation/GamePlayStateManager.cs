public enum InputCharacterState { Enable = 0, Disable = 1 }

/// <summary>The state of play in the loaded zone.</summary>
public sealed class GamePlayStateManager : Component
{
    public static GamePlayStateManager? Inst { get; private set; }

    /// <summary>The hero can't act while anyone holds this.</summary>
    public readonly Holds inputOff = new();

    public InputCharacterState getInputState => inputOff.IsHeld ? InputCharacterState.Disable : InputCharacterState.Enable;

    public void DisableInput() => inputOff.Hold(this);

    public void EnableInput() => inputOff.Release(this);

    protected override void Created()
    {
        Inst = this;
        DisableInput();
    }

    protected override void Disabled() => Inst = null;

    [Reset]
    private static void Reset() => Inst = null;
}
