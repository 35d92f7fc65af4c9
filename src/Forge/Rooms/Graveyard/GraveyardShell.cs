namespace Forge;

/// <summary>Turf and gravel inside a hedge. Behind them stand railings against the moonlit mist, or a street of vaults.</summary>
public sealed class GraveyardShell() : Family(Page.Scene)
{
    private const int Plinth = 42, Pier = 14, Bar = 6;              // pixels: where the masonry begins; widths
    private const int BreachWidth = 56, BreachHeight = 60;

    public override void Fill(Sketchbook book)
    {
        new Shell(
            [() => Picture.Of(Floors.Size, Floors.Size, Greenery.Turf), () => Picture.Of(Floors.Size, Floors.Size, Weedy)],
            [(() => Picture.Of(Faces.Width, Faces.Height, Railed), End), (() => Picture.Of(Faces.Width, Faces.Height, Vaults), End)],
            Hedge, [Floors.Tone("green", 1.2f), Floors.Tone("green", 1.8f)]).Fill(book, "Graveyard");
        book.Add("Rooms/Graveyard/Thicket", 0, 0, () => Picture.Of(Floors.Size, Floors.Size, (x, y) =>
            Picture.Mix(Picture.Solid | Palette.Ink, Greenery.Yew(x, y, 1.2f), Noise.Cloud(x / 16f, y / 16f, 3, 8, 8) > .52f ? .3f : .08f)));
        book.Add("Doors/Graveyard/Breach", BreachWidth / 2, BreachHeight, () => Picture.Of(BreachWidth, BreachHeight, Breach));
        new Block(Height: 22, Back: 3, HedgeTop, at => Clipped(at, at.Side, 1.7f - at.Y * .05f)) { IsRagged = true }.Fill(book, "Props/Hedge");
    }

    private static Picture End(bool left) => Faces.BrickEnd("ghoul", left);

    /// <summary>Its back corners are rounded.</summary>
    private static uint HedgeTop(Spot at)
    {
        const int Corner = 8;
        float inside = at.Y > 16 ? at.Side : Corner - float.Hypot(Math.Max(0, Corner - at.Side), Math.Max(0, Corner - at.End));
        return Clipped(at, inside, at.Y > 16 && at.End < 4 ? 1.9f : 2.25f);
    }

    /// <summary>Yew in clumps, with a ragged edge and a few berries.</summary>
    /// <param name="inside">Pixels from the edge.</param>
    private static uint Clipped(Spot at, float inside, float step)
    {
        float Clump(int x, int y) => Noise.Smooth(x / 5.34f, y / 5.34f, 7, 6, 6);
        float edge = inside - (at.Side < at.End ? Clump(0, at.Y) : Clump(at.X, 0)) * 3 + 1;     // changes along the edge only, or its ink would clot
        if (edge < 1) return edge < 0 ? 0 : Picture.Solid | Palette.Ink;
        if (Noise.At(at.X, at.Y, 12) > .994f) return Floors.Tone("red", 2.4f);
        return Greenery.Yew(at.X, at.Y, step + (Clump(at.X, at.Y) - Clump(at.X - 1, at.Y - 2)) * 1.7f);
    }

    private static uint Weedy(int x, int y) =>
        Noise.Cloud(x / 16f, y / 16f, 14, 8, 8) + Noise.At(x, y / 2, 2) * .12f > .72f ? Greenery.Turf(x, y) : Greenery.Gravel(x, y);

    private static uint Hedge(int distance, int along)
    {
        float bulge = Noise.Smooth(along / 4f, 0, 6, Floors.Size / 4);
        return distance < -bulge * 3 || distance > 9 + bulge * 2.5f ? 0 : Greenery.Yew(along, distance, 2.5f - MathF.Abs(distance - 2) * .2f);
    }

    private static uint Railed(int x, int y)
    {
        if (x < Pier && y > 7) return Ashlar(x, y - 8, x is 0 or Pier - 1 ? -1.2f : x == 1 || y < 11 ? .9f : .3f);
        if (float.Hypot(x - Pier / 2f + .5f, y - 4.5f) < 4.2f) return Floors.Tone("ghoul", 3.6f - (x + y - 6) * .2f);
        if (y >= Plinth) return y < Plinth + 4 ? Floors.Tone("ghoul", y == Plinth ? 3.4f : y == Plinth + 3 ? .6f : 2.4f) : Ashlar(x, y - Plinth - 4, -.3f);
        int bar = (x - Pier + 3) % Bar;
        bool isSpear = y is 9 or 10 && bar is 1 or Bar - 1 && x > Pier;
        bool isIron = bar == 0 && y > 5 || isSpear || y is 15 or 16 or Plinth - 5;
        return isIron ? Picture.Solid | Palette.Ink : Night(x, y);
    }

