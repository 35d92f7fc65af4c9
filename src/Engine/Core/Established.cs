namespace Engine;

/// <summary>
/// Marks what nothing in the game calls or reads and is kept all the same, because saves, content or designers' tools know it by its name.
/// On a type it stands for all of its members that nothing uses.
/// </summary>
[AttributeUsage(AttributeTargets.All)]
public sealed class EstablishedAttribute : Attribute;
