namespace Forge;

/// <summary>Doorways with red curtains, and the plaster pylon, ten tiles wide, that stands around the great one.</summary>
public sealed class StageDoors() : Family(Page.Scene)
{
    private const int PylonWidth = 304, PylonHeight = 128;

    private static readonly Picture Mask = Picture.Map(
        "....wwwwwwww....", "...wTTTxxTTTw...", "..wwwwwxxwwwww..", ".TTT########TTT.", ".www########www.", "TTTT#xx##xx#TTTT",
        "wwww########wwww", "TTTT########TTTT", "wwwww######wwwww", ".TTTT.####.TTTT.", ".wwww..ww..wwww.", "..TTT..ww..TTT..").Scaled(2).Outlined();

    public override void Fill(Sketchbook book)
    {
        book.Door("Stage", new(Curtain, Leaf.Halves, "gold", Roundness: 3.4f, Dim: 1), bars: "wood");
        book.Add("Doors/Stage/Pylon", PylonWidth / 2, PylonHeight, () =>
        {
            var pylon = Picture.Of(PylonWidth, PylonHeight, Pylon).Outlined();
            pylon.Blit(Mask, (PylonWidth - Mask.Width) / 2, 36);
            return pylon;
        });
    }

    private static Picture Curtain(int width, int height) => Picture.Of(width, height, (x, y) =>
    {
        float fold = MathF.Sin(MathF.Abs(x - width / 2f + .5f) * 1.15f), valance = height / 6f + MathF.Abs(MathF.Sin(x * MathF.PI * 3 / width)) * 4;
        if (MathF.Abs(y - valance) < 1 || y > height - 5) return Floors.Tone("gold", x % 2 == 0 ? 3 : 2);
        return Floors.Tone("red", x == width / 2 && y > valance ? 0 : y < valance ? 2.4f : 1.8f + fold * .7f - (y < valance + 4 ? .8f : 0));
    });

    /// <summary>Two towers with sloping sides and a lower gate between them, which bears a pair of wings.</summary>
    private static uint Pylon(int x, int y)
    {
        const int Gate = 62, Cornice = 12, GateTop = 22;
        float across = MathF.Abs(x - PylonWidth / 2f + .5f), slope = Math.Max(0, y - Cornice) * .14f;
        bool isTower = across > Gate + 6 - slope;
        int down = y - (isTower ? 1 : GateTop);
        if (down < 0 || across > PylonWidth / 2 - 19 + (down < Cornice ? 4 - down / 3 : slope)) return 0;
        if (down < Cornice) return down is < 2 or > Cornice - 3 ? Floors.Tone("gold", down < 2 ? 3.4f : 2) : Floors.Tone(x / 4 % 2 == 0 ? "blue" : "red", 2);
        if (!isTower)
        {
            if (across > Gate + 4 - slope) return Picture.Solid | Palette.Ink;
            bool isWing = y > 39 && y < 60 - across * .28f;
            return isWing ? Floors.Tone((y + (int)across / 8) / 4 % 2 == 0 ? "gold" : "sea", (int)across % 4 == 0 ? 1.6f : 2.6f) : Floors.Tone("stone", 1);
        }
        if (down % 28 is 20 or 22 || y > PylonHeight - 5) return Floors.Tone("gold", 2);
        bool isSign = down % 28 is < 16 and > 3 && (int)across % 12 < 8 && Noise.At((int)across / 2, y / 2, 8) > .5f;
        return isSign && down > 28 ? Floors.Tone("gold", 1.6f) : Floors.Tone("stone", x < PylonWidth / 2 ? 1.8f : 1.5f);
    }
}
