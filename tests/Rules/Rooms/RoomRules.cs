/// <summary>What makes a room playable: room for walls, ways wide enough, free doors, foes at a distance.</summary>
internal sealed class RoomRules
{
    private const int DoorFree = 2, FoeFromDoor = 4, HotFromDoor = 3, Sight = 40;     // tiles
    private static readonly string[] Hot =
        ["Props/PowderBarrel", "Props/BurningBarrel", "Props/AcidBarrel", "Props/LightningPole", "Traps/ParasiteEggs", "Enemies/TentacleTrap"];

    private readonly RoomConfig room;
    private readonly RoomMapText map;
    private readonly HashSet<RoomCoord> floor, solid, ground = [], beyond;
    private readonly Dictionary<RoomCoord, string> pieces = [];
    private readonly List<string> faults = [];

    private RoomRules(string name)
    {
        room = RoomNames.Get(name);
        var file = $"Rooms/{name}.room";
        var lines = Resources.Text(file)!.ReplaceLineEndings("\n").Split('\n');
        map = new(file, lines);
        var signs = lines.Skip(map.End).Select(l => l.Split(' ', StringSplitOptions.RemoveEmptyEntries))
            .Where(w => w.Length > 1 && w[0].Length == 1).ToDictionary(w => w[0][0], w => w[1]);
        foreach (var (tile, sign) in map.Floor) if (char.IsAsciiLetter(sign) && signs[sign].Contains('/')) pieces[tile] = signs[sign];
        floor = [.. map.Floor.Keys];
        beyond = [.. Square(-1, -1, room.area.width + 2, room.area.height + 2).Where(t => !floor.Contains(t))];
        solid = [.. pieces.Where(p => IsSolid(p.Value)).Select(p => p.Key)];
    }

    /// <summary>Everything that is wrong with a room, each with file, line and column.</summary>
    public static List<string> FaultsOf(string name)
    {
        var rules = new RoomRules(name);
        rules.CheckWalls();
        rules.CheckLetters();
        rules.CheckShifts();
        rules.CheckHung();
        rules.CheckWays();
        rules.CheckDoors();
        rules.CheckMarks();
        return rules.faults;
    }

    private void Say(RoomCoord tile, string fault) => faults.Add(map.Fault(tile, fault).Message);

    private RoomCoord Middle => new(room.area.width / 2, room.area.height / 2);

    private static bool IsSolid(string piece) => piece.StartsWith("Props/", StringComparison.Ordinal) || IsNest(piece);
    private static bool IsNest(string piece) => piece.EndsWith("Generator", StringComparison.Ordinal);
    private static bool IsFoe(string piece) => piece.StartsWith("Spawn/", StringComparison.Ordinal) || IsNest(piece);

    private void CheckWalls()
    {
        foreach (var tile in floor)
            if (!floor.Contains(tile + new RoomCoord(0, 1)) && Enumerable.Range(2, room.wallHeight).Any(n => floor.Contains(tile + new RoomCoord(0, n))))
                Say(tile, "no room for the upper wall");
    }

    /// <summary>A look that borrows a common room puts its own post, shelf or table wherever it finds their letters.</summary>
    private void CheckLetters()
    {
        foreach (var (tile, piece) in pieces)
            if (room.type == RoomType.Common && "PSTDI".Contains(map.Floor[tile]) && !IsSolid(piece))
                Say(tile, $"{piece} lies flat, but in another look furniture would stand there: give it another letter");
    }

    private void CheckShifts()
    {
        const float Half = .3f, ToBrood = 1.1f;                     // units; also below a rat hole, which some looks replace by a vault
        Vector2[] corners = [new(Half, Half), new(Half, -Half), new(-Half, Half), new(-Half, -Half)];
        foreach (var piece in room.roomProps.Concat(room.enemies).Concat(room.objects).Where(piece => !IsHung(piece) && !IsMark(piece)))
            if (!Array.TrueForAll(corners, corner => LineHelper.PolyContainsPoint(room.floorVerts, piece.pos + corner)))
                Say((RoomCoord)piece.pos, $"{piece.templateName} stands in the wall");
        foreach (var nest in room.enemies.Where(piece => IsNest(piece.templateName)))
            if (!LineHelper.PolyContainsPoint(room.floorVerts, nest.pos - new Vector2(0, ToBrood)))
                Say((RoomCoord)nest.pos, $"{nest.templateName} lets its brood out into the wall, where nobody can reach it");
    }

