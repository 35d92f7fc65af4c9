using Localization;

/// <summary>Lets a window be used without a mouse: keys move the selection from button to button and press the selected one.</summary>
public sealed class UISelectionInputGroup : Component
{
    private readonly DesciptionKey chooseEnter, chooseSpace, chooseE;

    /// <summary>In the order in which they are offered for the first selection. Those added later count from the next <see cref="EnableGroup"/> on.</summary>
    public List<SceneObject> buttons = [];

    /// <summary>A number key presses the button of that number.</summary>
    public bool isInputNumberKey;

    /// <summary>Chooses the keys that press the current button, and the one hint. "Use" always presses it; <see cref="isE"/> only shows its hint.</summary>
    public bool isEnter, isSpace, isE;

    /// <summary>Raised when a direction key selects an element, but not when the pointer does.</summary>
    public event Action<Selectable>? OnSelectItem;

    private NavigationList? navigationList;

    public Selectable? currentSelectable { get; private set; }

    /// <summary>The group has the direction keys now.</summary>
    public bool isListening { get; private set; }

    /// <summary>More than one button can be seen.</summary>
    public bool hasChoice => buttons.Count(static button => button.isActiveInScene) > 1;

    /// <summary>The mouse has lit a control outside the group, such as the button of another page.</summary>
    private bool isLitBeside => Selection.Current != null && currentSelectable is { isSelected: false, Object.isActiveInScene: true };

    private static InterfaceActionsKeys? Keys => GlobalInputManager.getInterfaceActions;

    public UISelectionInputGroup()
    {
        chooseEnter = MakeHint(ActionDescriptionInputType.Apply);
        chooseSpace = MakeHint(ActionDescriptionInputType.Space);
        chooseE = MakeHint(ActionDescriptionInputType.Use);

        DesciptionKey MakeHint(ActionDescriptionInputType key) => new(key, LocalizationInterface.choose) { choosesFrom = this };
    }

    public void InitSelectGroup(params Selectable[] selectables) => buttons = [.. selectables.Select(s => s.Object)];

    public void EnableGroup(SceneObject? firstSelectObject = null)
    {
        Unsubscribe();
        if (buttons.Count == 0) return;
        navigationList = new() { connections = [.. buttons] };
        var first = buttons.Find(b => b.isActiveInScene && (firstSelectObject == null || b == firstSelectObject))
            ?? buttons.Find(static b => b.isActiveInScene);
        if (first?.Get<Selectable>() is { } chosen) Take(chosen);

        if (isInputNumberKey) Keys?.OnNumberKey += InputKeyNumber;
        isListening = true;
        Keys?.OnMove += InputMove;
        UIDescriptionInputPanel.instance?.ShowDescriptionsKey(isEnter ? chooseEnter : isSpace ? chooseSpace : isE ? chooseE : null);
        if (isSpace) Keys?.OnSpace += ClickOnCurrentItem;
        if (isEnter) Keys?.OnApply += ClickOnCurrentItem;
        EventSystemSelectController.OnChangedSelect += CheckSelectElement;
    }

    public void DisableGroup(bool isUnselectCurrentElement)
    {
        Unsubscribe();
        if (currentSelectable != null && isUnselectCurrentElement) Selection.Select(null);
        UIDescriptionInputPanel.instance?.HideDescriptions(chooseEnter, chooseSpace, chooseE);
    }

    /// <summary>Moves the selection; beyond the last button it stays where it is. From a control beside the group it first comes back.</summary>
    public void InputMove(Direction4 direction)
    {
        if (currentSelectable == null || direction == Direction4.None) return;
        Choose(isLitBeside ? currentSelectable.Object : navigationList?.GetConnectionObject(currentSelectable.Object, AngleHelper.Direction2EulerZ(direction)));
    }

    /// <summary>Selects the nearest other element; a panel calls this before it hides the current one.</summary>
    public void MoveToNearest()
    {
        if (currentSelectable != null) Choose(navigationList?.GetNearestConnection(currentSelectable.Object));
    }

    public void ClickOnCurrentItem()
    {
        if (isLitBeside) Selection.Submit();
        else if (currentSelectable is Button { exists: true } button) button.Click();
    }

    public void InputKeyNumber(int index)
    {
        if (isInputNumberKey && index < buttons.Count) buttons[index].Get<Button>()?.Click();
    }

    /// <summary>Adopts the element that the pointer has selected, so that keys continue from there.</summary>
    public void CheckSelectElement(SceneObject? element)
    {
        if (element == null || element == currentSelectable?.Object || !buttons.Contains(element)) return;
        if (element.Get<Selectable>() is { } selectable) Take(selectable);
    }

    protected override void Destroyed() => DisableGroup(isUnselectCurrentElement: true);

    private void Choose(SceneObject? element)
    {
        if (element?.Get<Selectable>() is not { } selectable) return;
        Take(selectable);
        OnSelectItem?.Invoke(selectable);
    }

    private void Take(Selectable selectable)
    {
        currentSelectable = selectable;
        selectable.Select();
    }

    private void Unsubscribe()
    {
        isListening = false;
        Keys?.OnNumberKey -= InputKeyNumber;
        Keys?.OnMove -= InputMove;
        Keys?.OnSpace -= ClickOnCurrentItem;
        Keys?.OnApply -= ClickOnCurrentItem;
        EventSystemSelectController.OnChangedSelect -= CheckSelectElement;
    }
}
