/// <summary>The light of a seal: bright when it closes or breaks and while the hero is near. In between it is faint and breathes.</summary>
public sealed class SealGlow : Component
{
    private const float Resting = .33f, Breath = .3f;               // shares of the full light, and of the resting one
    private const float BreathTime = 4, BrightTime = 1;             // seconds
    private const float Near = 2;                                   // units from the hero's feet
    private const float Flare = 6, Fade = 1;                        // full lights a second

    public required LightSource light;
    public required DoorCloseEffect seal;
    private float fullIntensity, share, sealedAt;

    protected override void Created() => fullIntensity = light.intensity;

    protected override void Enabled()
    {
        sealedAt = Clock.now;
        share = 1;
    }

    protected override void Frame()
    {
        float calm = Resting * (1 + Breath * MathF.Sin(Clock.now / BreathTime * MathF.Tau));
        float wanted = IsBright() ? 1 : calm;
        share = Math.Clamp(wanted, share - Fade * Clock.delta, share + Flare * Clock.delta);
        light.intensity = fullIntensity * share;
    }

    private bool IsBright() =>
        !seal.isActive || Clock.now < sealedAt + BrightTime
        || PlayerManager.instancePlayer is { } hero && Vector2.Distance(hero.Feet, light.place) < Near;
}