    private static bool IsMark(RoomObject piece) => piece.templateName.StartsWith("Marks/", StringComparison.Ordinal);
    private static bool IsHung(RoomObject piece) => piece.templateName.StartsWith("Walls/", StringComparison.Ordinal);

    /// <summary>A hung piece needs wall behind its whole width, and no door may come there.</summary>
    private void CheckHung()
    {
        foreach (var piece in room.objects.Where(IsHung))
        {
            var sprite = Sprites.Find(Sprites.FindLook(piece.templateName)!.clips["Idle"].frames[0].sprite)!;
            float left = piece.pos.X - sprite.pivotX / 32f, right = left + sprite.width / 32f;
            int foot = (int)piece.pos.Y;
            bool IsWall(int x) => floor.Contains(new(x, foot - 1)) && !floor.Contains(new(x, foot))
                && !room.doorAreas.Any(a => a.orientation == DoorOrientation.Top && a.start.y == foot && x >= a.start.x && x < a.end.x);
            for (int x = (int)MathF.Floor(left); x < right; x++)
                if (!IsWall(x)) Say(new(x, foot - 1), $"{piece.templateName} hangs over a door or beyond its wall");
        }
    }

    /// <summary>Big foes need ways two tiles wide, and what looks like a gap must be one.</summary>
    private void CheckWays()
    {
        foreach (var at in TouchingCorners([.. solid, .. beyond])) Say(at, "looks like a gap and is none");
        HashSet<RoomCoord> free = [.. floor.Except(solid)], wide = [.. free.Where(t => Square(t.x, t.y, 2, 2).All(free.Contains))];
        foreach (var tile in wide.Select(t => Spread(wide, t)).MaxBy(w => w.Count) ?? []) ground.UnionWith(Square(tile.x, tile.y, 2, 2));
        foreach (var lost in free.Except(ground).Take(1)) Say(lost, "cut off or one tile wide");
        var shut = beyond.Union(floor.Except(ground)).ToHashSet();
        if (pieces.Values.Count(IsFoe) > 2 && Spread(shut, new(-1, -1), corners: true).Count == shut.Count) Say(Middle, "nothing to run round");
        if (pieces.ContainsValue("Spawn/AnyRanged") && !ground.Contains(Middle)) Say(Middle, "shooters need floor in the middle");
    }

    private void CheckDoors()
    {
        if (room is { type: RoomType.First, doorAreas.Length: 0 } && IsWholeZone()) return;
        var sides = room.doorAreas.Where(a => !a.isDecorative).Select(a => a.orientation).ToArray();
        if (sides.Length < 2 || room.type == RoomType.Common && sides.Distinct().Count() < 3)
            Say(Middle, "too few door areas: two, and a common room on three sides");
        foreach (var area in room.doorAreas) CheckDoor(area);
    }

    private void CheckDoor(DoorArea area)
    {
        var side = area.orientation;
        int inside = side.Out(area.start) - (side.Sign() > 0 ? 1 : 0), from = side.Along(area.start), to = side.Along(area.end);
        if (area.length < room.GetDoorPassageSize(side)) Say(area.start, $"{side} door is shorter than its passage");
        if (LooksAtFloor(side, inside, from, to)) Say(area.start, $"{side} door looks at its own room");
        for (int along = from; along < to; along++)
            for (int n = 0; n < DoorFree; n++)
                if (side.At(along, inside - n * side.Sign()) is var tile && !IsBare(tile)) Say(tile, $"something stands where the {side} door opens");
        CheckDistances(area, side, from, to);
        var start = (RoomCoord)room.playerIniCoord;
        if (room.setPlayerCoord && !area.isDecorative && side.Out(start) == inside && side.Along(start) >= from && side.Along(start) < to)
            Say(area.start, $"a hero who starts here is stung by the seal of the {side} door");
        if (area.obligRoom is { } named && !named.doorAreas.Any(a => a.IsPair(area))) Say(area.start, $"{named} has no door that faces the {side} door");
    }

