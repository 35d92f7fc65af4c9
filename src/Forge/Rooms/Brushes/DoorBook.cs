namespace Forge;

/// <summary>
/// Hands in all pictures of one kind of door: "Doors/KIND/Top/…", "…/Bottom/…" and "…/Side/…", each with "Closed", "Open", "Spelled" and "Decorative".
/// "Open" and "Spelled" are looks: the first plays the opening once and stays, the second shimmers. Secret doors are alike for all kinds: <see cref="DoorMagic"/>.
/// <list type="bullet">
/// <item>Top: the pivot is the middle of the passage at the foot of the wall. It covers the wall.</item>
/// <item>Bottom: the pivot is the middle of the passage on the room's outline. Floor goes on below the outline.</item>
/// <item>Side: drawn for the left wall, mirrored for the right. The pivot lies on the outline at the lower edge of the passage, whose floor is one cell high with a wall behind it.</item>
/// </list>
/// </summary>
internal static class DoorBook
{
    private const float OpeningSeconds = .08f, ShimmerSeconds = .14f;
    private const int Shimmer = 4;                                  // frames
    private static readonly float[] Opening = [.35f, .7f, .88f, 1];

    /// <param name="bars">Ramp of what is nailed across a decorative door.</param>
    public static void Door(this Sketchbook book, string kind, Doorway door, string bars)
    {
        book.Side($"Doors/{kind}/Top/", Doorway.Width / 2, Doorway.Height, door.Face, bars);
        book.Side($"Doors/{kind}/Bottom/", Doorway.LowerWidth / 2, 0, door.Lower, bars);
        book.Side($"Doors/{kind}/Side/", Doorway.SideFoot, Doorway.SideHeight, door.Side, bars);
    }

    private static void Side(this Sketchbook book, string path, int footX, int footY, Func<float, Picture> draw, string bars)
    {
        book.Add(path + "Closed", footX, footY, () => draw(0));
        book.Moving(path + "Open", footX, footY, Opening.Length, OpeningSeconds, frame => draw(Opening[frame]), loop: false);
        book.Moving(path + "Spelled", footX, footY, Shimmer, ShimmerSeconds, frame => Sealed(draw(0), (float)frame / Shimmer));
        book.Add(path + "Decorative", footX, footY, () => Barred(draw(0), bars));
    }

    /// <summary>Veins of violet light over whatever is filled.</summary>
    private static Picture Sealed(Picture door, float time) => Picture.Of(door.Width, door.Height, (x, y) =>
    {
        uint colour = door[x, y];
        if (colour == 0) return 0;
        float Field(int i, int j) => Noise.Smooth(i / 11f, j / 11f, 33) - .5f;
        float field = Field(x, y), slope = MathF.Abs(Field(x + 1, y) - field) + MathF.Abs(Field(x, y + 1) - field), away = MathF.Abs(field) / MathF.Max(slope, .008f);
        float pulse = .5f + .5f * MathF.Sin((time + y / 40f) * MathF.Tau);
        if (away < .55f) return Picture.Glowing | Palette.Of("vio", pulse > .6f ? 4 : 3);
        return Picture.Mix(colour, Palette.Of("vio", 1), away < 2.2f ? .7f : .35f);
    });

    /// <summary>Two beams nailed across.</summary>
    private static Picture Barred(Picture door, string ramp)
    {
        var (left, top, width, height) = door.Bounds();
        foreach (var (from, to) in new[] { (.38f, .62f), (.66f, .5f) })
            for (int x = left + 1; x < left + width - 1; x++)
            {
                float along = (x - left) / (float)width;
                int y = top + (int)(height * (from + (to - from) * along)), thick = Math.Max(3, Math.Min(6, height / 5));
                for (int line = -1; line <= thick; line++)
                    if (door[x, y + line] != 0)
                        door[x, y + line] = line == -1 || line == thick ? Picture.Solid | Palette.Ink
                            : Floors.Tone(ramp, x - left is 4 or 5 || left + width - x is 5 or 6 ? 0 : line == 0 ? 4 : Noise.At(x / 5, line, 3) > .75f ? 2 : 3);
            }
        return door;
    }
}
