using System.Collections;

/// <summary>A bulb with a bad contact: whenever its trigger goes off, it fails for a moment. Some light stays, so that no foe is lost in the dark.</summary>
public sealed class BlinkingBulb : Component
{
    private const float Failure = .18f;                             // seconds
    private const float Afterglow = .4f;                            // share of its light

    [SpriteName] public required string litSprite, darkSprite;

    protected override void Created() => Get<RandomTimeTrigger>()!.OnTriggerEvent += () => StartRoutine(Fail());

    private IEnumerator Fail()
    {
        var (view, light) = (Get<SpriteView>()!, Get<LightSource>()!);
        float fullIntensity = light.intensity;
        (view.sprite, light.intensity) = (darkSprite, fullIntensity * Afterglow);
        try { yield return Wait.Seconds(Failure); }
        finally { (view.sprite, light.intensity) = (litSprite, fullIntensity); }
    }
}
