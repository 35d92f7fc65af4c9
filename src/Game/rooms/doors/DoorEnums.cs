public enum DoorState
{
    None = 0, Closed = 1, Open = 2,

    /// <summary>Sealed while the room is not clear.</summary>
    MagicallyClosed = 3,

    /// <summary>Looks like wall until it is used.</summary>
    Secret = 4,
    SecretMagicallyClosed = 5,

    /// <summary>Leads nowhere.</summary>
    Decorative = 6,
}

/// <summary>The wall of the room that a door stands in.</summary>
public enum DoorOrientation { Top = 0, Bottom = 1, Left = 2, Right = 3, LeftRight = 4, NotSet = 5 }

/// <summary>The direction of a door's wall; bent corridors have none.</summary>
public enum DoorGroup { None = 0, Vertical = 1, Horizontal = 2 }
