using System.Collections;

/// <summary>The lanterns on a menu window. They come alight a second after the first show, and flare when the selection moves.</summary>
public sealed class UILampController : Component
{
    private const string Lantern = "Lamps/Lantern";
    private const float FirstWait = 1;                              // seconds of game time
    private const int LampTop = 4;                                  // pixels below the window's upper edge

    public readonly List<Animator> lampAnimators = [];
    public bool isOn;

    private readonly List<Image> halos = [];

    /// <summary>Hangs a lantern on both upper corners.</summary>
    public static UILampController Make(SceneObject window)
    {
        var lamps = window.Add<UILampController>();
        foreach (var corner in new[] { Spot.UpperLeft, Spot.UpperRight })
        {
            var halo = Widgets.Mark(window, Lantern + "_Halo", 0, LampTop, corner);
            halo.enabled = false;
            lamps.halos.Add(halo);
            var lamp = Widgets.Mark(window, Lantern + "_0", 0, LampTop, corner);
            lamps.lampAnimators.Add(lamp.Object.Add(new Animator { look = Sprites.FindLook(Lantern), enabled = false }));
        }
        return lamps;
    }

    public void OnLamp()
    {
        if (isOn) Light();
        else StartRoutine(LightLater());
        isOn = true;
    }

    public void Special()
    {
        foreach (var lamp in lampAnimators) lamp.SetTrigger("Special");
    }

    private IEnumerator LightLater()
    {
        yield return Wait.Seconds(FirstWait);
        Light();
    }

    private void Light()
    {
        foreach (var halo in halos) halo.enabled = true;
        foreach (var lamp in lampAnimators)
        {
            lamp.enabled = true;
            lamp.clock = ClockKind.Frame;
        }
    }
}
