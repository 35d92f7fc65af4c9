/// <summary>What a dragged item can be dropped on.</summary>
public enum UIElementTypes { ItemSlot = 0, World = 1, UIBackground = 2, Storage = 3 }

/// <summary>A drop target. A dragged item view looks for the topmost one under the pointer.</summary>
public interface IUIElementType
{
    UIElementTypes elementType { get; }
}

/// <summary>Makes an area of a screen a drop target.</summary>
public sealed class UIElemetType : Component, IUIElementType
{
    public UIElementTypes Type;

    public UIElementTypes elementType => Type;
}
