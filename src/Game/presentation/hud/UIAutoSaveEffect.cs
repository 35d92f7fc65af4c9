using System.Collections;

/// <summary>A notebook that blinks below the corner map after the zone was saved by itself.</summary>
public sealed class UIAutoSaveEffect : Component
{
    private const int Left = -18, Top = 71, Width = 12, Height = 9; // pixels from the upper right corner
    private const float Delay = .5f;                                // seconds of real time

    public required Image ico;

    /// <summary>Seconds of game time that the icon blinks.</summary>
    public float effectTime = 3;

    /// <summary>Seconds of one fade in or out, and also the highest opacity.</summary>
    public float length = 1;

    private float currentTime;

    public void PlaySaveEffect() => StartRoutine(IcoEffect());

    protected override void Started() => ZoneManager.OnAutoSaveProgressZone += PlaySaveEffect;

    protected override void Enabled() => ico.color = Color.Transparent;

    protected override void Destroyed() => ZoneManager.OnAutoSaveProgressZone -= PlaySaveEffect;

    private IEnumerator IcoEffect()
    {
        yield return Wait.RealSeconds(Delay);
        currentTime = Clock.now;
        while (Clock.now < currentTime + effectTime)
        {
            ico.color = new(Color.White, Tween.PingPong(Clock.now - currentTime, length));
            yield return null;
        }
        ico.color = Color.Transparent;
    }

    [HudPart]
    private static void Make(UIBattleScreen hud)
    {
        var icon = Widgets.Picture(hud.Object, "Ui/Save", Left, Top, Width, Height, Spot.UpperRight);
        icon.Object.Add(new UIAutoSaveEffect { ico = icon });
        icon.Object.Add<SeeThrough>();
    }
}
