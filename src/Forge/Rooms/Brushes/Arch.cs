namespace Forge;

/// <summary>The shape of a doorway: an opening with a frame around it. Pixels count from its upper left.</summary>
/// <param name="Thick">The thickness of the frame.</param>
/// <param name="Slanted">It stands across a corner of its tile, so that a door in a side wall shows its face: each column lies a pixel above the last.</param>
/// <param name="Roundness">2 is a half circle, more is squarer, 1.4 comes to a point.</param>
/// <param name="Hanging">It is seen from inside a lower wall: short, with its threshold at the top.</param>
internal sealed record Arch(int Width, int Height, int Thick, bool Slanted = false, float Roundness = 2, bool Hanging = false)
{
    public static readonly Arch Top = new(48, 62, 7), Bottom = new(60, 32, 6, Hanging: true), Side = new(34, 58, 5, Slanted: true);

    public int LeafWidth => Width - 2 * Thick;
    public int LeafHeight => Height - Thick;
    public float Middle => Width / 2f - .5f;

    /// <summary>The row at which the curve begins, counted from the top.</summary>
    public int Spring => Math.Min(Width / 2, Height / 2 - 3);

    /// <summary>Pixels from the opening's edge: below 0 inside it, from <see cref="Thick"/> on beyond the frame.</summary>
    public float Away(float x, float y)
    {
        float across = MathF.Abs(x - Middle), up = (Spring - y - .5f) * (Width / 2f) / Spring;
        return (up <= 0 ? across : MathF.Pow(MathF.Pow(across, Roundness) + MathF.Pow(up, Roundness), 1 / Roundness)) - LeafWidth / 2f;
    }

    public Picture Draw(Func<int, int, uint> pixel)
    {
        var face = Picture.Of(Width, Height, pixel);
        if (Hanging) return Picture.Of(Width, Height, (x, y) => face[x, Height - 1 - y]);
        return Slanted ? Picture.Of(Width, Height + Width, (x, y) => face[x, y - (Width - x)]) : face;
    }
}
