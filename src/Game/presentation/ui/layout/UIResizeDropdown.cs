/// <summary>Makes a drop-down's list as high as its options.</summary>
public sealed class UIResizeDropdown : Component
{
    public required UiRect content, sourceItem;
    public required Dropdown dropdown;

    /// <summary>In units.</summary>
    public float addHeight;

    protected override void Started() => content.height = dropdown.options.Count * sourceItem.height + addHeight;
}
