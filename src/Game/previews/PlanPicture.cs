using ZoneGeneration;

/// <summary>The plan of a zone from above: rooms in the floor of their style, corridors as stone, doors dark.</summary>
internal static class PlanPicture
{
    private const string Corridor = "Rooms/Crypt/Floor2", Door = "Rooms/House/Top";

    public static RoomPicture Of(ZoneGenerationState plan)
    {
        var picture = new RoomPicture();
        foreach (var corridor in plan.corridors.Where(c => c.IsWay))
        {
            if (!corridor.IsBent) Fill(corridor.rect);
            else
            {
                Fill(corridor.rect1);
                Fill(corridor.rect2);
            }
        }
        foreach (var room in plan.rooms)
            for (int x = 0; x < room.config.area.width; x++)
                for (int y = 0; y < room.config.area.height; y++)
                    if (room.config.area.IsFloor(x, y)) picture.Fill(room.config.baseStyle!.floor[0].sprite, new(room.pos.x + x, room.pos.y + y, 1, 1));
        foreach (var end in plan.corridors.Where(c => c.IsWay).SelectMany(c => c.doors))
        {
            var side = end.orientation;
            int inside = end.line - (side.Sign() > 0 ? 1 : 0);
            var tiles = side.Box(end.from, end.to, inside, inside + 1);
            picture.Fill(Door, new(tiles.xMin, tiles.yMin, tiles.width, tiles.height));
        }
        return picture;

        void Fill(MinMaxCoord tiles) => picture.Fill(Corridor, new(tiles.xMin, tiles.yMin, tiles.width, tiles.height));
    }
}
