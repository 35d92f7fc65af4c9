/// <summary>One frame of input for the map: where to pan, and whether to zoom in (1) or out (-1).</summary>
public readonly record struct MiniMapInput(Vector2 pan, int zoom)
{
    public MiniMapInput(PlayerActionKey keys) : this(
        new(Step(keys.left, keys.right), Step(keys.down, keys.up)),
        keys.zoomIn.WasReleased ? 1 : keys.zoomOut.WasReleased ? -1 : 0)
    {
    }

    private static int Step(InputAction back, InputAction forth) => back.IsDown ? -1 : forth.IsDown ? 1 : 0;
}
