/// <summary>A bulb with a bad contact: every few seconds it fails for a moment. Some light stays, so that no foe is lost in the dark.</summary>
public sealed class BlinkingBulb : Component
{
    private const float ShortestBurn = 2, LongestBurn = 9, Failure = .18f;              // seconds
    private const float Afterglow = .4f;                            // share of its light

    [SpriteName] public required string litSprite, darkSprite;

    private float fullIntensity, nextChange;
    private bool isLit;

    protected override void Started()
    {
        fullIntensity = Get<LightSource>()!.intensity;
        Switch(true);
    }

    protected override void Frame()
    {
        if (Clock.now > nextChange) Switch(!isLit);
    }

    private void Switch(bool isOn)
    {
        isLit = isOn;
        Get<SpriteView>()!.sprite = isOn ? litSprite : darkSprite;
        Get<LightSource>()!.intensity = fullIntensity * (isOn ? 1 : Afterglow);
        nextChange = Clock.now + (isOn ? SceneryDice.Float(ShortestBurn, LongestBurn) : Failure);
    }
}
