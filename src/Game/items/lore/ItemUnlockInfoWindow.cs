using Localization;

/// <summary>The paper that describes the item selected on the board of unlocked things. It hides what is still locked.</summary>
public sealed class ItemUnlockInfoWindow : Component, UIItemTypeView.IShowSlotType
{
    public const int Width = 210, Height = 180;                     // pixels

    // pixels on the paper
    private const int Edge = Theme.WindowPadding, TextWidth = 180, NameLeft = 50, KindsTop = 46, RuleTop = 75, TextTop = 82;

    public required Image icoItem;
    public required AspectKeeper icoAsRatio;
    public required TextView nameItem, description;
    public string grayMaterial = Graphic.Grey;

    public event Action<ItemData?>? OnShowInfoItem;

    public static ItemUnlockInfoWindow Make(SceneObject parent, int x, int y)
    {
        const int iconEdge = UIInventoryItem.IconEdge, iconSize = UIInventoryItem.IconSize;
        var paper = Widgets.Paper(parent, x, y, Width, Height);
        var rim = Widgets.Picture(paper, SlotRims.SpriteOf(null), Edge, Edge, Theme.SlotSize, Theme.SlotSize);
        var icon = Widgets.Picture(rim.Object, "", iconEdge, iconEdge, iconSize, iconSize);
        icon.enabled = false;
        var window = paper.Add(new ItemUnlockInfoWindow
        {
            icoItem = icon,
            icoAsRatio = icon.Object.Add<AspectKeeper>(),
            nameItem = Widgets.Writing(paper, NameLeft, Edge, Width - NameLeft - Edge, "", Theme.Name),
            description = Widgets.Writing(paper, Edge, TextTop, TextWidth, ""),
        });
        UIItemTypeView.Make(paper, Edge, KindsTop, TextWidth);
        Widgets.Rule(paper, Edge, RuleTop, TextWidth, onPaper: true);
        return window;
    }

    public void ShowItemInfo(ItemData itemData)
    {
        bool isLocked = itemData.isLocked;
        icoItem.enabled = itemData.icon != "";
        if (icoItem.enabled)
        {
            icoItem.sprite = itemData.icon;
            icoAsRatio.Follow(icoItem);
        }
        nameItem.Says(() => isLocked ? "" : LocalizationManager.GetText(itemData.nameId));
        description.Says(isLocked ? LocalizationInterface.notFindItem : itemData.descriptionId);
        icoItem.material = isLocked ? grayMaterial : null;
        OnShowInfoItem?.Invoke(itemData);
    }
}
