/// <summary>Where the pellets of one shot go.</summary>
public static class Spread
{
    /// <summary>Degrees: the pellets share the cone in equal steps, and each strays a little.</summary>
    /// <param name="dispersion">Degrees to each side of the aim.</param>
    /// <param name="stray">Degrees that each may stray from its place.</param>
    public static float AngleOf(int pellet, int pellets, float aim, float dispersion, float stray) =>
        aim + (pellets > 1 ? 2 * dispersion / pellets * pellet - dispersion : 0) + RandomHelper.Float(-stray, stray);
}
