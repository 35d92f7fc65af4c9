namespace Forge;

/// <summary>Flat things that lead somewhere or mark a place. Trails fill their cell and go on in the next; all pivots are middles.</summary>
public sealed class Trails() : Family(Page.Scene, ["Rooms/Brushes"])
{
    private const int Cell = 32, Reach = 44;                        // wet and bloody trails run over into their neighbours

    private static readonly uint[] Blood = [Palette.Of("red", 0), Palette.Of("red", 1), Palette.Of("red", 1)];

    public override void Fill(Sketchbook book)
    {
        book.Flat("Objects/Rug", Picture.Of(Cell, Cell, (x, y) =>
        {
            int across = Math.Abs(x % 16 - 8), down = Math.Abs(y % 16 - 8);
            float wear = Noise.Cloud(x / 8f, y / 8f, 17, 4);
            return wear > .78f ? 0 : Floors.Tone(across + down == 3 ? "gold" : "red", across + down == 8 || wear < .22f ? 0 : 1);
        }));
        book.Flat("Objects/BloodTrail", Decals.Patch(Reach, Reach, 5, .35f, Blood));
        book.Flat("Objects/WetTrail", Wet(Decals.Puddle(Reach, Reach, 9)));
        book.Flat("Objects/RitualCircle", Decals.Circle(52, 7, 3, Palette.Of("sea", 3), Palette.Of("sea", 4), glows: true));
    }

    /// <summary>Water too shallow to mirror: dark, with some glints and a dissolving rim.</summary>
    private static Picture Wet(Picture puddle) => Picture.Of(puddle.Width, puddle.Height, (x, y) =>
    {
        bool rim = puddle[x, y] == (Decals.Mirror | Palette.Of("blue", 1));
        return puddle[x, y] == 0 || rim && (x + y) % 2 == 0 ? 0 : Floors.Tone("stone", !rim && Noise.Smooth(x / 5f, y, 4) > .88f ? 3 : 0);
    });
}
