/// <summary>A handful of particles that fly apart when their object appears.</summary>
internal static class Spray
{
    private const float Moment = .03f;                              // seconds

    /// <summary>Particles are emitted over the first moment, not at once, because a pooled object is positioned after it is activated.</summary>
    public static Particles Add(SceneObject to, int count, Action<Particles> set) => to.Add<Particles>(particles =>
    {
        particles.sortingLayer = "Player";
        particles.duration = Moment;
        particles.rate = count / Moment;
        set(particles);
    });
}