    /// <summary>Mist that is brightest over a far hill with more crosses on it.</summary>
    public static uint Night(int x, int y)
    {
        int hill = 31 + (int)(MathF.Sin(x * MathF.Tau / Faces.Width) * 3), plot = x % 32 - 22, top = 17 + x / 32 * 5 % 7;
        if (y > hill || plot is >= 0 and < 3 && y > top || plot is >= -3 and < 6 && y - top is 4 or 5) return Floors.Tone("blue", 1.3f);
        return Floors.Tone("blue", 1.2f + MathF.Floor(y / 5f + (x + y) % 2 * .5f + Noise.Smooth(x / 16f, y / 3f, 4, 8)) * .36f);
    }

    private static uint Ashlar(int x, int y, float lit)
    {
        const int Course = 8, Length = 16;
        int along = x + y / Course % 2 * (Length / 2);
        if (y % Course == Course - 1 || along % Length == Length - 1) return Floors.Tone("ghoul", .7f + lit * .5f);
        return Floors.Tone("ghoul", 1.7f + lit + Noise.At(along / Length % 8, y / Course, 3) * .5f + (y % Course == 0 ? .4f : 0));
    }

    /// <summary>Two house fronts of the dead: one with a gable and a round niche, one with a stepped roof and three shelves.</summary>
    private static uint Vaults(int x, int y)
    {
        const int Front = 64, Eaves = 20;
        bool isGabled = x < Front;
        float across = MathF.Abs(x % Front - Front / 2f + .5f), roof = isGabled ? 2 + across * .5f : 4 + (int)(across / 10) * 5;
        if (across > 30 || y < roof) return y > 34 ? Greenery.Yew(x, y, 1.2f) : Night(x, y + 8);
        if (y < roof + 3) return Floors.Tone("ghoul", y < roof + 2 ? 3.3f : .8f);
        if (y < Eaves) return Floors.Tone("ghoul", across < 1 && y > 8 && y < 18 || across < 3 && y is 11 or 12 ? .5f : 2.1f);
        if (y < Eaves + 4) return Floors.Tone("ghoul", y == Eaves ? 3.2f : y == Eaves + 3 ? .5f : x % 4 == 0 ? 1.4f : 2.5f);
        if (y > 58) return Floors.Tone("ghoul", y == 59 ? 2.4f : 1.2f);
        if (across is > 21 and < 28) return Floors.Tone("ghoul", (int)across % 2 == 0 ? 2.8f : 2);
        float niche = float.Hypot(across, Math.Max(0, 39 - y));
        if (isGabled && niche < 11) return niche > 9.5f ? Floors.Tone("ghoul", 2.8f) : Urn(across, 58 - y, x % Front < Front / 2);
        if (isGabled || across > 17) return Ashlar(x, y, -.5f);
        int shelf = (y - Eaves - 4) % 11;
        return shelf < 2 || across > 16 ? Floors.Tone("ghoul", .5f)
            : Floors.Tone("stone", shelf is 5 or 8 && across < 10 && Noise.At(x, y, 1) > .3f ? 1.2f : shelf == 2 ? 3.4f : 2.7f);
    }

    private static uint Urn(float across, int up, bool isLeft) =>
        up < 19 && across < 2 + MathF.Max(0, 3.6f - MathF.Abs(up - 10) * .55f) ? Floors.Tone("stone", isLeft ? 3.4f : 2.5f) : Floors.Tone("stone", .2f);

    /// <summary>The wall has fallen and the bars are bent apart; a chain closes the gap. Its lowest rows leave the ground to be seen.</summary>
    private static uint Breach(int x, int y)
    {
        const int Ground = BreachHeight - 24;
        float across = MathF.Abs(x - BreachWidth / 2f + .5f), bent = across - MathF.Sin(Math.Clamp(y / 52f, 0, 1) * MathF.PI) * 6;
        if (MathF.Abs(y - 40 + across * across / 50) < 1 && across < 22) return Floors.Tone("stone", x % 3 == 0 ? 1 : 4);
        if (y > BreachHeight - 4 - Noise.At(x / 7, 0, 2) * 6 - MathF.Max(0, across - 14) * 1.5f) return Ashlar(x * 2, y, .2f);
        if (across > 23) return y < 4 ? 0 : Ashlar(x, y, across > 27 ? -1.2f : .3f);
        if (y > 3 && bent > 5 && bent % Bar < 1.2f) return Picture.Solid | Palette.Ink;
        return y < Ground ? Night(x, y + 4) : 0;
    }
}
