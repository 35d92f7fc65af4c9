using System.Collections;

/// <summary>Lights the Station: the first time part by part, on a tour of the camera, and afterwards all at once.</summary>
public sealed class SaveRoomLightEffect : Component
{
    /// <summary>The camera's stops, in the order of <see cref="cameraPoints"/>.</summary>
    public enum Stop { Arches, Timetable, Luggage, Press, Tunnel }

    // seconds of real time
    private const float BeforeLevel = .3f, AfterLevel = 2, ArchesShake = 4, BetweenArches = .5f, ArchesRising = 8.5f, AtOpenTunnel = 5;
    private const float AfterPress = .5f, AfterKiosk = 1, AfterPawnshop = 2, DuskLifting = .3f;

    private const int LastLevel = 6;
    private const float Gloom = .3f;                                // share of the usual light in the unlit hall

    public SceneObject[] cameraPoints = [];
    public SaveRoomLightItem[] allLightItems = [];
    public SoundClip? levelSound;

    /// <summary>The tour has arrived at a stop.</summary>
    public event Action<Stop> OnStop = delegate { };

    /// <summary>The pictures that <see cref="Darken"/> has dimmed, with the least light that they usually have.</summary>
    private (SpriteView View, float Darkest)[] dimmed = [];
    private float brightness = 1;

    private Room room => Room.Of(Object)!;

    /// <summary>Takes the ambient light from the hall; each level gives some of it back.</summary>
    public void Darken()
    {
        dimmed = [.. room.Object.GetAllBelow<SpriteView>().Select(view => (view, view.darkest))];
        SetBrightness(Gloom);
    }

    public void ShowLightOnEffect()
    {
        CollectLightItems();
        StartRoutine(Tour());
    }

    public void ShowHardLightOn()
    {
        if (allLightItems.Length == 0) CollectLightItems();
        foreach (var item in allLightItems) item.LightOn();
        SetBrightness(1);
        World.Find<SaveRoomLightRoad>()?.HardLightOn();
        OpenPortal();
        World.Find<SaveRoomLever>()?.ActivateLightOn();
    }

    public void ActivateLightLevel(int level)
    {
        foreach (var item in allLightItems) if (item.exists && item.level == level) item.LightOn();
        SoundManager.PlayAt(CameraManager.Instance!.root.position, levelSound);
        if (level == 0) ZoneManager.Instance!.ChangeSong();         // the dark hall had one of its own
        float from = brightness, to = float.Lerp(Gloom, 1, (level + 1f) / (LastLevel + 1));
        Tween.Run(this, DuskLifting, share => SetBrightness(float.Lerp(from, to, share)), ClockKind.Frame);
    }

    /// <summary>The tunnel stays shut when no chapter is left.</summary>
    public static void OpenPortal()
    {
        if (Station.IsLastTrainIn) return;
        World.Find<SaveRoomLightRoad>()?.HardLightOn();
        World.Find<PortalExit>()?.Open();
    }

    private IEnumerator Tour()
    {
        using var hold = GamePlayStateManager.Inst!.inputOff.Hold(this);
        using var shelter = Station.ShelterHero(this);
        yield return ShowLegenedaryPortals();
        yield return ShowInfoBoard();
        yield return ShowStorage();
        yield return Show3dPrinter();
        yield return ShowExitPortal();
        yield return ReturnToPlayer();
        FinishLightEffect();
    }

    private IEnumerator ShowLegenedaryPortals()
    {
        yield return Light(Stop.Arches, level: 0);
        CameraManager.Instance!.Shake(1, ArchesShake);
        foreach (var portal in World.FindAll<SaveRoomLegendaryPortal>())
        {
            portal.MoveUpColumn(true);
            yield return Wait.RealSeconds(BetweenArches);
        }
        yield return Wait.RealSeconds(ArchesRising);
    }

    private IEnumerator ShowInfoBoard() => Light(Stop.Timetable, level: 1);

    private IEnumerator ShowStorage() => Light(Stop.Luggage, level: 2);

    private IEnumerator Show3dPrinter()
    {
        yield return GoTo(Stop.Press);
        foreach (var (level, seconds) in new[] { (3, AfterPress), (4, AfterKiosk), (5, AfterPawnshop) })
        {
            ActivateLightLevel(level);
            yield return Wait.RealSeconds(seconds);
        }
        World.Find<SaveRoomLightRoad>()?.LightOn();
    }

    private IEnumerator ShowExitPortal()
    {
        yield return Light(Stop.Tunnel, LastLevel);
        OpenPortal();
        yield return Wait.RealSeconds(AtOpenTunnel);
    }

    private static Wait ReturnToPlayer() => Station.Look(PlayerManager.instancePlayer!.Object);

    private static void FinishLightEffect() => CameraManager.Instance!.FollowPlayer();

    private IEnumerator Light(Stop stop, int level)
    {
        yield return GoTo(stop);
        yield return Wait.RealSeconds(BeforeLevel);
        ActivateLightLevel(level);
        yield return Wait.RealSeconds(AfterLevel);
    }

    private IEnumerator GoTo(Stop stop)
    {
        yield return Station.Look(cameraPoints[(int)stop]);
        OnStop(stop);
    }

    private void CollectLightItems() => allLightItems = [.. World.FindAll<SaveRoomLightItem>()];

    private void SetBrightness(float share)
    {
        brightness = share;
        Lighting.ambient = new(room.AmbientLight.ToVector3() * share);
        foreach (var (view, darkest) in dimmed) view.darkest = darkest * share;
    }
}
