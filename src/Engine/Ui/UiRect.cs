using Microsoft.Xna.Framework;

namespace Engine;

/// <summary>
/// The rectangle of an interface element. Anchors are shares of the parent's rectangle: with both at one point the element keeps its size,
/// apart they stretch it. All lengths are units, upwards positive. Without a parent it stands for itself, as a canvas it is the whole picture.
/// </summary>
public sealed partial class UiRect : Component
{
    private static readonly Vector2 Middle = new(.5f, .5f);
    private Vector2 lower = Middle, upper = Middle, hinge = Middle, place, extra, ownSize, ownScale = Vector2.One, ownFold;
    private bool isStale = true;

    /// <summary>It, or one below it, may be stale. Layout passes by all other branches.</summary>
    private bool holdsStale = true;

    public Vector2 lowerLeftAnchor { get => lower; set => Set(ref lower, value); }
    public Vector2 upperRightAnchor { get => upper; set => Set(ref upper, value); }

    /// <summary>The pivot as a share of the element's size; the element is positioned and rotated about it.</summary>
    public Vector2 pivot { get => hinge; set => Set(ref hinge, value); }

    /// <summary>Size beyond what the anchors span; the whole size when they are one point.</summary>
    public Vector2 extraSize { get => extra; set { if (Set(ref extra, value)) parent?.MarkContent(); } }

    /// <summary>From the anchors to the pivot.</summary>
    public Vector2 anchoredPosition
    {
        get => place;
        set
        {
            if (place == value) return;
            place = value;
            if (isStale) AskToSettle(); else Stand();
        }
    }

    /// <summary>The current size, computed on demand.</summary>
    public Vector2 size
    {
        get { Ui.Arrange(); Settle(); return ownSize; }
        set { parent?.Settle(); extraSize = value - room * (upper - lower); }
    }

    public float width { get => size.X; set => size = new(value, size.Y); }
    public float height { get => size.Y; set => size = new(size.X, value); }

    /// <summary>The pivot's place in the whole picture.</summary>
    public Vector2 position
    {
        get { Ui.Arrange(); Settle(); return Object.position; }
        set
        {
            Ui.Arrange();
            Settle();
            Object.position = value;
            place = Object.localPosition - anchorPoint;
        }
    }

    public Vector2 scale { get => ownScale; set { ownScale = value; Fold(); } }

    /// <summary>Degrees, counter-clockwise.</summary>
    public float turn { get => Object.localRotation; set => Object.localRotation = value; }

    /// <summary>Degrees about the x and the y axis, as a card is turned over: at 90 nothing is seen.</summary>
    public Vector2 fold { get => ownFold; set { ownFold = value; Fold(); } }

    /// <summary>Whether a point of the picture lies on the element.</summary>
    public bool Contains(Vector2 point)
    {
        var from = size;
        var turned = Object.scale;
        if (turned.X == 0 || turned.Y == 0) return false;
        var at = Object.ToLocal(point) + from * hinge;
        return at.X >= 0 && at.Y >= 0 && at.X < from.X && at.Y < from.Y;
    }

    internal UiRect? parent => Object.parent?.rect;

    private Vector2 room => parent?.ownSize ?? Vector2.Zero;

    private bool isWholePicture => canvas != null && parent == null;

    /// <summary>The anchor point relative to the parent's pivot.</summary>
    private Vector2 anchorPoint
    {
        get
        {
            if (isWholePicture) return Ui.size * hinge;
            return parent is { } outer ? outer.ownSize * (lower + (upper - lower) * hinge - outer.hinge) : Vector2.Zero;
        }
    }

    /// <summary>Recomputes size and position, without running groups.</summary>
    internal void Settle()
    {
        if (!isStale) return;
        parent?.Settle();
        isStale = false;
        ownSize = isWholePicture ? Ui.size : room * (upper - lower) + extra;
        Stand();
    }

    internal void SettleAll()
    {
        if (!holdsStale) return;
        holdsStale = false;
        Settle();
        for (int i = 0; i < Object.children.Count; i++) Object.children[i].rect?.SettleAll();       // foreach would allocate
    }

    internal void MarkStale()
    {
        if (isStale) return;                                        // then all below are, too
        isStale = true;
        AskToSettle();
        if (arranges) Ui.MarkDue(this);
        for (int i = 0; i < Object.children.Count; i++) Object.children[i].rect?.MarkStale();
    }

    internal override void Attach(SceneObject to)
    {
        if (to.rect != null) throw new InvalidOperationException($"{to.name} has a rectangle already");
        base.Attach(to);
        to.rect = this;
        AskToSettle();
        foreach (var child in to.children) child.rect?.MarkStale();
        parent?.ChildrenChanged();
    }

    internal void ParentChanged(bool keepPlace)
    {
        var stood = Object.localPosition;
        MarkStale();
        AskToSettle();
        if (!keepPlace) return;
        Settle();
        anchoredPosition = stood - anchorPoint;
    }

    private void AskToSettle()
    {
        Ui.MarkStale();
        for (var rect = this; rect != null; rect = rect.parent) rect.holdsStale = true;
    }

    private void Stand() => Object.localPosition = anchorPoint + place;

    private void Fold() => Object.localScale = ownFold == Vector2.Zero ? ownScale
        : ownScale * new Vector2(Narrowed(ownFold.Y), Narrowed(ownFold.X));

    /// <summary>Returns the factor by which a folded length shrinks; exactly 0 at a right angle.</summary>
    private static float Narrowed(float degrees) => MathF.Round(MathF.Cos(MathHelper.ToRadians(degrees)), 5);

    private bool Set(ref Vector2 field, Vector2 value)
    {
        if (field == value) return false;
        field = value;
        MarkStale();
        return true;
    }
}
