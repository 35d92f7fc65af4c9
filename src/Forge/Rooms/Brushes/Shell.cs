namespace Forge;

/// <summary>
/// What a room's picture is composed of, for one look. The picture is a grid of cells of 32 pixels: floor, wall (two cells above each floor stretch of a column) or empty.
/// Patterns are read at the cell's place in the world, modulo their size, so no grid shows; all else is laid with its pivot on the point named here. In this order:
/// <list type="number">
/// <item>Ink everywhere; "Top" (128 x 128) in each empty cell that touches the room, corners included.</item>
/// <item>"Floor1", "Floor2" … (128 x 128) in the floor cells.</item>
/// <item>"Wall1", "Wall2" … (128 x 64) in the wall cells: the column is read at the place in the world, the row counts from the wall's top.</item>
/// <item>"Wall1EndLeft", "Wall1EndRight" …: where the cell beside a wall's lower cell is floor; on the wall's lower corner on that side.</item>
/// <item>"WallFoot" (128 wide), a stretch of 32 for each column of wall, read at the column in the world; its pivot lies on the wall's lower edge. Above or below carpets and stains, as one likes.</item>
/// <item>On each floor cell four pieces "Rooms/Shade/…": see <see cref="ContactShade"/>. A wall cell counts as no floor.</item>
/// <item>Passages of doors: floor and wall cells as above, then the dark of <see cref="DoorMagic"/>.</item>
/// <item>In each empty cell, for each side on which it touches the room: 32 pixels of "BorderLower", "BorderUpper", "BorderLeft" or "BorderRight" (128 long, read at the place in the world),
/// named after the side on which the room lies. The pivot lies on the line between cell and room, the strip reaches into the empty cell.</item>
/// <item>Over them the corners "CornerConvexLowerRight" … "CornerConcaveUpperLeft", named after the diagonal on which the room lies; the pivot is the cell's corner on that diagonal.
/// Convex: only the diagonal cell is occupied. Concave: both cells beside it, too.</item>
/// </list>
/// Pieces whose alpha is below 254 are blended, except puddles: see <see cref="Decals.Puddle"/>.
/// </summary>
internal static class Shell
{
    private const int Depth = 8;                                    // pixels a border reaches into the ink
    private const int FootUp = 14, FootDown = 26;                   // pixels that growth climbs and creeps
    private static readonly string[] Corners = ["LowerRight", "UpperRight", "UpperLeft", "LowerLeft"];

    /// <param name="rim">Ramp of the bright line around the room.</param>
    /// <param name="growth">Colours of moss, weed or dust, from the rim inwards.</param>
    /// <param name="walls">Each with its left or right end, for where it stops in the room.</param>
    public static void Fill(Sketchbook book, string look, string rim, Func<Picture>[] floors, (Func<Picture> Face, Func<bool, Picture> End)[] walls, uint[] growth)
    {
        string path = $"Rooms/{look}/";
        for (int i = 0; i < floors.Length; i++) book.Add($"{path}Floor{i + 1}", 0, 0, floors[i]);
        for (int i = 0; i < walls.Length; i++)
        {
            var (wall, (face, end)) = ($"{path}Wall{i + 1}", walls[i]);
            book.Add(wall, 0, 0, face);
            book.Add(wall + "EndLeft", 0, Faces.Height, () => end(true));
            book.Add(wall + "EndRight", Faces.EndWidth, Faces.Height, () => end(false));
        }
        book.Add($"{path}Top", 0, 0, () => Top(rim));
        book.Add($"{path}WallFoot", 0, FootUp, () => Foot(growth));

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

    private static Picture Foot(uint[] growth) => Picture.Of(Floors.Size, FootUp + FootDown, (x, y) =>
    {
        int away = y < FootUp ? (FootUp - y) * 2 : y - FootUp;
        float thick = Noise.Cloud(x / 12.8f, y / 10f, 21, 10) - .56f - away * .006f;
        return thick > 0 && Noise.At(x / 2, y, 3) > .25f ? Picture.Solid | growth[Math.Min(growth.Length - 1, (int)(thick * 12 * growth.Length))] : 0;
    });

    /// <summary>Ink with the faintest trace of masonry.</summary>
    private static Picture Top(string ramp) => Picture.Of(Floors.Size, Floors.Size, (x, y) =>
        Noise.At(x / 8, y / 4, 7) > .92f && (y % 4 == 0 || x % 8 == 0) ? Floors.Tone(ramp, 0) : Picture.Solid | Palette.Ink);
}
