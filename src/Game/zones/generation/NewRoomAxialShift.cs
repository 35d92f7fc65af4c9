namespace ZoneGeneration;

public enum ShiftAxis { X = 0, Y = 1 }

/// <summary>The places of a new room on the axis that leads away from a door: from just beyond the door's room to beyond all that is planned.</summary>
internal readonly struct NewRoomAxialShift
{
    public readonly ShiftAxis axis;

    /// <summary>1 or -1.</summary>
    public readonly int direction;
    public readonly int start, end;

    public NewRoomAxialShift(RoomDisposition prevRoomDisp, DoorArea prevRoomDoorArea, RoomConfig newRoomConfig, ZoneGenerationState state, int gap)
    {
        var side = prevRoomDoorArea.orientation;
        axis = side.IsHorizontal() ? ShiftAxis.Y : ShiftAxis.X;
        direction = side.Sign();
        start = Beyond(prevRoomDisp.tiles);
        end = Beyond(state.FindTotalMinRect());

        int Beyond(MinMaxCoord tiles) => side.Sign() > 0
            ? side.Out(new(tiles.xMax, tiles.yMax)) + gap
            : side.Out(new(tiles.xMin, tiles.yMin)) - gap - side.Out(new(newRoomConfig.area.width, newRoomConfig.area.height));
    }

    public bool IsPosWithinRange(int away) => direction > 0 ? away <= end : away >= end;

    public RoomCoord At(int across, int away) => axis == ShiftAxis.Y ? new(across, away) : new(away, across);
}
