namespace Engine;

/// <summary>How a group treats the length of its children.</summary>
public enum ChildSize
{
    /// <summary>The child keeps its own length.</summary>
    Own,

    /// <summary>The child gets its preferred length, or keeps its own when it has none.</summary>
    Wanted,

    /// <summary>The child gets all the room; along the line, children share it equally.</summary>
    Full,
}

/// <summary>Free room inside a group's edges, in units.</summary>
public readonly record struct Padding(float left, float top, float right, float bottom)
{
    public Padding(float all) : this(all, all, all, all) { }

    internal float Before(int axis) => axis == 0 ? left : top;
    internal float Both(int axis) => axis == 0 ? left + right : top + bottom;
}

/// <summary>Arranges the active children, in their order.</summary>
public abstract class Group : Arranger, IMeasured
{
    private Padding room;
    private float space;
    private Vector2 side = new(0, 1);
    protected readonly List<UiRect> members = [];

    public Padding padding { get => room; set => Set(ref room, value); }

    /// <summary>Between children, in units.</summary>
    public float gap { get => space; set => Set(ref space, value); }

    /// <summary>Aligns the children when there is room left: 0 is left or bottom, 1 is right or top.</summary>
    public Vector2 align { get => side; set => Set(ref side, value); }

    float? IMeasured.Wish(int axis)
    {
        Collect();
        return Measure(axis);
    }

    internal sealed override void Arrange(int axis)
    {
        Collect();
        Place(axis);
    }

    private protected abstract float Measure(int axis);

    private protected abstract void Place(int axis);

    /// <summary>Returns the offset at which children of this total length start.</summary>
    private protected float Start(int axis, float needed) =>
        room.Before(axis) + (rect.Length(axis) - room.Both(axis) - needed) * (axis == 0 ? side.X : 1 - side.Y);

    private void Collect()
    {
        members.Clear();
        for (int i = 0; i < Object.children.Count; i++)
            if (Object.children[i] is { isActive: true, exists: true, rect: { } member } child && child.Get<LayoutWish>() is not { isFree: true })
                members.Add(member);
    }
}

/// <summary>One child after the other along a line.</summary>
public abstract class LineGroup : Group
{
    private readonly int along;

    private protected LineGroup(int along) => this.along = along;

    /// <summary>Sizes of the children along the line and across it.</summary>
    public ChildSize sizeAlong = ChildSize.Wanted, sizeAcross = ChildSize.Wanted;

    private protected override float Measure(int axis)
    {
        float sum = 0, most = 0;
        foreach (var member in members)
        {
            float length = Wanted(member, axis, axis == along ? sizeAlong : sizeAcross);
            sum += length;
            most = MathF.Max(most, length);
        }
        return padding.Both(axis) + (axis != along ? most : sum + gap * Math.Max(0, members.Count - 1));
    }

    private protected override void Place(int axis)
    {
        float room = rect.Length(axis) - padding.Both(axis);
        if (axis != along)
        {
            foreach (var member in members)
            {
                float length = sizeAcross == ChildSize.Full
                    ? room
                    : MathF.Min(Wanted(member, axis, sizeAcross), sizeAcross == ChildSize.Own ? float.MaxValue : room);
                member.SetLength(axis, length);
                member.PutInGroup(axis, Start(axis, length));
            }
            return;
        }

        float needed = Measure(axis) - padding.Both(axis), left = MathF.Max(0, room - needed), shares = 0;
        foreach (var member in members) shares += Share(member);
        float at = Start(axis, shares > 0 ? needed + left : needed);
        foreach (var member in members)
        {
            float length = Wanted(member, axis, sizeAlong) + (shares > 0 ? left * Share(member) / shares : 0);
            member.SetLength(axis, length);
            member.PutInGroup(axis, at);
            at += length + gap;
        }
    }

    private float Share(UiRect member) => sizeAlong switch { ChildSize.Full => 1, ChildSize.Own => 0, ChildSize.Wanted => member.Stretch(along) };

    /// <summary>Returns a child's preferred length; Full children get theirs first and then share the rest.</summary>
    private static float Wanted(UiRect member, int axis, ChildSize size) =>
        size == ChildSize.Own ? member.Length(axis) : member.Wish(axis) ?? (size == ChildSize.Full ? 0 : member.Length(axis));
}

public sealed class HorizontalGroup() : LineGroup(along: 0);

public class VerticalGroup() : LineGroup(along: 1);

/// <summary>Cells of one size in rows from the upper left.</summary>
public sealed class GridGroup : Group
{
    private Vector2 cell = new(100, 100);
    private int fixedColumns;

    public Vector2 cellSize { get => cell; set => Set(ref cell, value); }

    /// <summary>The number of columns; 0 takes as many as fit the width.</summary>
    public int columns { get => fixedColumns; set => Set(ref fixedColumns, value); }

    private int columnsInUse => fixedColumns > 0 ? fixedColumns : Math.Max(1, (int)((rect.Length(0) - padding.Both(0) + gap + .01f) / (cell.X + gap)));

    private protected override float Measure(int axis)
    {
        int count = axis == 0 ? Math.Min(columnsInUse, members.Count) : (members.Count + columnsInUse - 1) / columnsInUse;
        return padding.Both(axis) + Needed(axis, count);
    }

    private protected override void Place(int axis)
    {
        int inRow = columnsInUse;
        float pitch = (axis == 0 ? cell.X : cell.Y) + gap;
        float start = Start(axis, Measure(axis) - padding.Both(axis));
        for (int i = 0; i < members.Count; i++)
        {
            members[i].SetLength(axis, pitch - gap);
            members[i].PutInGroup(axis, start + pitch * (axis == 0 ? i % inRow : i / inRow));
        }
    }

    private float Needed(int axis, int count) => count == 0 ? 0 : count * ((axis == 0 ? cell.X : cell.Y) + gap) - gap;
}
