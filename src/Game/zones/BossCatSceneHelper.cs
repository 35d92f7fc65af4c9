/// <summary>Makes the hero immune whenever input is off, in zones whose bosses have cut-scenes.</summary>
public sealed class BossCatSceneHelper : Component
{
    private static BossCatSceneHelper? _Inst;
    private UnitPlayer? player;

    /// <summary>Null in zones without this component.</summary>
    public static BossCatSceneHelper? Inst => _Inst is { exists: true } ? _Inst : null;

    protected override void Enabled()
    {
        _Inst = this;
        if (GamePlayStateManager.Inst is { isInitialize: true }) Init();
        else GamePlayStateManager.OnGamePlayIsInitialize += Init;
    }

    protected override void Frame() => player?.SetImunForDamge(GamePlayStateManager.Inst?.getInputState == InputCharacterState.Disable);

    protected override void Disabled()
    {
        GamePlayStateManager.OnGamePlayIsInitialize -= Init;
        player?.SetImunForDamge(false);
    }

    private void Init() => player = PlayerManager.instancePlayer;

    [Reset]
    private static void Reset() => _Inst = null;
}
