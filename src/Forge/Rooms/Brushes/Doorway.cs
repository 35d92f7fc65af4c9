namespace Forge;

/// <summary>How a door gives way.</summary>
internal enum Leaf { Swing, Halves, Rise }

/// <summary>One kind of door, drawn from all sides. Its frame is a ring around the opening.</summary>
/// <param name="Panel">The closed leaf, 34 x 56 pixels.</param>
/// <param name="Ramp">Material of the frame.</param>
/// <param name="Roundness">Shape of the arch: 2 is a half circle, more is squarer, 1.4 comes to a point.</param>
/// <param name="Dim">How many steps darker the frame is.</param>
internal sealed record Doorway(Picture Panel, Leaf Leaf, string Ramp, float Roundness = 2, int Dim = 0)
{
    public const int Width = 48, Height = 60, PanelWidth = 34, PanelHeight = 56;

    /// <summary>Pictures of side doors: the outline of the room runs 8 pixels left of their right edge.</summary>
    public const int SideWidth = 48, SideHeight = 96, SideFoot = SideWidth - 8;

    /// <summary>Pictures of lower doors, seen from behind and above.</summary>
    public const int LowerWidth = 64, LowerHeight = 24;

    private const float Middle = Width / 2 - .5f, Opening = 17, Outer = 23;
    private const int Spring = 22;                                  // where the arch begins, from the top
    private const uint Sheen = 0xe6c88f;                            // light on an upper edge
    private const int Floor = 32;                                   // how deep the passage of a side door is

    /// <summary>In an upper wall, <paramref name="open"/> from 0 to 1.</summary>
    public Picture Face(float open) => Picture.Of(Width, Height, (x, y) =>
    {
        float ring = Ring(x, y);
        if (ring > Outer) return 0;
        if (ring > Opening) return Frame(x, y, ring);
        uint leaf = LeafAt(x - (Width - PanelWidth) / 2, y - (Height - PanelHeight), open);
        if (leaf == 0) return Beyond(y);
        return ring > Opening - 1.5f ? Picture.Mix(leaf, Palette.Ink, .6f) : leaf;
    });

    /// <summary>In the left wall: the frame stands edge on. Closed, the leaf's edge bars the way; open, it leans on the wall of the passage.</summary>
    public Picture Side(float open)
    {
        var side = new Picture(SideWidth, SideHeight);
        if (open > 0) LeanLeaf(side, open);
        Post(side, SideHeight - Floor - PanelHeight - 4, SideHeight - Floor, lid: 0);
        if (open < 1) LeafEdge(side, (int)(Floor * open));
        Post(side, SideHeight - 8, SideHeight, lid: 3);             // the near one is cut off low, or it would hide the way
        return side;
    }

    /// <summary>The leaf turns into view and away from the viewer, until it stands at the passage's wall.</summary>
    private void LeanLeaf(Picture side, float open)
    {
        int shown = (int)(PanelWidth * open), top = SideHeight - Floor - PanelHeight + (int)((1 - open) * Floor);
        for (int y = 0; y < PanelHeight; y++)
            for (int i = 0; i < shown; i++)
            {
                int x = i * PanelWidth / shown;
                uint leaf = Panel[PanelWidth - 1 - x, y];
                if (leaf != 0 && Ring(x + (Width - PanelWidth) / 2, y + Height - PanelHeight) <= Opening) side[SideFoot - 2 - i, top + y] = Picture.Mix(leaf, Palette.Ink, .25f);
            }
    }

    /// <summary>The closed leaf from its edge: its top runs into the depth and is lit, its front is dark.</summary>
    private void LeafEdge(Picture side, int turned)
    {
        const int thick = 10, top = 4, bottom = SideHeight - 2;
        for (int y = top + turned; y <= bottom - turned; y++)
            for (int x = 0; x < thick; x++)
            {
                uint colour = Panel[8 + x * 2, Math.Min(y, PanelHeight - 6)];
                side[SideFoot - thick / 2 + x, y] = x is 0 or thick - 1 ? Picture.Solid | Palette.Ink
                    : y < top + Floor ? Picture.Mix(colour, Sheen, .25f) : Picture.Mix(colour, Palette.Ink, .3f);
            }
    }

    /// <param name="lid">How many pixels of the post's top are seen.</param>
    private void Post(Picture side, int top, int bottom, int lid)
    {
        const int thick = 8;
        for (int y = top; y < bottom; y++)
            for (int x = 0; x < thick; x++)
                side[SideFoot - thick / 2 + x, y] = x is 0 or thick - 1 || y == SideHeight - 1 ? Picture.Solid | Palette.Ink
                    : Frame(y - top < lid ? 4 : y % 9 == 0 ? 1 : x < 3 ? 3 : 2);
    }

    /// <summary>In the lower wall: two posts and the leaf's upper edge between them, nothing when open.</summary>
    public Picture Lower(float open) => Picture.Of(LowerWidth, LowerHeight, (x, y) =>
    {
        const int post = 8, wide = LowerWidth - 2 * post;
        int side = Math.Min(x, LowerWidth - 1 - x);
        if (side < post)
            return y > 17 ? 0 : side is 0 or post - 1 || y is 0 or 17 ? Picture.Solid | Palette.Ink : Frame(y < 3 ? 4 : y == 11 ? 1 : y < 11 ? 3 : 2);
        int across = x - post;
        if (y is < 3 or > 14) return 0;
        bool shut = Leaf == Leaf.Halves ? Math.Min(across, wide - 1 - across) < wide / 2 * (1 - open) : Leaf == Leaf.Rise ? open < .5f : across < wide * (1 - open);
        if (!shut) return 0;
        if (y is 3 or 14) return Picture.Solid | Palette.Ink;
        uint panel = Panel[1 + across * (PanelWidth - 2) / wide, y < 7 ? 24 : 24 + y];
        return y < 7 ? Picture.Mix(panel, Sheen, .3f) : panel;
    });

    /// <summary>Distance from the middle line; the arch counts from its centre.</summary>
    public float Ring(float x, float y)
    {
        float across = MathF.Abs(x - Middle), up = Spring - y;
        return up <= 0 ? across : MathF.Pow(MathF.Pow(across, Roundness) + MathF.Pow(up, Roundness), 1 / Roundness);
    }

    private uint LeafAt(int x, int y, float open)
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

    private uint Frame(int step) => Floors.Tone(Ramp, Math.Max(0, step - Dim));

    private uint Frame(int x, int y, float ring)
    {
        if (ring < Opening + 1) return Frame(0);
        float along = y < Spring ? MathF.Atan2(Spring - y, x - Middle) * 4.2f : y / 9f;
        bool joint = along - MathF.Floor(along) < .12f;
        int step = joint || ring > Outer - 1 ? 1 : ring > Outer - 2 ? 4 : 3;
        return Frame(x > Width / 2 && step == 3 ? 2 : step);
    }
}
