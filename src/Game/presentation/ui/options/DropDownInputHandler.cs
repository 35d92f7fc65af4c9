using Localization;

/// <summary>Stands on the stack of the options while a drop-down list is open, and gives that list the keys.</summary>
public sealed class DropDownInputHandler : UIOptionTemplate
{
    private readonly DesciptionKey backButtonDescription = new(ActionDescriptionInputType.Back, LocalizationInterface.back);
    private readonly List<DropDownItem> items = [];
    private Dropdown dropdown = null!;
    private MenuInput input = null!;
    private DropDownItem? lastObject;

    /// <param name="opened">Runs when the list opens; it must call <see cref="OnSubmit"/>.</param>
    public static DropDownInputHandler AddTo(Dropdown dropdown, Action opened)
    {
        var handler = dropdown.Object.Add(new DropDownInputHandler { dropdown = dropdown });
        handler.input = new(null, MenuKey.Apply(Selection.Submit), MenuKey.Back(handler.Close, handler.backButtonDescription)) { move = handler.MoveInList };
        dropdown.EntryMade += (entry, _) => handler.items.Add(DropDownItem.AddTo(entry, handler));
        dropdown.Opened += isOpen =>
        {
            if (isOpen) opened();
            else handler.Close();
        };
        return handler;
    }

    public void OnSubmit()
    {
        var selected = Selection.Current;
        root!.OpenOption(this, isDisableOldObject: false);
        Selection.Select(selected);
    }

    public override void Show()
    {
        input.Open();
        EventSystemSelectController.OnChangedSelect += ChengeSekectItem;
    }

    public override void Hide(bool isDisableOject)
    {
        input.Close();
        EventSystemSelectController.OnChangedSelect -= ChengeSekectItem;
        ChengeSekectItem(null);
        items.Clear();
        dropdown.Close();
    }

    /// <summary>Back, a choice and a click beside the list all come here, some of them twice.</summary>
    public void Close()
    {
        if (input.isOpen) CloseCurrentOption();
    }

    /// <summary>The selection never leaves the list.</summary>
    public void MoveInList(Direction4 direction)
    {
        int step = direction == Direction4.Down ? 1 : direction == Direction4.Up ? -1 : 0;
        if (step == 0) return;
        int place = items.FindIndex(static item => item.Object == Selection.Current);
        Selection.Select(items[place < 0 ? dropdown.value : Math.Clamp(place + step, 0, items.Count - 1)].Object);
    }

    public void ChengeSekectItem(SceneObject? selected)
    {
        lastObject?.SetSelectIco(false);
        lastObject = selected?.Get<DropDownItem>();
        lastObject?.SetSelectIco(true);
    }
}
