namespace Forge;

/// <summary>
/// What a room's picture is composed of, for one look, below "Rooms/LOOK/". Patterns are read at their place in the world, so no grid shows.
/// <list type="bullet">
/// <item>"Floor1" … and "Top", which lies around the room: 128 x 128. "Wall1" …: 128 x 64, with
/// "EndLeft" and "EndRight" for where a wall stops in the room.</item>
/// <item>"WallFoot": what grows along the wall's lower edge, on which its pivot lies.</item>
/// <item>"BorderLower" …: strips along the outline, named after the side on which the room lies.</item>
/// <item>"CornerConvexLowerRight" …: named after the diagonal on which the room lies; the pivot is the corner of the outline.</item>
/// </list>
/// </summary>
/// <param name="Walls">Each with its left or right end.</param>
/// <param name="Growth">Colours of moss, weed or dust, from the rim inwards; none in a place that is swept.</param>
internal sealed record Shell(Func<Picture>[] Grounds, (Func<Picture> Face, Func<bool, Picture> End)[] Walls, Rim Rim, uint[] Growth)
{
    private const int Depth = 12, Creep = 20, Strip = Depth + Creep;                   // pixels a border reaches out, and its growth into the room
    private const int FootUp = 14, FootDown = 26;                   // pixels that growth climbs and creeps
    private static readonly string[] Corners = ["LowerRight", "UpperRight", "UpperLeft", "LowerLeft"];

    /// <summary>What lies around the room, if that is not the dark top of its walls.</summary>
    public Func<Picture> Around { get; init; } = Top;

    /// <summary>No foe ever comes out of its floors.</summary>
    public bool IsPeaceful { get; init; }

    public void Fill(Sketchbook book, string look)
    {
        string path = $"Rooms/{look}/";
        for (int i = 0; i < Grounds.Length; i++) book.AddFloor($"{path}Floor{i + 1}", Grounds[i], IsPeaceful);
        for (int i = 0; i < Walls.Length; i++) AddWall(book, $"{path}Wall{i + 1}", Walls[i].Face, Walls[i].End);
        book.Add($"{path}Top", 0, 0, Around);
        book.Add($"{path}WallFoot", 0, FootUp,
            () => Picture.Of(Floors.Size, FootUp + FootDown, (x, y) => Grown(x, y, y < FootUp ? (FootUp - y) * 2 : y - FootUp)));

        book.Add($"{path}BorderLower", 0, Depth, () => Picture.Of(Floors.Size, Strip, (x, y) => Rim(Depth - 1 - y, x)));
        book.Add($"{path}BorderUpper", 0, Creep, () => Picture.Of(Floors.Size, Strip, (x, y) => Overgrown(y - Creep, x + 32)));
        book.Add($"{path}BorderRight", Depth, 0, () => Picture.Of(Strip, Floors.Size, (x, y) => Overgrown(Depth - 1 - x, y + 64)));
        book.Add($"{path}BorderLeft", Creep, 0, () => Picture.Of(Strip, Floors.Size, (x, y) => Overgrown(x - Creep, y + 96)));
        foreach (var side in Corners)
        {
            AddCorner(book, $"{path}CornerConvex{side}", side, Math.Max);
            AddCorner(book, $"{path}CornerConcave{side}", side, Math.Min);
        }
    }

    public static void AddWall(Sketchbook book, string name, Func<Picture> face, Func<bool, Picture> end)
    {
        book.Add(name, 0, 0, face);
        book.Add(name + "EndLeft", 0, Faces.Height, () => end(true));
        book.Add(name + "EndRight", Faces.EndWidth, Faces.Height, () => end(false));
    }

    /// <param name="distance">From the outline, by the distances from its two lines.</param>
    private void AddCorner(Sketchbook book, string name, string side, Func<int, int, int> distance)
    {
        bool lower = side.StartsWith("Lower"), right = side.EndsWith("Right");
        book.Add(name, right ? Depth : 0, lower ? Depth : 0, () => Picture.Of(Depth, Depth, (x, y) =>
            Rim(distance(right ? Depth - 1 - x : x, lower ? Depth - 1 - y : y), 1) is not 0 and var colour ? colour : Picture.Solid | Palette.Ink));
    }

    private uint Overgrown(int distance, int along) =>
        Rim(distance, along) is not 0 and var rim ? rim : distance < 0 ? Grown(along, distance + 60, -distance * 2) : 0;

    private uint Grown(int x, int y, int away)
    {
        float thick = Noise.Cloud(x / 12.8f, y / 10f, 21, 10) - .54f - away * .006f;
        bool grows = Growth.Length > 0 && thick > 0 && Noise.At(x / 2, y, 3) > .25f;
        return grows ? Picture.Solid | Growth[Math.Min(Growth.Length - 1, (int)(thick * 8 * Growth.Length))] : 0;
    }

    /// <summary>Draws the wall top: ink with a faint trace of masonry.</summary>
    private static Picture Top() => Picture.Of(Floors.Size, Floors.Size, (x, y) =>
        Noise.At(x / 8, y / 4, 7) > .92f && (y % 4 == 0 || x % 8 == 0) ? Floors.Tone("stone", 0) : Picture.Solid | Palette.Ink);
}
