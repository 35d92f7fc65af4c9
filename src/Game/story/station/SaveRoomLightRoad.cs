/// <summary>The platform lamps that lead to the tunnel. Its clips light them one after the other, or all at once.</summary>
public sealed class SaveRoomLightRoad : ClipListener
{
    private const string keyLightOn = "LightOn", keyHardLightOn = "HardLightOn";

    /// <summary>From the arrival to the tunnel.</summary>
    public SaveRoomLightItem[] lamps = [];
    public SoundClip? lampSound;

    private int litLamps;

    private Animator animator => anim;

    public void LightOn() => animator.SetTrigger(keyLightOn);

    public void HardLightOn() => animator.SetTrigger(keyHardLightOn);

    protected override void OnClipEvent(string name)
    {
        if (name == "AllLamps") foreach (var lamp in lamps) lamp.LightOn();
        if (name != "NextLamp" || litLamps == lamps.Length) return;
        SoundManager.PlayAt(lamps[litLamps].Object.position, lampSound);
        lamps[litLamps++].LightOn();
    }
}
