/// <summary>Tints a sprite for a moment. A second blink has to wait until the first is over.</summary>
public sealed class VFXUnitBlink : Component
{
    public SpriteView renderer = null!;
    public Color color = Color.White;
    public float delaySecond = .1f;
    private bool isBlinck;

    public void Blink()
    {
        if (!isBlinck) StartRoutine(Steps());
    }

    private System.Collections.IEnumerator Steps()
    {
        var tempBasecolor = renderer.color;
        renderer.color = color;
        isBlinck = true;
        try { yield return Wait.Seconds(delaySecond); }
        finally
        {
            renderer.color = tempBasecolor;
            isBlinck = false;
        }    // also when the unit is switched off meanwhile
    }
}
