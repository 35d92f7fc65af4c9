namespace Forge;

/// <summary>A pixel of the line around a room.</summary>
/// <param name="distance">From the outline outwards; below 0 it lies in the room.</param>
/// <param name="along">Repeats after <see cref="Floors.Size"/>.</param>
internal delegate uint Rim(int distance, int along);

/// <summary>The tops of the walls, as they are seen around a room.</summary>
internal static class Rims
{
    /// <summary>A moulded beam.</summary>
    public static uint Beam(int distance, int along) => distance switch
    {
        0 => Floors.Tone("wood", 4),
        1 or 5 => Floors.Tone("wood", 2.6f),
        > 1 and < 5 => Floors.Tone("wood", along % 32 == 0 ? .5f : Noise.At(along / 7, distance, 3) > .7f ? 1.4f : 1.9f),
        6 => Floors.Tone("wood", 1),
        _ => 0,
    };

    /// <summary>Coping stones of uneven depth.</summary>
    public static uint Masonry(int distance, int along)
    {
        const int Stone = 16;
        int number = along / Stone % (Floors.Size / Stone), deep = 6 + (int)(Noise.At(number, 1, 5) * 3);
        if (distance < 0 || distance > deep) return 0;
        return Floors.Tone("stone", along % Stone == 0 || distance == deep ? .6f : distance == 0 ? 4 : 2.8f + Noise.At(number, 2, 5) * .7f - distance * .22f);
    }
}
