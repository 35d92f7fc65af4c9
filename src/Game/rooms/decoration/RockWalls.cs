/// <summary>
/// Builds the walls of a cave of single crags and stones. They follow the outline with its steps rounded off, so no tile shows.
/// The same room always gets the same walls, and the game's random numbers are left alone.
/// </summary>
/// <param name="rock">Folder of the pictures "Crag 1" … and "Stone 1" ….</param>
/// <param name="roomFloor">Tiles from the room's origin.</param>
/// <param name="ways">The passages behind its doors; they fade into the dark.</param>
internal sealed class RockWalls(RoomPicture picture, RoomCoord origin, string rock, RoomCoord[] roomFloor, HashSet<RoomCoord> ways, int wallHeight)
{
    private const string Shade = "Rooms/Cave/Shade", Gloom = "Rooms/Cave/Gloom";
    private const int Shapes = 8;
    private const float CragStep = .5f, CragShift = .3f, StoneStep = .5f, StoneRow = .34f, ScanStep = 1 / 16f;         // units
    private const float CragEdge = .5f, StoneEdge = .3f;            // share of open tiles around a place at which the rock begins
    private const float Depth = 1.55f;                              // units from the room at which the stones have faded into the dark
    private const float PassageDepth = 3;                           // the same along a passage
    private const float LitPassage = 2;                             // units of a passage that have a floor
    private const float Mottle = .14f, Recess = .3f;                // how far stones fade by chance, and behind the crags
    private static readonly Color Dark = new(22, 20, 34);

    private readonly record struct Stamp(string Sprite, Vector2 At, Color Color);

    private readonly HashSet<RoomCoord> floor = [.. roomFloor, .. ways];
    private readonly HashSet<RoomCoord> room = WithWalls(roomFloor, wallHeight), open = WithWalls([.. roomFloor, .. ways], wallHeight);

    /// <summary>The tiles next to the floor. Rounded corners uncover parts of them, so they need the floor's pattern.</summary>
    public IEnumerable<RoomCoord> Fringe => floor.SelectMany(tile => Around(tile, 1)).Except(roomFloor)
        .Where(tile => DistanceTo(room, tile.ToVector2() + new Vector2(.5f), PassageDepth) < LitPassage);

    public void Paint()
    {
        foreach (var middle in ways.Select(tile => tile.ToVector2() + new Vector2(.5f)))
            picture.Lay(Gloom, origin.ToVector2() + middle, Color.White * MathF.Min(1, DistanceTo(room, middle, PassageDepth) / LitPassage));
        List<Stamp> stamps = [.. Stones().Concat(Crags()).OrderByDescending(stamp => stamp.At.Y)];
        foreach (var stamp in stamps.Where(stamp => ShareOf(floor, stamp.At) > 0)) picture.Lay(Shade, origin.ToVector2() + stamp.At);
        foreach (var stamp in stamps) picture.Lay(stamp.Sprite, origin.ToVector2() + stamp.At, stamp.Color, mirror: 0);
    }

    /// <summary>They stand wherever the floor ends on its upper side.</summary>
    private IEnumerable<Stamp> Crags()
    {
        int top = floor.Max(tile => tile.y) + 2, bottom = floor.Min(tile => tile.y), right = floor.Max(tile => tile.x) + 1;
        for (int column = (int)(floor.Min(tile => tile.x) / CragStep) - 1; column * CragStep <= right + CragStep; column++)
        {
            float x = (column + (Chance(column, 0, 1) - .5f) * .4f) * CragStep;
            bool wasFloor = false;
            for (float y = bottom; y < top; y += ScanStep)
            {
                bool isFloor = ShareOf(floor, new(x, y)) > CragEdge;
                if (wasFloor && !isFloor)
                {
                    var foot = new Vector2(x, y + (Chance(column, (int)y, 2) - .5f) * CragShift);
                    yield return new(Shape("Crag", column, (int)y), foot, Tint(DistanceTo(room, foot, PassageDepth) / PassageDepth));
                }
                wasFloor = isFloor;
            }
        }
    }

