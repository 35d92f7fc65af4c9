namespace Engine;

/// <summary>Marks a field that holds the name of a sprite, or several, which is looked up only when it is shown. The content tests check the names.</summary>
[AttributeUsage(AttributeTargets.Field)]
public sealed class SpriteNameAttribute : Attribute;
