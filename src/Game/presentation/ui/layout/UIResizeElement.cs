/// <summary>Keeps one element at the size and place of another, and collapses it while the other is too low.</summary>
public sealed class UIResizeElement : Component
{
    public required UiRect source, target;
    [Established] public bool resize;

    /// <summary>In units.</summary>
    public float yLowestLimit;

    protected override void LateFrame()
    {
        if (source.height < yLowestLimit)
        {
            target.size = Vector2.Zero;
            return;
        }
        target.size = source.size;
        target.position = source.position;
    }
}