    /// <summary>Whether the room goes on somewhere before a door, or right beside the way that leads out of it.</summary>
    private bool LooksAtFloor(DoorOrientation side, int inside, int from, int to)
    {
        var (below, above) = side.IsHorizontal() ? (1, 1) : (2, 4);
        for (int along = from - below; along < to + above; along++)
            for (int n = 1; n <= Sight; n++)
                if (floor.Contains(side.At(along, inside + n * side.Sign()))) return true;
        return false;
    }

    private bool IsBare(RoomCoord tile) =>
        ground.Contains(tile) && (!pieces.TryGetValue(tile, out var piece) || piece.StartsWith("Objects/", StringComparison.Ordinal));

    /// <summary>No zone lists it beside other rooms, so it needs no doors.</summary>
    private bool IsWholeZone() => Resources.LoadAll<ZoneConfig>(ZoneConfig.zonesPatch).TrueForAll(zone => zone.rooms.Length == 1 || !zone.rooms.Contains(room));

    /// <summary>From every place where a hero may arrive.</summary>
    private void CheckDistances(DoorArea area, DoorOrientation side, int from, int to)
    {
        var line = area.points[0];
        IEnumerable<Vector2> places = side switch
        {
            DoorOrientation.Top => Enumerable.Range(from, to - from - 1).Select(x => new Vector2(x + 1, line.Y)),
            DoorOrientation.Bottom => Enumerable.Range(from, to - from - 1).Select(x => new Vector2(x + 1, line.Y + .75f)),
            _ => Enumerable.Range(from, to - from).Select(y => new Vector2(line.X - side.Sign() * .5f, y + 1)),
        };
        foreach (var (tile, piece) in pieces)
        {
            int least = Hot.Contains(piece) ? HotFromDoor : IsFoe(piece) ? FoeFromDoor : 0;
            if (places.Any(at => Vector2.Distance(at, tile.ToVector2() + new Vector2(.5f)) < least))
                Say(tile, $"{piece} is nearer than {least} to the {side} door");
        }
    }

    private void CheckMarks()
    {
        var exit = room.setPortalCoord ? (RoomCoord)room.portalCoord : Middle;
        if (room.type == RoomType.Final && !ground.Contains(exit)) Say(exit, "the exit stands in the way or in the void");
        if (room.type == RoomType.First && !room.setPlayerCoord && !room.doorAreas.Any(a => a.isPlayerSpawnPoint)) Say(Middle, "no place to start");
    }

    private static IEnumerable<RoomCoord> Square(int x, int y, int width, int height) =>
        from i in Enumerable.Range(x, width) from j in Enumerable.Range(y, height) select new RoomCoord(i, j);

    private static IEnumerable<RoomCoord> TouchingCorners(HashSet<RoomCoord> tiles)
    {
        foreach (var (x, y) in tiles)
        {
            bool right = tiles.Contains(new(x + 1, y)), above = tiles.Contains(new(x, y + 1)), left = tiles.Contains(new(x - 1, y));
            if (!right && !above && tiles.Contains(new(x + 1, y + 1))) yield return new(x + 1, y + 1);
            if (!left && !above && tiles.Contains(new(x - 1, y + 1))) yield return new(x, y + 1);
        }
    }

    private static HashSet<RoomCoord> Spread(HashSet<RoomCoord> tiles, RoomCoord start, bool corners = false)
    {
        var (seen, todo) = (new HashSet<RoomCoord> { start }, new Stack<RoomCoord>([start]));
        while (todo.TryPop(out var at))
            foreach (var next in Square(at.x - 1, at.y - 1, 3, 3))
                if ((corners || next.x == at.x || next.y == at.y) && tiles.Contains(next) && seen.Add(next)) todo.Push(next);
        return seen;
    }
}
