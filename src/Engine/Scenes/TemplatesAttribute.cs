namespace Engine;

/// <summary>Marks a static function that returns templates which follow from data.</summary>
[AttributeUsage(AttributeTargets.Method)]
public sealed class TemplatesAttribute : Attribute;
