using GamePlayEvents;
using static LegenderyInfoItemDatabase;

/// <summary>The arch of one god. With his crystal in its keystone it leads to him, until he is beaten.</summary>
public sealed class SaveRoomLegendaryPortal : SaveRoomPortal, IAnswerCallback
{
    /// <summary>Values of the arch's flag; all others mean that no crystal is set.</summary>
    public const int stateOpenPortal = 2, stateFinished = 3;

    private const string AnimKey = "State", StandsKey = "IsUp";
    private const int Raised = 1, WithCrystal = 2;

    public required Animator columnAnimator;
    public required string gameplayAchivementKey;
    public required BossesType bossType;
    public required ZoneConfigResourceSimple zone;

    /// <summary>The whirl in the arch. The trigger through which the hero enters hangs below it.</summary>
    public required SceneObject portalFX;

    /// <summary>The god's crystal.</summary>
    public ItemData? key;
    public SoundClip? moveUpSound, openSound;
    public LegenderyInfoItemDatabase database = null!;

    /// <summary>Warns a hero who doesn't know all about the god.</summary>
    public DialogEvent dialog = null!;

    private float lastTimeTeleporting = float.NegativeInfinity;

    /// <summary>The crystal has been found, and is not yet set.</summary>
    public bool isHaveCrystal => key is { isLocked: false } && !IsCrystalSet;

    /// <summary>The crystal is set, and the god is not yet beaten.</summary>
    public bool isOpen => State == stateOpenPortal;

    protected override string ZoneName => zone.name;

    private int State => GameAchievemntsController.data.GetIntValue(gameplayAchivementKey);
    private bool IsCrystalSet => State is stateOpenPortal or stateFinished;

    /// <param name="isDisableState">The hall is still dark, and the arch lies in the floor.</param>
    public void Init(bool isDisableState)
    {
        if (isDisableState) return;
        if (IsCrystalSet) PlayAnimSetCrystal();
        else MoveUpColumn(false);
    }

    /// <summary>A silent arch stands at once.</summary>
    public void MoveUpColumn(bool isPlaySaound)
    {
        columnAnimator.SetInteger(StandsKey, isPlaySaound ? 0 : 1);
        columnAnimator.SetInteger(AnimKey, Raised);
        if (isPlaySaound) SoundManager.PlayAt(Object.position, moveUpSound);
    }

    public void PlayAnimSetCrystal() => columnAnimator.SetInteger(AnimKey, WithCrystal);

    public void ActivateCrystal()
    {
        GameAchievemntsController.data.SetIntValue(gameplayAchivementKey, stateOpenPortal);
        PlayAnimSetCrystal();
        SoundManager.PlayAt(Object.position, openSound);
    }

    public void ActivateFXPortal()
    {
        if (State != stateFinished) portalFX.SetActive(true);
    }

    public void TeleportingHero()
    {
        if (lastTimeTeleporting == Clock.now || levelExitAnimInstance != null) return;
        lastTimeTeleporting = Clock.now;
        if (!CheckService()) return;
        if (database.GetMindPercent(bossType) <= 0) Teleporting();
        else dialog.Run(this);
    }

    public void Call(string message)
    {
        if (message == IAnswerCallback.Open) Teleporting();
    }

    public void StartLevelChange()
    {
        levelExitAnimInstance!.Object.Destroy();
        GamePlayStateManager.Inst!.ZoneCompleted(NextZoneType.Concrete, zone.name);
    }

    protected override void Depart() => StartLevelChange();

    protected override void Created() => columnAnimator.Raised += name =>
    {
        if (name == nameof(ActivateFXPortal)) ActivateFXPortal();
    };
}
