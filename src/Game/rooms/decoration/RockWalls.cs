/// <summary>
/// Builds the walls of a cave of single crags and stones. They follow the outline with its steps rounded off, so no tile shows.
/// The same room always gets the same walls, and the game's random numbers are left alone.
/// </summary>
/// <param name="rock">Folder of the pictures "Crag 1" … and "Stone 1" ….</param>
/// <param name="roomFloor">Tiles from the room's origin.</param>
/// <param name="doors">Those that are seen. Each one in a side or in the lower edge gets a niche, and crags that hold its frame.</param>
internal sealed class RockWalls(RoomPicture picture, RoomCoord origin, string rock, RoomCoord[] roomFloor, DoorProps[] doors, int wallHeight)
{
    private const string Shade = "Rooms/Cave/Shade";
    private const int Shapes = 8;
    private const float CragStep = .5f, CragShift = .3f, StoneStep = .5f, StoneRow = .34f, ScanStep = 1 / 16f;         // units
    private const float CragEdge = .5f, StoneEdge = .3f;            // share of open tiles around a place at which the rock begins
    private const float Depth = 1.55f;                              // units from the room at which the stones have faded into the dark
    private const float Mottle = .14f, Recess = .3f;                // how far stones fade by chance, and behind the crags
    private static readonly Color Dark = new(22, 20, 34);

    private static readonly Jamb[]
        SideJambs = [new(.15f, .85f, 0), new(.6f, .6f, 0), new(1, .2f, .1f), new(1.5f, .1f, .4f), new(1.25f, -.45f, .1f), new(1.75f, -.5f, .5f)],
        LowerJambs = [new(1.1f, -1.9f, .1f), new(1.6f, -2, .4f), new(2.05f, -2.15f, .65f)];

    /// <summary>A crag beside a door, in units from the middle of its passage.</summary>
    private readonly record struct Jamb(float Aside, float Up, float Fade);

    private readonly record struct Stamp(string Sprite, Vector2 At, Color Color);

    private readonly HashSet<RoomCoord> floor = [.. roomFloor, .. doors.SelectMany(NicheOf)];
    private readonly HashSet<RoomCoord> open = WithWalls([.. roomFloor, .. doors.SelectMany(NicheOf)], wallHeight);

    /// <summary>The floor and the tiles next to it. Rounded corners uncover parts of those, so they need the floor's pattern.</summary>
    public HashSet<RoomCoord> Ground => [.. floor.SelectMany(tile => Around(tile, 1))];

    public void Paint()
    {
        List<Stamp> stamps = [.. Stones().Concat(Crags()).Concat(doors.SelectMany(Jambs)).OrderByDescending(stamp => stamp.At.Y)];
        foreach (var stamp in stamps.Where(stamp => ShareOf(floor, stamp.At) > 0)) picture.Lay(Shade, origin.ToVector2() + stamp.At);
        foreach (var stamp in stamps) picture.Lay(stamp.Sprite, origin.ToVector2() + stamp.At, stamp.Color, mirror: 0);
    }

    private static RoomCoord[] NicheOf(DoorProps door) => door.orientation switch
    {
        DoorOrientation.Bottom => [.. Enumerable.Range(0, door.width).Select(along => door.localPosition + new RoomCoord(along, -1))],
        DoorOrientation.Left => [door.localPosition - new RoomCoord(1, 0)],
        DoorOrientation.Right => [door.localPosition],
        _ => [],
    };

    private IEnumerable<Stamp> Jambs(DoorProps door)
    {
        var corner = door.localPosition.ToVector2();
        IEnumerable<Stamp> Row(Jamb[] jambs, Vector2 middle, int outwards) =>
            jambs.Select((jamb, i) => new Stamp(Shape("Crag", i, outwards), middle + new Vector2(jamb.Aside * outwards, jamb.Up), Tint(jamb.Fade)));
        return door.orientation switch
        {
            DoorOrientation.Bottom => [.. Row(LowerJambs, corner + Vector2.UnitX, -1), .. Row(LowerJambs, corner + Vector2.UnitX, 1)],
            DoorOrientation.Top => [],
            var side => Row(SideJambs, corner + Vector2.UnitY / 2, side.Sign()),
        };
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
                    yield return new(Shape("Crag", column, (int)y), foot, Color.White);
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
                fade += Chance(column, row, 5) * Mottle;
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
