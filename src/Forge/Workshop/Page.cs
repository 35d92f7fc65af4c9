namespace Forge;

/// <summary>
/// One atlas. The game loads <see cref="Scene"/> and <see cref="Interface"/> at the start, and any other when it first draws from it:
/// large pictures that are seldom seen, such as a god or a story picture, take a page of their own with <c>new Page("Name")</c>.
/// </summary>
public sealed record Page(string Name)
{
    public static readonly Page Scene = new("Scene"), Interface = new("Interface");
}
