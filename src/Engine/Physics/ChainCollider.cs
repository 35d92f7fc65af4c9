using nkast.Aether.Physics2D.Collision.Shapes;

namespace Engine;

/// <summary>
/// A closed line that keeps in whoever is inside, such as the outline of a room. Being one line it has no seams to catch on.
/// Whoever got outside may come back in.
/// </summary>
public sealed class ChainCollider : Collider
{
    private Vector2[] line = [new(0, 0), new(1, 0), new(1, 1), new(0, 1)], laid = [];

    /// <summary>At least three points, in either winding; the last is joined to the first.</summary>
    public IReadOnlyList<Vector2> points
    {
        get => line;
        set
        {
            if (value.Count < 3) throw new ArgumentException("A closed line needs three points");
            line = [.. value];
            NoteChange();
        }
    }

    internal override int pieceCount => laid.Length;
    internal override Hull Piece(int index) => Hull.Of(0, laid[index], laid[(index + 1) % laid.Length]);

    internal override Bounds box
    {
        get
        {
            var box = new Bounds(laid[0], laid[0]);
            foreach (var point in laid) box = box.With(new(point, point));
            return box;
        }
    }

    internal bool IsInside(Collider other) => Shapes.IsInside(laid, other.place + other.box.center - place);

    private protected override bool Trace(Vector2 from)
    {
        const float Close = 1e-4f;
        var next = new Vector2[line.Length];
        for (int i = 0; i < line.Length; i++) next[i] = from + Object.TurnToWorld(line[i] + offset);
        bool isSame = laid.Length == next.Length;
        for (int i = 0; isSame && i < next.Length; i++) isSame = Vector2.Distance(laid[i], next[i]) < Close;
        if (isSame) return false;
        laid = next;
        return true;
    }

    private protected override Shape MakeShape() => new ChainShape([.. laid], createLoop: true);
}
