namespace Engine;

/// <summary>How a piece of scenery takes up space. A dry one lies flat too, and mirrors nothing where it covers water.</summary>
public enum PieceKind { Tall, Low, Flat, Dry, Water, Hung }

/// <summary>What the forge says about a piece of scenery besides its pictures.</summary>
public sealed class PieceData
{
    public PieceKind kind;

    /// <summary>The footprint in tiles; the pivot is its middle.</summary>
    public int wide, deep;
    public PieceLight? light;

    /// <summary>It has a reflection in place of a shadow.</summary>
    public bool standsInWater;

    /// <summary>It gleams towards the <see cref="GleamSource"/>.</summary>
    public bool isGlossy;

    /// <summary>It joins its like, and each looks like any one of its frames.</summary>
    public bool isAnyOf;
}

/// <summary>The light that a piece gives. Its radius is in units, its colour is 0xRRGGBB.</summary>
public sealed record PieceLight(float radius, uint color, float strength, float flicker = 0, bool isFire = false);
