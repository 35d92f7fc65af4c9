/// <summary>Makes the key hints of a help page.</summary>
public sealed class HelpScreen : Component, IScreenInit
{
    public required Template inputItem;
    public required SceneObject grid;
    [Established] public List<UIHelpKeyInputItem> items = [];

    /// <summary>Each read adds one item to the grid.</summary>
    public UIHelpKeyInputItem getNewItem => inputItem.Make<UIHelpKeyInputItem>(grid);

    public void Init() { }
}
