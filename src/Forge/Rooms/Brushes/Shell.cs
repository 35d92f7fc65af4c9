namespace Forge;

/// <summary>
/// What a room's picture is composed of, for one look. All is laid in cells of 32 pixels by its pivot; patterns are read at the place in the world,
/// modulo their size, so no grid shows. The order:
/// <list type="number">
/// <item>Ink everywhere; "Top" (128 x 128) in the empty cells that touch the room.</item>
/// <item>"Floor1", "Floor2" … (128 x 128) in the floor cells.</item>
/// <item>"Wall1", "Wall2" … (128 x 64): above each floor stretch, two cells high; only the column is read at the place in the world, the row counts from the wall's top.</item>
/// <item>"WallEndLeft" and "WallEndRight" over the outermost wall column of a stretch whose neighbour on that side is floor or a wall that stands further back;
/// pivot: the wall's lower left or lower right corner.</item>
/// <item>On each floor cell the four pieces "Rooms/Shade/…": see <see cref="ContactShade"/>.</item>
/// <item>In each empty cell, for each border its layer says, a stretch of 32 pixels of "BorderLower", "BorderUpper", "BorderLeft" or "BorderRight" (128 long), and then the corners
/// "CornerConvexLowerRight" … "CornerConcaveUpperLeft". Names end in the side on which the room lies, as the layers' orientations do. Borders: the pivot lies on the outline,
/// where the strip begins. Corners: the pivot is the corner of the cell that touches the room.</item>
/// </list>
/// </summary>
internal static class Shell
{
    private const int Depth = 8;                                    // pixels a border reaches into the ink
    private static readonly string[] Corners = ["LowerRight", "UpperRight", "UpperLeft", "LowerLeft"];

    /// <param name="rim">Ramp of the bright line around the room.</param>
    /// <param name="wallEnd">The left or right end of a wall that stops in the room.</param>
    public static void Fill(Sketchbook book, string look, string rim, Func<Picture>[] floors, Func<Picture>[] walls, Func<bool, Picture> wallEnd)
    {
        string path = $"Rooms/{look}/";
        for (int i = 0; i < floors.Length; i++) book.Add($"{path}Floor{i + 1}", 0, 0, floors[i]);
        for (int i = 0; i < walls.Length; i++) book.Add($"{path}Wall{i + 1}", 0, 0, walls[i]);
        book.Add($"{path}Top", 0, 0, () => Top(rim));
        book.Add($"{path}WallEndLeft", 0, Faces.Height, () => wallEnd(true));
        book.Add($"{path}WallEndRight", Faces.EndWidth, Faces.Height, () => wallEnd(false));

        book.Add($"{path}BorderLower", 0, Depth, () => Picture.Of(Floors.Size, Depth, (x, y) => Rim(rim, Depth - 1 - y, x)));
        book.Add($"{path}BorderUpper", 0, 0, () => Picture.Of(Floors.Size, Depth, (x, y) => Rim(rim, y, x + 31, front: true)));
        book.Add($"{path}BorderRight", Depth, 0, () => Picture.Of(Depth, Floors.Size, (x, y) => Rim(rim, Depth - 1 - x, y + 57)));
        book.Add($"{path}BorderLeft", 0, 0, () => Picture.Of(Depth, Floors.Size, (x, y) => Rim(rim, x, y + 83)));
        foreach (var side in Corners)
        {
            bool lower = side.StartsWith("Lower"), right = side.EndsWith("Right");
            int footX = right ? Depth : 0, footY = lower ? Depth : 0;
            (int Across, int Down) Away(int x, int y) => (right ? Depth - 1 - x : x, lower ? Depth - 1 - y : y);
            book.Add($"{path}CornerConvex{side}", footX, footY, () => Picture.Of(Depth, Depth, (x, y) =>
            {
                var (across, down) = Away(x, y);
                return Rim(rim, Math.Max(across, down), across - down, !lower);
            }));
            book.Add($"{path}CornerConcave{side}", footX, footY, () => Picture.Of(Depth, Depth, (x, y) =>
            {
                var (across, down) = Away(x, y);
                uint colour = Rim(rim, Math.Min(across, down), across + down, !lower && down == 0);
                return colour == 0 ? Picture.Solid | Palette.Ink : colour;
            }));
        }
    }

    /// <summary>One bright pixel, then some ragged ones, then nothing.</summary>
    private static uint Rim(string ramp, int distance, int along, bool front = false)
    {
        if (distance == 0) return Floors.Tone(ramp, front ? 4 : 3);
        int ragged = 1 + (int)(Noise.Smooth(along / 8f, 0, 5, 16) * 2.6f);
        return distance <= ragged ? Floors.Tone(ramp, 1) : distance == ragged + 2 ? Floors.Tone(ramp, 0) : 0;
    }

    /// <summary>Ink with the faintest trace of masonry.</summary>
    private static Picture Top(string ramp) => Picture.Of(Floors.Size, Floors.Size, (x, y) =>
        Noise.At(x / 8, y / 4, 7) > .92f && (y % 4 == 0 || x % 8 == 0) ? Floors.Tone(ramp, 0) : Picture.Solid | Palette.Ink);
}
