/// <summary>A door that leaves the zone when it is used: to the zone that it names, or to the next chapter.</summary>
public sealed class DoorZoneExit : Component, IInteractiveItem
{
    // set by the template
    public SceneObject closeState = null!, openState = null!;
    public ZoneConfigResourceSimple zoneOut = new();
    public SoundClips openSound = new();

    public bool isOpen { get; private set; }
    public Vector2 position => Object.position;
    public bool isActivate => isOpen;

    public void ShowOutline(bool isShown) { }

    public void Use(UnitPlayer player)
    {
        if (isOpen || ZoneManager.isRoomTestScene) return;
        isOpen = true;
        ShowState();
        PlayOpenSound();
        GamePlayStateManager.Inst!.inputOff.Hold(this);
        GamePlayStateManager.Inst.SpareHero();
        player.ChangeRoom();
        UIFade.AfterBlack(Leave);
    }

    public void PlayOpenSound() => SoundManager.PlayAt(position, openSound);

    protected override void Started() => ShowState();

    private void ShowState()
    {
        closeState.SetActive(!isOpen);
        openState.SetActive(isOpen);
    }

    private void Leave()
    {
        if (zoneOut.name.Length > 1) GamePlayStateManager.Inst?.ZoneCompleted(NextZoneType.Concrete, zoneOut.name);
        else GamePlayStateManager.Inst?.ZoneCompleted(NextZoneType.Random, "");
    }
}
