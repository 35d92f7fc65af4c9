/// <summary>A point of an outline that is being edited. Points are compared by identity, not by position.</summary>
public readonly struct FloorVertex(Vector2 point, bool isCorner = false)
{
    public readonly Vector2 point = point;
    public readonly bool isCorner = isCorner;
    public readonly Guid guid = Guid.NewGuid();
}

/// <summary>The one outline that is being edited. A change is tried on a copy, which is then kept or dropped as a whole.</summary>
public sealed class FloorVertsList
{
    public static readonly FloorVertsList instance = new();

    private List<FloorVertex> committed = [], tempVerts = [];
    private bool transactionStarted;

    public List<FloorVertex> verts => transactionStarted ? tempVerts : committed;

    public void Clear()
    {
        committed = [];
        transactionStarted = false;
    }

    public void StartTransaction()
    {
        tempVerts = [.. committed];
        transactionStarted = true;
    }

    public void CommitTransaction()
    {
        committed = [.. tempVerts];
        transactionStarted = false;
    }

    public void ResetTransaction() => transactionStarted = false;

    /// <summary>Keeps the change only when it returns true.</summary>
    public bool Try(Func<bool> change)
    {
        StartTransaction();
        bool isKept = change();
        if (isKept) CommitTransaction(); else ResetTransaction();
        return isKept;
    }
}
