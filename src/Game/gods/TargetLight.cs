/// <summary>The coloured light that shows the player his next target. It swells and fades in frame time, so also while a scene freezes the game.</summary>
public sealed class TargetLight : Component
{
    private const float Radius = 3.3f;                              // units
    private const float FadeSeconds = .6f, BreathSeconds = 1.6f;
    private const float Brightness = 1.15f, Breath = .2f;

    public bool isOn;

    private LightSource source = null!;
    private float share;

    /// <summary>Hangs a light below a thing. It is off at first.</summary>
    public static TargetLight On(SceneObject thing, Color color)
    {
        var holder = thing.Child("Target light");
        var source = holder.Add(new LightSource { color = color, radius = Radius, intensity = 0, castsShadows = false, enabled = false });
        return holder.Add(new TargetLight { source = source });
    }

    protected override void Frame()
    {
        share = StepTowards.Value(share, isOn ? 1 : 0, Clock.frameDelta / FadeSeconds);
        source.enabled = share > 0;
        source.intensity = share * (Brightness + Breath * MathF.Sin(Clock.frameNow * MathF.Tau / BreathSeconds));
    }
}
