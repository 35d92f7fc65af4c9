namespace Engine;

/// <summary>The forge's index of one atlas. Sizes, pivots and events come from here, never from a loaded texture.</summary>
public sealed class SheetData
{
    public const int PixelBytes = 4;
    public const string PixelEnding = ".pixels";

    public string page = "";
    public int width, height;
    public Dictionary<string, SpriteData> sprites = [];
    public Dictionary<string, LookData> looks = [];

    /// <summary>How many bytes its pixels take.</summary>
    public int bytes => width * height * PixelBytes;

    /// <summary>The packed pixels, row by row: red, green, blue, alpha. Colours are premultiplied; alpha 254 marks glowing pixels.</summary>
    public string pixelFile => Path.Combine(Resources.madeFolder, "Pictures", page + PixelEnding);
}

/// <summary>One sprite in an atlas. The pivot is in pixels from the trimmed sprite's upper left corner and may lie outside it.</summary>
public sealed class SpriteData
{
    public int x, y, width, height, pivotX, pivotY;

    /// <summary>The nine-slice margin in pixels; 0 for everything but frames.</summary>
    public int margin;

    /// <summary>Pixels from the upper edge to what reaches furthest to the right. Only known for frames that raise an event.</summary>
    public int tip;

    /// <summary>The name of the sprite's halo in the same atlas, or null.</summary>
    public string? halo;

    /// <summary>The atlas that holds the sprite.</summary>
    public SheetData sheet { get; internal set; } = null!;

    /// <summary>The sprite of its halo.</summary>
    public SpriteData? haloData { get; internal set; }
}

/// <summary>The animations of a creature or object: rows in order of priority, of which the first whose condition holds plays.</summary>
public sealed class LookData
{
    public List<AnimatorRow> rows = [];
    public Dictionary<string, ClipData> clips = [];

    /// <summary>Set for a piece of scenery that needs no template of its own.</summary>
    public PieceData? piece;
}

public enum ParameterKind { Always, Flag, Trigger, Integer }

public sealed class AnimatorRow
{
    /// <summary>The flag, trigger or integer that makes this row hold.</summary>
    public ParameterKind kind;
    public string parameter = "";
    public int value;

    /// <summary>A second condition: this integer has this value.</summary>
    public string? integer;
    public int equals;

    public string clip = "";

    /// <summary>Rows of one group count as one state; <see cref="Animator.Entered"/> tells which begins.</summary>
    public string group = "";

    /// <summary>The clip that follows when this one has played once.</summary>
    public string? next;
}

public sealed class ClipData
{
    public bool loop;
    public List<FrameData> frames = [];
}

public sealed class FrameData
{
    public string sprite = "";
    public float seconds;

    /// <summary>Raised when the frame begins.</summary>
    public List<string> events = [];

    /// <summary>Raised when the frame ends.</summary>
    public List<string> endEvents = [];

    /// <summary>Played through the owner's voice when the frame begins.</summary>
    public string? sound;
}
