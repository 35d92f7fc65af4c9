using static Forge.Floors;

namespace Forge;

/// <summary>"Shops/NAME": the wall behind a seller's portrait and offers. It is dark below the shelf, where prices must be read.</summary>
public sealed class ShopBackgrounds() : Family(Page.Interface)
{
    private const int Width = 164, Height = 246, Shelf = 65;        // pixels

    public override void Fill(Sketchbook book)
    {
        Add(book, "Kiosk", "green", (x, y) => y < 9 + Math.Min(x % 12, 11 - x % 12) / 2 ? Tone(x / 12 % 2 == 0 ? "red" : "bone", 2)
            : x % 17 > 3 && y % 22 is > 1 and < 19 && y > 21 ? Tone("bone", y % 22 is 4 or 5 || y % 2 == 0 && Noise.At(x, y) > .3f ? .8f : 1.8f) : 0);
        Add(book, "Pawnshop", "vio", (x, y) => Math.Min(x, Width - 1 - x) is var inward && inward < 48 - y * y / 130
            ? Tone("gold", (inward + y * y / 200) % 7 < 2 ? .6f : 1.5f) : 0);
        Add(book, "HonestyBox", "wood", (x, y) => Tone("wood", x % 14 == 0 ? .3f : 1.2f + Noise.Smooth(x, y / 9f, 3) * .7f));
    }

    /// <param name="top">Draws above the shelf; 0 shows the wall.</param>
    private static void Add(Sketchbook book, string shop, string wall, Func<int, int, uint> top) => book.Add("Shops/" + shop, 0, 0, () =>
        Picture.Of(Width, Height, (x, y) =>
        {
            if (x is 0 or Width - 1 || y is 0 or Height - 1) return Tone("wood", 1);
            if (y is >= Shelf and < Shelf + 3) return Tone("wood", 3 - (y - Shelf));
            return y < Shelf && top(x, y) is not 0 and var drawn ? drawn : Tone(wall, x % 8 < 4 ? .1f : .3f);
        }));
}
