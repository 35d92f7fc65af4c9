public enum InputCharacterState { Enable = 0, Disable = 1 }

/// <summary>The state of play in the loaded zone.</summary>
public sealed class GamePlayStateManager : Component
{
    public static GamePlayStateManager? Inst { get; private set; }

    /// <summary>Raised when play begins: what waits for the built zone begins now.</summary>
    public static event Action OnGamePlayIsInitialize = delegate { };

    public bool isInitialize { get; private set; }

    /// <summary>Play begins: the zone is built.</summary>
    public void Initialize()
    {
        EnableInput();
        isInitialize = true;
        OnGamePlayIsInitialize();
    }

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
    private static void Reset() => (Inst, OnGamePlayIsInitialize) = (null, delegate { });
}
