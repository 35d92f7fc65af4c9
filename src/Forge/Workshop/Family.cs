namespace Forge;

/// <summary>
/// Things that are described in one file and drawn together. They are drawn again only when code that they run has changed.
/// A group of sprites. All subclasses are found by reflection.
/// </summary>
public abstract class Family(Page page)
{
    public readonly Page Page = page;

    public string Name => GetType().Name;

    public abstract void Fill(Sketchbook book);
}
