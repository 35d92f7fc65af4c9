/// <summary>A handful of particles that fly apart when their object appears.</summary>
internal static class Spray
{
    private const float Moment = .03f;                              // seconds

    /// <summary>They come over the first moment, not at once: what comes from a pool is moved to its place after it was switched on.</summary>
    public static Particles Add(SceneObject to, int count, Action<Particles> set) => to.Add<Particles>(particles =>
    {
        particles.sortingLayer = "Player";
        particles.duration = Moment;
        particles.rate = count / Moment;
        set(particles);
    });
}
