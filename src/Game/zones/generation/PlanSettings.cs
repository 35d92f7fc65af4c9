namespace ZoneGeneration;

/// <summary>The numbers that tune the search for a plan.</summary>
public sealed record PlanSettings
{
    /// <summary>Empty tiles between the floors of two rooms, and the margin of each room's tile map.</summary>
    public int gapBetweenRooms { get; init; } = Config.defaultGapBetweenRooms;

    /// <summary>After so many small rollbacks in a row comes a large one.</summary>
    public int maxSmallRollbacksBeforeLarge { get; init; } = 100;

    /// <summary>A large rollback drops the number of snapshots divided by this.</summary>
    public int largeRollbackPart { get; init; } = 3;

    /// <summary>For designers: the rooms of each layer are listed in the log.</summary>
    public bool debugPrint { get; init; }
}
