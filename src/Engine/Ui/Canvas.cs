namespace Engine;

/// <summary>
/// A layer of the interface. At the top of its tree it covers the whole picture; below another canvas it is a part with a switch of its own.
/// Switched off it is neither drawn nor hit; its objects live on and keep their sizes.
/// </summary>
public sealed class Canvas : UiPart
{
    /// <summary>Canvases with higher numbers lie above, also above those they hang in. Equal ones lie as they stand in the tree.</summary>
    public int order;
}

/// <summary>Makes an element and all below it see-through at once; at 0 it takes no clicks.</summary>
public sealed class GroupOpacity : UiPart
{
    public float opacity = 1;

    /// <summary>Otherwise the pointer reaches through.</summary>
    public bool takesPointer = true;

    /// <summary>Otherwise all widgets below are disabled.</summary>
    public bool isUsable = true;
}

/// <summary>Cuts everything below an element at its edges.</summary>
public sealed class ClipArea : UiPart;
