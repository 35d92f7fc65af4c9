using System.Diagnostics;

/// <summary>Hangs paintings, scatters stains and lays things on the floor, at random but only where they fit.</summary>
internal sealed class RoomDecorator
{
    private const float spaceBetweenPaintings = .2f, landscapePaintingAboveWallCenterShift = .15f;        // units
    private const float PaintingStep = .2f, SmallStep = .25f;
    private const float FloorRim = .15f;                            // units of floor that the frame of a lower or side wall covers
    private const float WallMiddle = 1;                             // above the floor

    private readonly RoomConfig conf;
    private readonly RoomSpace space;
    private readonly RoomTile[] shuffledFloorTiles, shuffledWallTiles;
    private readonly List<Decoration> placed = [];

    public RoomDecorator(Room room, RoomSpace space)
    {
        conf = room.config;
        this.space = space;
        shuffledFloorTiles = room.map.GetFloorTiles();
        shuffledWallTiles = room.map.GetBaseWallTiles();
        shuffledFloorTiles.Shuffle();
        shuffledWallTiles.Shuffle();
    }

    /// <summary>Returns the decorations to draw into the room's picture.</summary>
    public List<Decoration> Decorate(RoomPostprocessTime time)
    {
        var watch = Stopwatch.StartNew();
        AddPaintings();
        time.paintings += Lap(watch);
        AddStainsOfType(RandomObjectList.bloodFloor, conf.bloodFloor, SpriteLocation.Floor);
        AddStainsOfType(RandomObjectList.bloodWall, conf.bloodWall, SpriteLocation.Wall);
        AddStainsOfType(RandomObjectList.graffityWall, conf.graffityWall, SpriteLocation.Wall);
        AddStainsOfType(RandomObjectList.sootFloor, conf.sootFloor, SpriteLocation.Floor);
        AddStainsOfType(RandomObjectList.sootWall, conf.sootWall, SpriteLocation.Wall);
        time.stains += Lap(watch);
        var graffiti = RandomObjectList.graffityFloor.Select(s => new SpriteProps { sprite = s, overlap = SpriteOverlap.No, flip = SpriteFlip.Yes });
        AddLargeNonIntrctvFloorObjs([.. graffiti], conf.graffityFloor, gap: 0);
        AddLargeNonIntrctvFloorObjs(conf.largeNonIntrctvFloorObjs, conf.largeFloorObjs, gap: 1);
        AddSmallNonIntrctvFloorObjs();
        time.floorObjs += Lap(watch);
        return placed;
    }

    private static long Lap(Stopwatch watch)
    {
        long milliseconds = watch.ElapsedMilliseconds;
        watch.Restart();
        return milliseconds;
    }

    /// <summary>Tries the looks in a random order until enough are placed, each on a tile of its own. One that fits nowhere is not tried again.</summary>
    /// <param name="recycle">Called when each look has had its turn; says whether they take another.</param>
    /// <param name="search">For each look, finds its place at a tile; null where it doesn't fit.</param>
    private void Place(
        SpriteProps[] looks, int count, RoomTile[] onTiles, Func<List<SpriteProps>, bool> recycle, Func<SpriteProps, Func<RoomTile, Decoration?>> search)
    {
        if (count == 0) return;
        List<RoomTile> tiles = [.. onTiles];
        List<SpriteProps> left = [.. looks];
        left.Shuffle();
        int index = 0, done = 0;
        while (done < count && left.Count > 0)
        {
            if (index == left.Count)
            {
                if (!recycle(left)) return;
                index = 0;
            }
            var find = search(left[index]);
            var (tile, thing) = tiles.Select(free => (free, Found: find(free))).FirstOrDefault(static spot => spot.Found != null);
            if (thing == null)
            {
                left.RemoveAt(index);
                continue;
            }
            tiles.Remove(tile);
            placed.Add(thing);
            if (thing.Layer != DecorationLayer.LargeOnFloor) space.Take(thing.Bounds);
            index++;
            done++;
        }
    }

    // ---- walls

    private void AddPaintings() =>
        Place(conf.paintingsSprites, conf.paintings, shuffledWallTiles, RecyclePaintings, look => tile => FindPaintingPos(look, tile));

    private bool RecyclePaintings(List<SpriteProps> looks)
    {
        if (conf.recyclePaintings) looks.Shuffle();
        return conf.recyclePaintings;
    }

