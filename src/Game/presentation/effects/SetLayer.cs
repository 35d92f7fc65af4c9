/// <summary>Puts the particles of its object on a sorting layer.</summary>
public sealed class SetLayer : Component
{
    public required string layer;
    public int order;

    protected override void Started()
    {
        if (Get<Particles>() is not { } particles) return;
        particles.sortingLayer = layer;
        particles.order = order;
    }
}
