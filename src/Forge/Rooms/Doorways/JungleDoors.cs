namespace Forge;

/// <summary>Respectable front doors, with a lit fanlight and a letter slot, up which the marsh is creeping; and their doorsteps.</summary>
public sealed class JungleDoors() : Family(Page.Scene)
{
    private const int StairsWidth = 64, Tread = 8, Steps = 3;

    public override void Fill(Sketchbook book)
    {
        book.Door("Jungle", new(FrontDoor, Leaf.Swing, "ghoul", Roundness: 2.2f), bars: "wood");
        book.Add("Doors/Jungle/Stairs", StairsWidth / 2, 0, () => Picture.Of(StairsWidth, Tread * Steps, Stairs));
    }

    private static Picture FrontDoor(int width, int height) => Picture.Of(width, height, (x, y) =>
    {
        int transom = height / 4, across = x % (width / 2), down = (y - transom) % (height * 3 / 8);
        float middle = x - width / 2f + .5f;
        bool isSpoke = MathF.Abs(MathF.Atan2(transom - y, middle) * 5 / MathF.PI % 1 - .5f) > .38f;
        if (y < transom) return isSpoke ? Floors.Tone("wood", 1) : Picture.Glowing | Palette.Of("gold", 2);
        if (y < transom + 2) return Floors.Tone("bone", y == transom ? 2 : .5f);
        if (Noise.Cloud(x / 5f, y / 6f, 7) + (float)y / height * .55f > .98f) return Floors.Tone("green", 1.4f + Noise.At(x / 2, y, 2) * 1.4f);
        if (MathF.Abs(middle) < width / 6f && Math.Abs(y - height * 5 / 8) < 2) return Floors.Tone("gold", y == height * 5 / 8 ? 0 : 3);
        bool inPanel = across >= 3 && across < width / 2 - 3 && down >= 5 && down < height * 3 / 8 - 2;
        return Floors.Tone("red", !inPanel ? 1.8f : across == 3 || down == 5 ? .4f : 1.3f);
    });

    private static uint Stairs(int x, int y)
    {
        int side = Math.Min(x, StairsWidth - 1 - x) - (Steps - 1 - y / Tread) * 4, line = y % Tread;
        if (side < 0) return 0;
        if (side == 0 || line == Tread - 1) return Picture.Solid | Palette.Ink;
        string ramp = Noise.Cloud(x / 6f, y / 4f, 4) - side * .012f > .45f ? "green" : "ghoul";
        return Floors.Tone(ramp, line < 4 ? 1.8f : line == 4 ? 2.5f : .9f);
    }
}