    private Decoration? FindPaintingPos(SpriteProps look, RoomTile tile)
    {
        var shape = Decoration.BoundsOf(look.sprite, default);
        float height = look.onFloor ? -shape.min.Y + look.offsetPixels * PixelHelper.pixelSizeOfUnit
            : WallMiddle + (shape.size.Y >= shape.size.X ? 0 : landscapePaintingAboveWallCenterShift);
        for (float shift = 0; shift <= 1; shift += PaintingStep)
        {
            var at = PixelHelper.SnapToPixel(tile.pos + new Vector2(shift - shape.min.X, height));
            if (space.IsFreeWall(shape.Moved(at).Grown(spaceBetweenPaintings), tile.y)) return new(DecorationLayer.Wall, look.sprite, at, Posture: default);
        }
        return null;
    }

    // ---- stains

    private void AddStainsOfType(string[] sprites, int count, SpriteLocation location)
    {
        string[] order = [.. sprites];
        order.Shuffle();
        for (int i = 0; i < count; i++) AddStain(order[i % order.Length], location);
    }

    private void AddStain(string sprite, SpriteLocation location)
    {
        if (location == SpriteLocation.Any) throw new ArgumentException("Wrong location");
        bool onWall = location == SpriteLocation.Wall, flip = RandomHelper.Coin();
        var tiles = onWall ? shuffledWallTiles : shuffledFloorTiles;
        if (tiles.Length == 0) return;
        var (half, tile) = (Decoration.BoundsOf(sprite, default).size / 2, tiles[RandomHelper.Index(tiles.Length)]);
        float x = RandomHelper.Float(half.X, 1 - half.X), y = RandomHelper.Float(half.Y, (onWall ? RoomConfig.WallPiece : 1) - half.Y);
        var at = PixelHelper.SnapToPixel(tile.pos + new Vector2(x, y));
        placed.Add(new(onWall ? DecorationLayer.WallStain : DecorationLayer.FloorStain, sprite, at, new(flip), Within: onWall ? space.WallAround(tile) : null));
    }

    // ---- floor

    private void AddLargeNonIntrctvFloorObjs(SpriteProps[] looks, int quantity, int gap) =>
        Place(looks, quantity, shuffledFloorTiles, recycle: _ => true, look =>
    {
        var posture = new Posture(
            flipX: look.flip is SpriteFlip.Yes or SpriteFlip.XOnly && RandomHelper.Coin(),
            flipY: look.flip is SpriteFlip.Yes or SpriteFlip.YOnly && RandomHelper.Coin());
        Posture[] tries = look.rotation == SpriteRotation.By90Deg ? [posture, posture.Turned()] : [posture];
        tries.Shuffle();
        return tile => tries.Select(tried => FindLargeNonIntrctvFloorObjPos(look, tried, tile, gap)).FirstOrDefault(static found => found != null);
    });

    private Decoration? FindLargeNonIntrctvFloorObjPos(SpriteProps look, Posture posture, RoomTile tile, int gap)
    {
        float mirror = look.isShininess ? look.shininiss : Decoration.AsBelow;
        var thing = new Decoration(DecorationLayer.LargeOnFloor, look.sprite, tile.pos + new Vector2(.5f), posture, mirror);
        bool Admits(Decoration other) => other.Layer != thing.Layer || !other.Bounds.Overlaps(thing.Bounds) ||
            look.overlap == SpriteOverlap.Yes || look.overlap == SpriteOverlap.NoSelf && other.Sprite != look.sprite;
        return space.IsFloor(thing.Bounds.Grown(gap)) && space.MayBeCovered(thing.Bounds) && placed.TrueForAll(Admits) ? thing : null;
    }

    private void AddSmallNonIntrctvFloorObjs() => Place(conf.smallNonIntrctvFloorObjs, conf.smallFloorObjs, shuffledFloorTiles, recycle: _ => true, look =>
    {
        bool flip = RandomHelper.Coin();
        return tile => FindSmallNonIntrctvFloorObjPos(look, flip, tile);
    });

    private Decoration? FindSmallNonIntrctvFloorObjPos(SpriteProps look, bool flip, RoomTile tile)
    {
        var shape = Decoration.BoundsOf(look.sprite, default, new(flip));
        for (float dx = 0; dx <= 1; dx += SmallStep)
            for (float dy = 0; dy <= 1; dy += SmallStep)
            {
                var at = PixelHelper.SnapToPixel(tile.pos + new Vector2(dx, dy) - shape.min);
                var box = shape.Moved(at);
                if (!space.IsFreeFloor(box) || !space.IsFloor(box.Grown(FloorRim))) continue;
                if (placed.Exists(other => other.Layer == DecorationLayer.LargeOnFloor && other.Bounds.Overlaps(box))) continue;
                return new(DecorationLayer.SmallOnFloor, look.sprite, at, new(flip));
            }
        return null;
    }
}
