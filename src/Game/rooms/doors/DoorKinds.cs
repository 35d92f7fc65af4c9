/// <summary>A door in the upper wall. An entering hero stands at its foot.</summary>
public class TopDoor : Door
{
    public override Vector2 GetPlayerPosition() => position + new Vector2(props.width * .5f - .5f, -.5f);
    public override Direction4 GetPlayerDirection() => Direction4.Down;
}

/// <summary>A door in the lower edge; the floor continues below it.</summary>
public class BottomDoor : Door
{
    protected virtual float Step => 1.25f;                          // units that an entering hero stands above it

    public override Vector2 GetPlayerPosition() => position + new Vector2(props.width * .5f - .5f, Step);
    public override Direction4 GetPlayerDirection() => Direction4.Up;
}

/// <summary>A door in a side wall: a row of floor with a wall behind it.</summary>
public abstract class SideDoor : Door
{
    protected bool IsLeft => props.orientation == DoorOrientation.Left;

    public override Vector2 GetPlayerPosition() => position + new Vector2(IsLeft ? 1 : -1, props.width / 2 + .5f);
    public override Direction4 GetPlayerDirection() => IsLeft ? Direction4.Right : Direction4.Left;

    protected RoomCoord[] SideRows(params (int First, int End)[] rows) =>
        props.orientation.IsHorizontal() ? throw new InvalidOperationException("Wrong door orientation") : Rows(rows);
}

public class LeftRightDoor : SideDoor;

// Kinds with larger gates: they claim more of the room around them.

public sealed class GraveyardNewTopDoor : TopDoor { public override RoomCoord[] GetFullTileset() => Lanes(-1, 3, 5); }
public sealed class IceCityTopDoor : TopDoor { public override RoomCoord[] GetFullTileset() => Rows((0, 2), (0, 2), (0, 2)); }
public sealed class InnsmouthTopDoor : TopDoor;
public sealed class CatacombsTopDoor : TopDoor;
public sealed class RlyehTopDoor : TopDoor { public override RoomCoord[] GetFullTileset() => Rows((0, 2), (0, 2), (0, 2), (0, 2)); }
public sealed class NyarlathotepTopDoor : TopDoor { public override RoomCoord[] GetFullTileset() => Lanes(-4, 6, 12); }

public sealed class JungleBottomDoor : BottomDoor
{
    protected override float Step => 2;
    public override RoomCoord[] GetFullTileset() => Lanes(-1, 3, 3);
}

public sealed class IceCityBottomDoor : BottomDoor { public override RoomCoord[] GetPassageTiles() => Lanes(0, 2, 3); }
public sealed class RlyehBottomDoor : BottomDoor { public override RoomCoord[] GetPassageTiles() => Lanes(0, 2, 3); }
public sealed class DesertBottomDoor : BottomDoor { public override RoomCoord[] GetPassageTiles() => Lanes(0, 2, 3); }

public sealed class GraveyardLeftRightDoor : LeftRightDoor;

public sealed class JungleLeftRightDoor : SideDoor
{
    /// <summary>A tree stands over the second column.</summary>
    public override RoomCoord[] GetFullTileset() => SideRows((-2, 3), (-2, 5), (-2, 3), (-2, 3));
}
