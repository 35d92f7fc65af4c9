namespace ZoneGeneration;

/// <summary>Which way a corridor leaves its first door.</summary>
public enum Orientation { Top = 0, Bottom = 1, Left = 2, Right = 3 }

public enum CorridorAssignment
{
    /// <summary>Between two doors that face each other.</summary>
    Straight = 0,

    /// <summary>Keeps the space before a door free while the main path is planned.</summary>
    Temporal = 1,

    /// <summary>Keeps the space before a decorative door free for good.</summary>
    ZoneEntry = 2,

    /// <summary>Two legs at a right angle.</summary>
    Bent = 3,
}

/// <summary>Whether the second leg of a bent corridor runs towards larger numbers.</summary>
public enum BendDir { Positive = 0, Negative = 1 }

public enum CorridorStatusId { Free = 0, NotFree = 1, FirstElbowIntersecting = 2, SecondElbowIntersecting = 3 }

/// <summary>What a corridor meets first, and where; no room when that is another corridor.</summary>
[Established]
public readonly record struct CorridorStatus(CorridorStatusId status, RoomDisposition? intersectingRoom, int intersectionX, int intersectionY);

public enum RoomAssignment { MainPath = 0, Extra = 1, Secret = 2, Special = 3 }
