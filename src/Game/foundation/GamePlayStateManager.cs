using System.Collections;

public enum InputCharacterState { Enable = 0, Disable = 1 }

/// <summary>The state of play in the loaded zone: whether the hero lives, and whether the player can act.</summary>
public sealed partial class GamePlayStateManager : Component
{
    /// <summary>Whether the hero lives.</summary>
    public enum PlayerState { Life = 0, Die = 1 }

    public static GamePlayStateManager? Inst { get; private set; }

    /// <summary>Raised at the end of <see cref="Initialize"/>, when the zone is built.</summary>
    public static event Action OnGamePlayIsInitialize = delegate { };

    /// <summary>
    /// The hero can't act while anyone holds this. A scene holds it itself or through its <see cref="Cutscene"/>. <see cref="DisableInput"/>
    /// is the one hold that all windows share, and the HUD ends it.
    /// </summary>
    public readonly Holds inputOff = new();

    public VibrationSetting vibrationDieSetting = new(intensity: .8f, lifeTimeSc: .6f);

    /// <summary>Replaces the death screen in fights that end in another way.</summary>
    public Action? specialDie;

    private UnitPlayer? player;
    private ZoneManager? zone;
    private Routine? dying;

    public InputCharacterState getInputState => inputOff.isHeld ? InputCharacterState.Disable : InputCharacterState.Enable;

    /// <summary>A window has the input, or had it a moment ago.</summary>
    public bool isWindowOpen => inputOff.IsHeldBy(this);

    public PlayerState getPlayerState { get; private set; }

    public bool isInitialize { get; private set; }

    /// <summary>The hero is on his way out of the zone, or has won: see <see cref="SpareHero"/>.</summary>
    public bool isHeroSpared { get; private set; }

    /// <summary>Play begins: the zone is built and the loading screen gone.</summary>
    public void Initialize()
    {
        SetPause(false);
        GameplayUIManager.Inst?.ShowUIElement(GameplayUIManager.Battle);
        EnableInput();
        Forget();
        player = PlayerManager.instancePlayer;
        if (player != null)
        {
            player.OnDie += PlayerDie;
            player.OnResurrect += PlayerResurrect;
        }
        zone = ZoneManager.Instance;
        if (zone != null)
        {
            zone.RoomChangeStarted += HoldForRoomChange;
            zone.RoomChangeEnd += EndRoomChange;
        }
        getPlayerState = PlayerState.Life;
        isInitialize = true;
        SafeInvoke.Raise(OnGamePlayIsInitialize);
    }

    public void DisableInput() => inputOff.Hold(this);

    public void EnableInput() => inputOff.Release(this);

    public void SetPause(bool isActive) => GlobalTime.SetActivePause(isActive);

    /// <summary>The death screen follows the death, or whatever a special fight puts in its place.</summary>
    public void PlayerDie()
    {
        if (isHeroSpared) return;
        BeginDying();
        GlobalInputManager.Vibration(vibrationDieSetting.intensity, vibrationDieSetting.lifeTimeSc);
        if (specialDie == null) SetPause(false);
        dying = StartRoutine(AfterDeathEffects(() => (specialDie ?? ShowDieScreen)()));
    }

    /// <summary>Handles a resurrection: the death screen is not shown, and the callback continues it.</summary>
    public void PlayerResurrect(Action callback)
    {
        if (isHeroSpared) return;
        BeginDying();
        dying = StartRoutine(AfterDeathEffects(() =>
        {
            getPlayerState = PlayerState.Life;
            callback();
        }));
    }

    /// <summary>For the rest of the scene nothing harms the hero, and no death of his leads anywhere, not even one that has begun.</summary>
    public void SpareHero()
    {
        isHeroSpared = true;
        dying?.Stop();
        PlayerManager.instancePlayer?.invulnerability.Hold(nameof(isHeroSpared));
        PlayerManager.instancePlayer?.reprieve.Hold(nameof(isHeroSpared));
    }

    protected override void Created()
    {
        Inst = this;
        DisableInput();
    }

    protected override void Disabled()
    {
        Forget();
        if (Inst == this) Inst = null;
    }

    private void BeginDying()
    {
        dying?.Stop();
        getPlayerState = PlayerState.Die;
        GameplayUIManager.Inst?.HideAllElements();
    }

    /// <summary>Waits for the death fade; it also ends when another fade interrupts it or there is no camera.</summary>
    private static IEnumerator AfterDeathEffects(Action then)
    {
        yield return CameraManager.Instance?.ShowDeathEffects();
        then();
    }

    private static void ShowDieScreen() => GameplayUIManager.Inst?.ShowUIElement(UIDieScreen.Element);

    /// <summary>Holds input separately from the windows, so that neither a closing window nor the arrival releases the other's hold.</summary>
    private void HoldForRoomChange() => inputOff.Hold(zone!);

    private void EndRoomChange() => inputOff.Release(zone!);

    private void Forget()
    {
        if (zone != null)
        {
            zone.RoomChangeStarted -= HoldForRoomChange;
            zone.RoomChangeEnd -= EndRoomChange;
        }
        if (player == null) return;
        player.OnDie -= PlayerDie;
        player.OnResurrect -= PlayerResurrect;
    }

    [Reset]
    private static void Reset()
    {
        Inst = null;
        OnGamePlayIsInitialize = delegate { };
    }
}
