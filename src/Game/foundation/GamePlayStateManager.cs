public enum InputCharacterState { Enable = 0, Disable = 1 }

/// <summary>The state of play in the loaded zone.</summary>
public sealed class GamePlayStateManager : Component
{
    public static GamePlayStateManager? Inst { get; private set; }

    public InputCharacterState getInputState { get; private set; } = InputCharacterState.Disable;

    public void DisableInput() => getInputState = InputCharacterState.Disable;

    public void EnableInput() => getInputState = InputCharacterState.Enable;

    protected override void Created() => Inst = this;

    protected override void Disabled() => Inst = null;

    [Reset]
    private static void Reset() => Inst = null;
}
