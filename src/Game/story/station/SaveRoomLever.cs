using System.Collections;

/// <summary>The signal lever. It lights the Station once, and later sets the crystals that were found into their arches; its lamp blinks then.</summary>
public sealed class SaveRoomLever : Component, IInteractiveItem
{
    private const float BeforeCrystals = 1, AfterCrystals = 11;     // seconds of real time

    public SpriteOutline? outline;
    public required SpriteView spriteRender;

    /// <summary>The thrown lever, and the other phase of its blinking.</summary>
    [SpriteName] public string state1 = "", state2 = "";

    public SceneObject anchorCentrePortals = null!;
    public SoundClip? pullSound;
    public bool isOpen, isNeedActivateCrystal;

    /// <summary>Seconds of game time for each phase.</summary>
    public float delayBlinkTime = 1;

    public event Action OnCrystalsSet = delegate { };

    public Vector2 position => Object.position;
    public bool isActivate => isOpen && !isNeedActivateCrystal;

    private static List<SaveRoomLegendaryPortal> WaitingPortals => World.FindAll<SaveRoomLegendaryPortal>().FindAll(portal => portal.isHaveCrystal);

    public void ShowOutline(bool isShow) => outline?.SetActive(isShow);

    public void Use(UnitPlayer player)
    {
        if (isActivate) return;
        SoundManager.PlayAt(position, pullSound);
        if (isNeedActivateCrystal) ActivateCrystals();
        else PushLever();
    }

    public void PushLever() => ShowLightOn();

    public void ShowLightOn()
    {
        World.Find<SaveRoomController>()!.ShowLightOnEffect();
        ActivateLightOn();
    }

    public void ActivateLightOn()
    {
        isOpen = true;
        spriteRender.sprite = state1;
        if (WaitingPortals.Count == 0) return;
        isNeedActivateCrystal = true;
        StartRoutine(Blink());
    }

    private void ActivateCrystals()
    {
        StopRoutines();
        isNeedActivateCrystal = false;
        spriteRender.sprite = state1;
        StartRoutine(SetCrystals());
    }

    private IEnumerator Blink()
    {
        var phase = Wait.Seconds(delayBlinkTime);
        while (true)
        {
            spriteRender.sprite = spriteRender.sprite == state1 ? state2 : state1;
            yield return phase;
        }
    }

    private IEnumerator SetCrystals()
    {
        using (GamePlayStateManager.Inst!.inputOff.Hold(this))
        using (Station.ShelterHero(this))
        {
            yield return Station.Look(anchorCentrePortals);
            yield return Wait.RealSeconds(BeforeCrystals);
            foreach (var portal in WaitingPortals) portal.ActivateCrystal();
            World.Find<SaveRoomKeeper>()?.Keep();
            World.Find<SaveRoomStar>()?.UpdateStarState();
            OnCrystalsSet();
            yield return Wait.RealSeconds(AfterCrystals);
        }
        yield return Station.Look(anchorCentrePortals);
        CameraManager.Instance!.FollowPlayer();
    }
}
