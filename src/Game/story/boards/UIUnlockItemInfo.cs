/// <summary>One rare thing in the list of the ticket press.</summary>
public sealed class UIUnlockItemInfo : BoardSlot
{
    public const string Path = "UI/UnlockItem";

    public ItemData itemData { get; private set; } = null!;

    private Action<ItemData>? OnSelectItem;

    [Established] public Image itemIco => image;

    public void Init(ItemData data, Action<ItemData> onSelect)
    {
        itemData = data;
        Show(data);
        OnSelectItem = onSelect;
    }

    protected override void Chosen() => OnSelectItem?.Invoke(itemData);

    [Template(Path)]
    private static SceneObject Build()
    {
        var entry = new SceneObject("Entry").Add<UIUnlockItemInfo>();
        entry.Furnish();
        return entry.Object;
    }
}
