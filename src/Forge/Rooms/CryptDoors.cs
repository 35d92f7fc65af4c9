namespace Forge;

/// <summary>The doors of vaults: planks with iron bands in a stone arch.</summary>
public sealed class CryptDoors() : Family(Page.Scene, ["Rooms/Brushes"])
{
    public override void Fill(Sketchbook book) => book.Door("Catacombs", new(Planks(), Leaf.Swing, "stone", Round: true));

    private static Picture Planks() => Picture.Of(Doorway.PanelWidth, Doorway.PanelHeight, (x, y) =>
    {
        const int plank = 6;
        if (x is >= 27 and <= 29 && y is >= 28 and <= 31) return Floors.Tone("gold", y == 28 ? 4 : 2);       // ring
        int left = x % plank;
        if (y is >= 16 and < 20 or >= 40 and < 44)
            return Floors.Tone("coat", left == 2 && y % 4 == 1 ? 4 : (y % 4) switch { 0 => 4, 3 => 1, _ => 3 });
        int step = left switch { plank - 1 => 0, 0 => 3, _ => 2 };
        return Floors.Tone("wood", step > 0 && Noise.Smooth(x * 1.3f, y / 7f, 4) > .7f ? step - 1 : step);
    });
}
