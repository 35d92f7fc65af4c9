/// <summary>Stands in levels whose bosses have scenes that play by themselves: whenever the player can't act there, nothing harms the hero.</summary>
public sealed class BossCatSceneHelper : Component
{
    private static BossCatSceneHelper? _Inst;
    private UnitPlayer? player;

    /// <summary>None in other levels.</summary>
    public static BossCatSceneHelper? Inst => _Inst is { Exists: true } ? _Inst : null;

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
