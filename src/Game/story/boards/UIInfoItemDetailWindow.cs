using Localization;

/// <summary>The label beside the selected slot of the timetable: the lore's name, or who can find it.</summary>
public sealed class UIInfoItemDetailWindow : Component
{
    public required UiRect window;
    public required TextView textView;

    /// <summary>Pixels of the longest line, so that the label stays clear of the next column.</summary>
    private const int TextRoom = 66;

    /// <summary>Units from the slot's middle to the label.</summary>
    public float space = 54;

    public static UIInfoItemDetailWindow Make(SceneObject parent)
    {
        var text = Widgets.Label(parent, 0, 0, "", Theme.Strong, Spot.Middle);
        var label = text.Object.parent!;
        label.Get<UiRect>()!.pivot = Spot.Middle;
        text.wraps = true;
        text.Object.Add<LayoutWish>();
        return label.Add(new UIInfoItemDetailWindow { window = label.Get<UiRect>()!, textView = text });
    }

    public void UpdateInfo(UIInfoBoardItem slot)
    {
        textView.Says(() => slot.isOpen ? LocalizationManager.GetText(slot.item.nameId)
            : HeroPropertyManager.GetHeroProperty(slot.type) is not { } hero ? LocalizationManager.GetText(LocalizationInterface.cantFindInfo)
            : LocalizationManager.Format(LocalizationInterface.canFindInfoIntStory, LocalizationManager.GetText(hero.specialization)));
        textView.Get<LayoutWish>()!.width = textView.SnugWidth(TextRoom * Ui.UnitsPerPixel);
        UpdatePosition(slot.rect);
    }

    /// <summary>On the side of the slot that faces the board's middle. The pivot keeps the gap whatever the text's width.</summary>
    public void UpdatePosition(UiRect target)
    {
        var middle = target.anchoredPosition + (Spot.Middle - target.pivot) * target.size;
        bool isLeft = middle.X >= 0;
        window.pivot = isLeft ? Spot.Right : Spot.Left;
        window.anchoredPosition = middle + new Vector2(isLeft ? -space : space, 0);
    }
}
