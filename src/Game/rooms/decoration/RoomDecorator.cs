/// <summary>
/// Hangs paintings, scatters stains and lays things on the floor, at random but only where they fit. It works on the room's tiles and on the boxes of what
/// stands there, so it needs neither physics nor an active room.
/// </summary>
internal sealed class RoomDecorator
{
    private const float spaceBetweenPaintings = .2f, landscapePaintingAboveWallCenterShift = .15f;        // units
    private const float PaintingStep = .2f, SmallStep = .25f;
    private const float WallMiddle = 1;                             // above the floor

    private readonly Room room;
    private readonly RoomConfig conf;
    private readonly RoomTile[] floorTiles, wallTiles;
    private readonly RoomItem[] items;
    private readonly Bounds[] doors;
    private readonly List<Decoration> placed = [];
    private readonly List<(string Template, Bounds Box)> hung = [];

    private RoomDecorator(Room room)
    {
        (this.room, conf) = (room, room.config);
        (floorTiles, wallTiles) = (room.map.GetFloorTiles(), room.map.GetBaseWallTiles());
        floorTiles.Shuffle();
        wallTiles.Shuffle();
        items = [.. room.Object.GetAllBelow<RoomItem>(inactive: true)];
        doors = [.. room.doors.Select(d => d.GetFullTileset()).Select(tiles => new Bounds(
            new(tiles.Min(t => t.x), tiles.Min(t => t.y)), new(tiles.Max(t => t.x) + 1, tiles.Max(t => t.y) + 1)))];
    }

    /// <summary>What is drawn into the room's picture; what moves or shines is put into the room at once.</summary>
    public static List<Decoration> Decorate(Room room)
    {
        var decorator = new RoomDecorator(room);
        decorator.Decorate();
        return decorator.placed;
    }

    private void Decorate()
    {
        AddPaintings();
        AddStains(RandomObjectList.bloodFloor, conf.bloodFloor, onWall: false);
        AddStains(RandomObjectList.bloodWall, conf.bloodWall, onWall: true);
        AddStains(RandomObjectList.graffityWall, conf.graffityWall, onWall: true);
        AddStains(RandomObjectList.sootFloor, conf.sootFloor, onWall: false);
        AddStains(RandomObjectList.sootWall, conf.sootWall, onWall: true);
        AddLarge([.. RandomObjectList.graffityFloor.Select(sprite => new ViewItemProperty { sprite = sprite })], conf.graffityFloor, gap: 0);
        AddLarge(conf.largeNonIntrctvFloorObjs, conf.largeFloorObjs, gap: 1);
        Place(conf.smallNonIntrctvFloorObjs, conf.smallFloorObjs, floorTiles, recycle: true, FindSmallPlace);
    }

    /// <summary>Tries the looks in a random order, those that must be apart first, until enough are placed. One that fits nowhere is not tried again.</summary>
    private static void Place(ViewItemProperty[] looks, int count, RoomTile[] onTiles, bool recycle, Func<ViewItemProperty, List<RoomTile>, bool> isPlaced)
    {
        if (count == 0) return;
        List<RoomTile> tiles = [.. onTiles];
        var left = Shuffled(looks);
        for (int index = 0, done = 0; done < count && left.Count > 0;)
        {
            if (index >= left.Count)
            {
                if (!recycle) return;
                left = Shuffled(left);
                index = 0;
            }
            if (!isPlaced(left[index], tiles)) left.RemoveAt(index);
            else (index, done) = (index + 1, done + 1);
        }
    }

    private static List<ViewItemProperty> Shuffled(IEnumerable<ViewItemProperty> looks)
    {
        List<ViewItemProperty> order = [.. looks];
        order.Shuffle();
        return [.. order.OrderByDescending(look => look.apart)];
    }

    // ---- walls

    private void AddPaintings() => Place(conf.paintingsSprites, conf.paintings, wallTiles, conf.recyclePaintings, FindPaintingPos);

    private bool FindPaintingPos(ViewItemProperty look, List<RoomTile> tiles)
    {
        var picture = Decoration.BoundsOf(look.Picture, default);
        float half = picture.size.X / 2 + spaceBetweenPaintings;
        float height = look.onFloor ? -picture.min.Y + look.offsetPixels * PixelHelper.pixelSizeOfUnit
            : WallMiddle + (picture.size.Y >= picture.size.X ? 0 : landscapePaintingAboveWallCenterShift);
        foreach (var tile in tiles)
            for (float shift = 0; shift <= 1; shift += PaintingStep)
            {
                var at = new Vector2(tile.x + shift + picture.size.X / 2, tile.y + height);
                if (!IsWall(at.X, tile.y) || !IsWall(at.X - half, tile.y) || !IsWall(at.X + half, tile.y)) continue;
                var box = Grown(picture.Moved(at), spaceBetweenPaintings);
                if (hung.Exists(h => h.Box.Overlaps(h.Template == look.sourceObject ? Grown(box, look.apart) : box)) || doors.Any(box.Overlaps) || items.Any(i => i.obscuresWall && Local(i.Picture).Overlaps(box))) continue;
                Hang(look, PixelHelper.SnapToPixel(at));
                hung.Add((look.sourceObject, picture.Moved(at)));
                tiles.Remove(tile);
                return true;
            }
        return false;
    }

