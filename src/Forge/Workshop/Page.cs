namespace Forge;

/// <summary>
/// One atlas. The game loads <see cref="Scene"/> and <see cref="Interface"/> at the start, and any other when it first draws from it.
/// A family of the scene is packed by itself unless it is marked <see cref="InEveryZoneAttribute"/>; <c>new Page("Name")</c> keeps several together.
/// </summary>
public sealed record Page(string Name)
{
    public static readonly Page Scene = new("Scene"), Interface = new("Interface");
}
