/// <summary>Destroys its object once its particles have had time to die: after twice their duration.</summary>
public sealed class ParticleKiller : Component
{
    protected override void Started()
    {
        if (Get<Particles>() is { } particles) Object.Destroy(2 * particles.duration);
    }
}
