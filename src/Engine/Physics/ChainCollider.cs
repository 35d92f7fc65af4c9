using nkast.Aether.Physics2D.Collision.Shapes;
using nkast.Aether.Physics2D.Common;

namespace Engine;

/// <summary>
/// A closed line that keeps in whoever is inside, such as the outline of a room. Being one line it has no seams to catch on.
/// Whoever got outside may come back in.
/// </summary>
public sealed class ChainCollider : Collider
{
    private Vector2[] line = [], laid = [];

    public IReadOnlyList<Vector2> points
    {
        get => line;
        set { line = [.. value]; NoteChange(); }
    }

    internal override int PieceCount => laid.Length;
    internal override Hull Piece(int index) => Hull.Of(0, laid[index], laid[(index + 1) % laid.Length]);

    internal override Bounds Box
    {
        get
        {
            var box = new Bounds(laid[0], laid[0]);
            foreach (var point in laid) box = box.With(new(point, point));
            return box;
        }
    }

    internal bool IsInside(Vector2 point) => Shapes.IsInside(laid, point - Place);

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

    private protected override Shape MakeShape() =>
        laid.Length < 3 ? throw new InvalidOperationException($"The line of {Object} needs three points") : new ChainShape([.. laid], createLoop: true);
}
