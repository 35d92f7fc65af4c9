namespace Forge;

/// <summary>How a door gives way.</summary>
internal enum Leaf { Swing, Halves, Rise }

/// <summary>One kind of door, drawn from all sides. Its frame is a ring around the opening, round or square.</summary>
/// <param name="Panel">The closed leaf, 34 x 56 pixels.</param>
/// <param name="Stone">Ramp of the frame.</param>
internal sealed record Doorway(Picture Panel, Leaf Leaf, string Stone, bool Round)
{
    public const int Width = 48, Height = 60, PanelWidth = 34, PanelHeight = 56;

    private const float Middle = Width / 2 - .5f, Opening = 17, Outer = 23;
    private const int Spring = 22;                                  // where the arch begins, from the top

    /// <summary>The face of a door in an upper wall, <paramref name="open"/> from 0 to 1.</summary>
    public Picture Face(float open) => Picture.Of(Width, Height, (x, y) =>
    {
        float ring = Ring(x, y);
        if (ring > Outer) return 0;
        if (ring > Opening) return Frame(x, y, ring);
        uint leaf = At(x - (Width - PanelWidth) / 2, y - (Height - PanelHeight), open);
        if (leaf == 0) return Beyond(y);
        return ring > Opening - 1.5f ? Picture.Mix(leaf, Palette.Ink, .6f) : leaf;
    });

    /// <summary>Distance from the middle line; the arch counts from its centre.</summary>
    public float Ring(int x, int y)
    {
        float across = MathF.Abs(x - Middle), up = Spring - y;
        return up <= 0 ? across : Round ? MathF.Sqrt(across * across + up * up) : MathF.Max(across, up);
    }

    private uint At(int x, int y, float open)
    {
        float shown = 1 - open;
        if (shown <= .05f) return 0;
        switch (Leaf)
        {
            case Leaf.Swing:
                return x < PanelWidth * shown ? Shaded(Panel[(int)(x / shown), y], open) : 0;
            case Leaf.Halves:
                float half = PanelWidth / 2f * shown;
                return x < half ? Shaded(Panel[(int)(x / shown), y], open)
                    : x >= PanelWidth - half ? Shaded(Panel[PanelWidth - 1 - (int)((PanelWidth - 1 - x) / shown), y], open) : 0;
            default:
                return Panel[x, y + (int)(open * PanelHeight)];
        }
    }

    private static uint Shaded(uint colour, float open) => colour == 0 ? 0 : Picture.Mix(colour, Palette.Ink, open * .5f);

    /// <summary>Steps that lead into the dark.</summary>
    private static uint Beyond(int y) => Floors.Tone("stone", y > 40 && (y - 40) / 6 % 2 == 0 ? 1 : 0);

    private uint Frame(int x, int y, float ring)
    {
        if (ring < Opening + 1) return Floors.Tone(Stone, 0);
        float along = y < Spring && Round ? MathF.Atan2(Spring - y, x - Middle) * 4.2f : (y < Spring && Spring - y > MathF.Abs(x - Middle) ? x : y) / 9f;
        bool joint = along - MathF.Floor(along) < .12f;
        int step = joint || ring > Outer - 1 ? 1 : ring > Outer - 2 ? 4 : 3;
        return Floors.Tone(Stone, x > Width / 2 && step == 3 ? 2 : step);
    }
}