    private void Hang(ViewItemProperty look, Vector2 at)
    {
        if (look.sourceObject == "") placed.Add(new(DecorationLayer.Wall, look.sprite, at, FlipX: false));
        else Template.Get(look.sourceObject).Make(room.wallsContainer, room.Object.position + at);
    }

    private bool IsWall(float x, int y) => room.map.GetTile((int)MathF.Floor(x), y) is { isBaseWall: true };

    // ---- stains

    private void AddStains(string[] sprites, int count, bool onWall)
    {
        var tiles = onWall ? wallTiles : floorTiles;
        if (count == 0 || tiles.Length == 0) return;
        string[] order = [.. sprites];
        order.Shuffle();
        for (int i = 0; i < count; i++)
        {
            var sprite = order[i % order.Length];
            bool flip = RandomHelper.Coin();
            var (size, tile) = (Decoration.BoundsOf(sprite, default).size, tiles[RandomHelper.Index(tiles.Length)]);
            const int wallPiece = 2;                                // tiles
            float x = RandomHelper.Float(size.X / 2, 1 - size.X / 2), y = RandomHelper.Float(size.Y / 2, (onWall ? wallPiece : 1) - size.Y / 2);
            var at = PixelHelper.SnapToPixel(tile.pos + new Vector2(x, y));
            placed.Add(new(onWall ? DecorationLayer.Wall : DecorationLayer.FloorStain, sprite, at, flip, Within: onWall ? WallAround(tile) : null));
        }
    }

    /// <summary>The stretch of wall that a tile belongs to.</summary>
    private Rectangle WallAround(RoomTile tile)
    {
        int from = tile.x, to = tile.x + 1;
        while (IsWall(from - 1, tile.y)) from--;
        while (IsWall(to, tile.y)) to++;
        return new(from, tile.y, to - from, conf.wallHeight);
    }

    // ---- floor

    private void AddLarge(ViewItemProperty[] looks, int count, int gap) =>
        Place(looks, count, floorTiles, recycle: true, (look, tiles) => FindLargePlace(look, tiles, gap));

    private bool FindLargePlace(ViewItemProperty look, List<RoomTile> tiles, int gap)
    {
        bool flip = look.flip is SpriteFlip.Yes or SpriteFlip.XOnly && RandomHelper.Coin();
        foreach (var tile in tiles)
        {
            var at = tile.pos + new Vector2(.5f);
            var box = Decoration.BoundsOf(look.sprite, at, flip);
            bool Admits(Decoration other) => other.Layer != DecorationLayer.LargeOnFloor || !other.Bounds.Overlaps(box) ||
                look.overlap == SpriteOverlap.Yes && other.Sprite != look.sprite || look.overlap == SpriteOverlap.NoSelf && other.Sprite != look.sprite;
            if (!IsFloor(Grown(box, gap)) || !placed.TrueForAll(Admits) || items.Any(i => i.nothingUnderneath && Local(i.Ground).Overlaps(box))) continue;
            placed.Add(new(DecorationLayer.LargeOnFloor, look.sprite, at, flip, look.isShininess ? look.shininiss : Decoration.AsBelow));
            tiles.Remove(tile);
            return true;
        }
        return false;
    }

    private bool FindSmallPlace(ViewItemProperty look, List<RoomTile> tiles)
    {
        bool flip = RandomHelper.Coin();
        var shape = Decoration.BoundsOf(look.sprite, default, flip);
        foreach (var tile in tiles)
            for (float dx = 0; dx <= 1; dx += SmallStep)
                for (float dy = 0; dy <= 1; dy += SmallStep)
                {
                    var at = PixelHelper.SnapToPixel(tile.pos + new Vector2(dx, dy) - shape.min);
                    var box = shape.Moved(at);
                    if (!IsFloor(box) || items.Any(i => Local(i.Ground).Overlaps(box))) continue;
                    placed.Add(new(DecorationLayer.SmallOnFloor, look.sprite, at, flip));
                    tiles.Remove(tile);
                    return true;
                }
        return false;
    }

    private bool IsFloor(Bounds box)
    {
        const float inside = .01f;
        for (int x = (int)MathF.Floor(box.min.X + inside); x < box.max.X - inside; x++)
            for (int y = (int)MathF.Floor(box.min.Y + inside); y < box.max.Y - inside; y++) if (!conf.area.IsFloor(x, y)) return false;
        return true;
    }

    private Bounds Local(Bounds inWorld) => inWorld.Moved(-room.Object.position);

    private static Bounds Grown(Bounds box, float by) => new(box.min - new Vector2(by), box.max + new Vector2(by));
}