    /// <summary>They lie around floor and crags, darker with each row.</summary>
    private IEnumerable<Stamp> Stones()
    {
        var near = open.SelectMany(tile => Around(tile, 2)).ToHashSet();
        int left = (int)(near.Min(tile => tile.x) / StoneStep), right = (int)((near.Max(tile => tile.x) + 1) / StoneStep);
        int bottom = (int)(near.Min(tile => tile.y) / StoneRow), top = (int)((near.Max(tile => tile.y) + 1) / StoneRow);
        for (int row = bottom; row <= top; row++)
            for (int column = left; column <= right; column++)
            {
                var at = new Vector2((column + (row & 1) * .5f + Chance(column, row, 3) * .5f) * StoneStep, (row + Chance(column, row, 4) * .5f) * StoneRow);
                if (!near.Contains(TileOf(at)) || ShareOf(open, at) > StoneEdge && !IsBehindCrag(at)) continue;
                float fade = DistanceTo(open, at, Depth) / Depth;
                if (fade >= 1) continue;
                fade = MathF.Max(fade, DistanceTo(room, at, PassageDepth) / PassageDepth) + Chance(column, row, 5) * Mottle;
                yield return new(Shape("Stone", column, row), at, Tint(ShareOf(open, at) > CragEdge ? MathF.Max(fade, Recess) : fade));
            }
    }

    /// <summary>Crags differ in height and leave gaps at a step: stones fill the wall behind them.</summary>
    private bool IsBehindCrag(Vector2 at) => ShareOf(floor, at) < StoneEdge && ShareOf(floor, at - Vector2.UnitY) < CragEdge;

    private static Color Tint(float fade) => Color.Lerp(Dark, Color.White, MathF.Min(1, 1.25f * MathF.Pow(MathF.Max(0, 1 - fade), 2)));

    private static HashSet<RoomCoord> WithWalls(RoomCoord[] tiles, int height) =>
        [.. tiles.SelectMany(tile => Enumerable.Range(0, height + 1).Select(up => tile + new RoomCoord(0, up)))];

    private static float DistanceTo(HashSet<RoomCoord> tiles, Vector2 at, float most)
    {
        foreach (var tile in Around(TileOf(at), (int)MathF.Ceiling(most)))
            if (tiles.Contains(tile)) most = MathF.Min(most, Vector2.Distance(at, Vector2.Clamp(at, tile.ToVector2(), tile.ToVector2() + Vector2.One)));
        return most;
    }

    /// <summary>How much of a place's surroundings the tiles cover: a half on a straight edge, and smooth across steps.</summary>
    private static float ShareOf(HashSet<RoomCoord> tiles, Vector2 at)
    {
        static float Weight(float away) => away < .5f ? .75f - away * away : (1.5f - away) * (1.5f - away) / 2;
        var middle = TileOf(at);
        float share = 0;
        for (int x = middle.x - 1; x <= middle.x + 1; x++)
            for (int y = middle.y - 1; y <= middle.y + 1; y++)
                if (tiles.Contains(new(x, y))) share += Weight(MathF.Abs(x + .5f - at.X)) * Weight(MathF.Abs(y + .5f - at.Y));
        return share;
    }

    private static RoomCoord TileOf(Vector2 at) => new((int)MathF.Floor(at.X), (int)MathF.Floor(at.Y));

    private static IEnumerable<RoomCoord> Around(RoomCoord tile, int reach)
    {
        for (int x = -reach; x <= reach; x++)
            for (int y = -reach; y <= reach; y++) yield return tile + new RoomCoord(x, y);
    }

    private string Shape(string kind, int column, int row) => $"{rock}/{kind} {1 + (int)(Chance(column, row, 6) * Shapes)}";

    /// <summary>A hash from 0 to 1.</summary>
    private static float Chance(int column, int row, int purpose)
    {
        uint hash = (uint)(column * 73856093 ^ row * 19349663 ^ purpose * 83492791);
        hash = (hash ^ hash >> 15) * 2246822519;
        return ((hash ^ hash >> 13) & 0xffff) / 65536f;
    }
}
