public enum SpriteLocation { Any = 0, Wall = 1, Floor = 2 }

public enum SpriteRotation { No = 0, By90Deg = 1 }

public enum SpriteFlip { Yes = 0, XOnly = 1, YOnly = 2, No = 3 }

public enum SpriteOverlap { Yes = 0, No = 1, NoSelf = 2 }

/// <summary>One look of a decoration, and how it may be placed. A puddle reflects as a floor does.</summary>
public sealed class SpriteProps : FloorProperty
{
    /// <summary>How a large thing on the floor may be flipped. Most art is lit from above, so a look has to ask for more than the default.</summary>
    public SpriteFlip flip = SpriteFlip.XOnly;

    /// <summary>Whether a large thing on the floor may also lie across.</summary>
    public SpriteRotation rotation;

    /// <summary>When set, it may overlap other large floor objects.</summary>
    public SpriteOverlap overlap;

    /// <summary>When set, it stands at the wall, some pixels above the floor's edge.</summary>
    public bool onFloor;
    public float offsetPixels;
}
