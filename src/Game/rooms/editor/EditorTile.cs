/// <summary>One piece of floor, wall or frame of the room in the editor. It can't be moved.</summary>
public sealed class EditorTile : Component
{
    public TileContentType type;
    public int x, y;

    private bool init;
    private Vector2 position;
    private float localRotation;
    private SpriteView? sr;

    public Vector2 baseTilePosition => new(x, y);

    /// <summary>In tiles.</summary>
    public int height => type == TileContentType.Wall ? 2 : 1;

    /// <summary>A pattern, of which the tile shows the part that lies at its place in the world.</summary>
    public string sprite
    {
        get => view.sprite;
        set
        {
            const int Tile = PixelGrid.PixelsPerUnit;
            view.sprite = value;
            if (view.data is not { } pattern) return;
            int column = Wrap(x * Tile, pattern.width), row = type == TileContentType.Wall ? 0 : Wrap(-(y + 1) * Tile, pattern.height);
            var mask = new Rectangle(column - pattern.pivotX, row - pattern.pivotY, Tile, height * Tile);
            view.mask = mask;
            view.Object.localPosition = new Vector2(0, height) + new Vector2(-mask.X, mask.Y) / Tile;
        }
    }

    [Established] public Material? material { get => view.material; set => view.material = value; }

    private SpriteView view => sr ??= SceneObject.Make("Picture", Object).Add(new SpriteView("", type == TileContentType.Floor ? "Floor" : "Walls"));

    protected override void Frame()
    {
        if (!init)
        {
            position = Object.position;
            localRotation = Object.localRotation;
            init = true;
        }
        Object.position = position;
        Object.localRotation = localRotation;
        Object.localScale = Vector2.One;
    }

    private static int Wrap(int pixel, int size) => (pixel % size + size) % size;
}
