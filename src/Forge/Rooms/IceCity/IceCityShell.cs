using static Forge.Floors;
using static Forge.Icework;

namespace Forge;

/// <summary>Floors, walls and edges of the city in the ice: black ice and five-sided setts below blocks, fluted fronts and icicles.</summary>
public sealed class IceCityShell() : Family(Icework.Page)
{
    private const int Coping = 7, Plinth = 57;                      // pixels from the wall's top

    public override void Fill(Sketchbook book) => new Shell(
        [BlackIce, Setts],
        [(() => Blocks(Fish, null, Hand, null, Iceman, null), Pier), (Fluted, Pier), (() => Blocks(null, Eye, null, Penguin, null, Coil), Pier)],
        Icicles, Growth: []).Fill(book, "IceCity");

    /// <summary>Each crack shows again deeper down, which gives the ice its thickness.</summary>
    private static Picture BlackIce() => Picture.Of(Size, Size, (x, y) =>
    {
        float Crack(int down) => Facet.At(x / (Size / 3f), (y - down + Size) % Size / 32f, 12, 3, 4).Edge;
        float cloud = Noise.Cloud(x / 32f, y / 16f, 4, 4, 8), cracked = Noise.Smooth(x / 32f, y / 32f, 9, 4);
        float step = .62f + MathF.Round(cloud * 5) * .13f + ((x + y) % 64 is < 5 or 9 && cloud > .48f ? .16f : 0);
        if (cracked > .42f) step += Crack(0) < .022f ? .8f : Crack(2) < .07f ? .2f : 0;
        return Noise.At(x, y, 6) > .996f ? Tone("blue", 2.1f) : Picture.Mix(Tone("blue", step), Tone("sea", step), .25f);
    });

    /// <summary>Pentagons in pairs that lie and stand by turns, with snow swept into their joints.</summary>
    private static Picture Setts() => Picture.Of(Size, Size, (x, y) =>
    {
        const int Cells = 6;
        const float Ridge = .2f, Joint = .03f;                      // cells
        float across = (x + .5f) * Cells / Size, down = (y + .5f) * Cells / Size, u = across % 1 - .5f, v = down % 1 - .5f;
        bool stands = ((int)across + (int)down) % 2 == 1;
        if (stands) (u, v) = (v, u);
        float beyond = MathF.Abs(u) - Ridge - MathF.Abs(v) * (1 - 2 * Ridge), edge = beyond > 0 ? beyond : MathF.Min(-beyond, MathF.Abs(v));
        bool isSideways = beyond > 0 != stands;
        int side = (beyond > 0 ? u : v) > 0 ? 1 : -1;
        int column = 2 * (int)across + (isSideways ? side : 0), row = 2 * (int)down + (isSideways ? 0 : side);
        float shade = Noise.At((column + 2 * Cells) % (2 * Cells), (row + 2 * Cells) % (2 * Cells), 5), drift = Noise.Cloud(x / 32f, y / 32f, 8, 4);
        if (edge < Joint + MathF.Max(0, drift - .56f) * .4f) return Snow(drift > .45f ? 1.45f : 1.1f);
        return Picture.Mix(Tone("blue", .55f + shade * .45f), Tone("stone", .8f + shade * .45f), .4f);
    });

    private static Picture Blocks(params Picture?[] within) => Face((x, y) =>
    {
        const int Course = (Plinth - Coping) / 2;
        int row = (y - Coping) / Course, along = (x + row * 21) % Faces.Width, number = along / 43, width = number == 2 ? 41 : 42;
        int across = along % 43, up = Course - 1 - (y - Coping) % Course;
        float step = 2.5f - row * .35f + Noise.At(number, row, 2) * .3f;
        return across == width ? Tone("blue", .8f) : Clear(across, up, width, Course, step, within[row * 3 + number]);
    });

    /// <summary>House fronts: pilasters, a row of dots, and slits too high to look into.</summary>
    private static Picture Fluted() => Face((x, y) =>
    {
        int bay = x % 64;
        float fromMiddle = MathF.Abs(bay - 40.5f), slit = MathF.Min(6 - fromMiddle, y - 22 - fromMiddle * 1.3f), foot = y > 44 ? -.3f : 0;
        if (y < 18) return Tone("blue", y == 17 ? 1 : y == 16 ? 3.3f : InStar(x % 16 - 8, 12 - y, 4.6f) < 1 ? 3.6f : 1.7f);
        if (bay < 18) return Tone("blue", bay == 17 ? .9f : y is < 21 or > 53 ? 3.2f : 3.3f - bay * .05f - (bay % 4 == 3 ? 1.2f : 0) + foot);
        if (slit > 0 && y < 47) return Tone("blue", slit < 1.5f || y > 44 ? 3.3f : .3f + (y - 22) / 30f);
        return Tone("blue", 2.15f + foot + (bay % 4 == 1 ? -.3f : 0) + (Noise.Smooth(x / 4f, y / 14f, 3, 32) > .6f ? .2f : 0));
    });

    /// <summary>Snow on the coping and a low drift before the plinth.</summary>
    public static Picture Face(Func<int, int, uint> wall) => Picture.Of(Faces.Width, Faces.Height, (x, y) =>
    {
        if (y < Coping) return y < Coping - 1 ? Snow(3.1f - y * .1f) : Tone("blue", 1);
        if (y < Plinth) return wall(x, y);
        return y > Plinth + 1 + Noise.Smooth(x / 16f, 0, 7, 8) * 5 ? Snow(y == Faces.Height - 1 ? 1.8f : 2.6f) : Tone("blue", y == Plinth ? 2.7f : 1.2f);
    });

    public static Picture Pier(bool left) => Picture.Of(Faces.EndWidth, Faces.Height, (x, y) => (left ? x : Faces.EndWidth - 1 - x) switch
    {
        0 or 9 => Tone("blue", 0),
        > 9 => 0,
        var inward => y is < Coping or > Plinth ? Snow(3.2f) : Tone("blue", (left ? 3.5f : 3) - (inward % 3 == 0 ? 1.2f : 0)),
    });

    private static uint Icicles(int distance, int along)
    {
        const int Icicle = 4, Longest = 11;
        along %= Size;
        if (distance >= 0) return distance > 4 + Noise.Smooth(along / 8f, 0, 2, 16) * 4 ? 0 : Snow(distance < 2 ? 3.7f : 3.3f - distance * .22f);
        float length = MathF.Pow(Noise.At(along / Icicle, 0, 4), 2) * Longest + 1;
        return -distance <= length * (along % Icicle) switch { 1 => 1, 3 => 0, _ => .5f } ? Tone("blue", along % Icicle == 2 ? 2.8f : 3.9f) : 0;
    }
}
