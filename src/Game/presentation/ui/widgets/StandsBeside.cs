/// <summary>Keeps an element at the right of another one, or at its left where there is no room, inside the picture.</summary>
public sealed class StandsBeside : Component
{
    public UiRect other = null!;
    public float gap;

    protected override void Enabled() => Place();

    protected override void LateFrame() => Place();

    private void Place()
    {
        var own = Object.Get<UiRect>()!;
        var (size, target) = (own.size, other.size);
        var corner = other.position + new Vector2(-other.pivot.X, 1 - other.pivot.Y) * target;
        float x = corner.X + target.X + gap;
        if (x + size.X > Ui.size.X) x = Math.Max(0, corner.X - gap - size.X);
        own.position = new(x + size.X * own.pivot.X, Math.Clamp(corner.Y, Math.Min(size.Y, Ui.size.Y), Ui.size.Y) - size.Y * (1 - own.pivot.Y));
    }
}
