namespace Engine;

/// <summary>A disc; scaled unevenly it stays round and takes the larger scale.</summary>
public sealed class CircleCollider : ConvexCollider
{
    private float half = .5f;

    public float radius
    {
        get => half;
        set { half = value; NoteChange(); }
    }

    private protected override Hull Lay(Vector2 by)
    {
        var scale = Object.scale;
        return Hull.Of(half * MathF.Max(MathF.Abs(scale.X), MathF.Abs(scale.Y)), by);
    }
}
