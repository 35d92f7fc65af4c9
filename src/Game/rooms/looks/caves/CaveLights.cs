/// <summary>What the rooms' own pieces below ground shine with.</summary>
internal static class CaveLights
{
    /// <summary>
    /// The cave looks share these lights, so a change here shows on every piece that names one.
    /// Fire breathes twice as fast or deep as Lantern and Candles take Lights.Breath; the rest pass
    /// none.
    /// </summary>
    public static readonly Lights
        Day = new(5, new(200, 225, 255), .9f),
        Lantern = new(3.8f, new(255, 180, 100), 1, Lights.Breath),
        Candles = new(3, new(255, 170, 90), .9f, Lights.Breath),
        Fire = new(5, new(255, 140, 60), 1.3f, 2 * Lights.Breath),
        Embers = new(4, new(255, 100, 60), 1),
        Amber = new(3.8f, new(255, 190, 80), .8f),
        Acid = new(3.2f, new(170, 255, 90), .7f),
        Ghost = new(3.4f, new(110, 255, 210), .8f);
}
