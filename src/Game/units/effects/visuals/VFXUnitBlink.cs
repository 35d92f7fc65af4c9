/// <summary>Tints a sprite for a moment. A second blink has to wait until the first is over.</summary>
public sealed class VFXUnitBlink : Component
{
    public SpriteView renderer = null!;
    public Color color = Color.White;
    public float delaySecond = .1f;
    private Routine? running;

    public void Blink()
    {
        if (running is not { IsDone: false }) running = StartRoutine(Steps());
    }

    private System.Collections.IEnumerator Steps()
    {
        var tempBasecolor = renderer.color;
        renderer.color = color;
        try { yield return Wait.Seconds(delaySecond); }
        finally { renderer.color = tempBasecolor; }                 // also when the unit is switched off meanwhile
    }
}
