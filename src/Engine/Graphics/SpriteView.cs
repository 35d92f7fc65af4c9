namespace Engine;

/// <summary>How a picture fills a size that is not its own.</summary>
public enum SpriteFill
{
    /// <summary>Once, in its own size.</summary>
    Once,

    /// <summary>Repeated from the upper left; the last ones are cut.</summary>
    Tiled,

    /// <summary>The corners stay, edges and middle are repeated.</summary>
    Framed,
}

/// <summary>Shows one sprite at the object's position.</summary>
public sealed class SpriteView : View, IPicture
{
    private string name = "";
    private SpriteData? found;

    public SpriteView() { }

    public SpriteView(string sprite, SortingLayer layer)
    {
        this.sprite = sprite;
        sortingLayer = layer;
    }

    /// <summary>The sprite's name; empty shows nothing.</summary>
    public string sprite
    {
        get => name;
        set
        {
            if (name == value) return;
            name = value;
            found = Sprites.Get(value);
        }
    }

    /// <summary>The sprite's size and pivot; null while nothing is shown.</summary>
    public SpriteData? data => found;

    public bool flipX, flipY;

    /// <summary>Only this part is seen, in pixels around the object's place, counted to the right and down.</summary>
    public Rectangle? mask;

    public SpriteFill fill;

    /// <summary>In units; counts for tiled and framed pictures, which grow around their pivot.</summary>
    public Vector2 size;

    /// <summary>The least light that the sprite is drawn with. Creatures must stay visible in the dark; furniture need not.</summary>
    public float darkest = ForActors;
    public const float ForActors = .78f, ForProps = .66f;

    /// <summary>Whether light changes along its width. Else the joints of a smooth surface that lies in several pieces would show.</summary>
    public bool isSurface;

    /// <summary>Fills the whole shape with one colour, as on a hit; null for none.</summary>
    public Color? flash;

    /// <summary>The colour of an outline, which marks a usable object; null for none.</summary>
    public Color? outline;

    /// <summary>The outline's width in pixels.</summary>
    public float outlineWidth = 1;

    /// <summary>Whether water at the pivot covers the sprite's lowest rows.</summary>
    public bool wades;

    /// <summary>The upright box that the picture covers in the world.</summary>
    public Bounds bounds
    {
        get
        {
            var at = Object.position;
            if (found == null) return new(at, at);
            float left = flipX ? found.pivotX - found.width : -found.pivotX, low = flipY ? -found.pivotY : found.pivotY - found.height;
            var (from, to) = (new Vector2(left, low) / PixelGrid.PixelsPerUnit, new Vector2(left + found.width, low + found.height) / PixelGrid.PixelsPerUnit);
            if (Object.isPlain) return new(at + from, at + to);
            var box = new Bounds(Object.ToWorld(from), Object.ToWorld(from));
            foreach (var corner in (ReadOnlySpan<Vector2>)[to, new(from.X, to.Y), new(to.X, from.Y)])
                box = box.With(new(Object.ToWorld(corner), Object.ToWorld(corner)));
            return box;
        }
    }
}
