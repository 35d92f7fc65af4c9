namespace Forge;

/// <summary>Marks a family that every zone draws from, such as shots or chests. It stays on the page that is always loaded.</summary>
[AttributeUsage(AttributeTargets.Class)]
public sealed class InEveryZoneAttribute : Attribute;
