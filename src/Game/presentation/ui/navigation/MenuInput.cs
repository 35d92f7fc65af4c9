/// <summary>A menu key that a window listens to, and the hint that tells the player of it.</summary>
public sealed record MenuKey(Action<Action> Add, Action<Action> Remove, Action Act, DesciptionKey? Hint = null)
{
    private static InterfaceActionsKeys? Keys => GlobalInputManager.getInterfaceActions;

    public static MenuKey Back(Action act, DesciptionKey? hint = null) => new(a => Keys?.OnBack += a, a => Keys?.OnBack -= a, WithBack(act), hint);
    public static MenuKey Use(Action act, DesciptionKey? hint = null) => new(a => Keys?.OnUse += a, a => Keys?.OnUse -= a, WithClick(act), hint);
    public static MenuKey Apply(Action act, DesciptionKey? hint = null) => new(a => Keys?.OnApply += a, a => Keys?.OnApply -= a, WithClick(act), hint);
    public static MenuKey Space(Action act, DesciptionKey? hint = null) => new(a => Keys?.OnSpace += a, a => Keys?.OnSpace -= a, WithClick(act), hint);

    /// <summary>Return presses the lit button too, and the hint stays that of "Use", which does so on every page and every device.</summary>
    public static MenuKey Choose(UISelectionInputGroup group) => Apply(group.ClickOnCurrentItem);

    private static Action WithBack(Action act) => () =>
    {
        UISoundsManager.Instance?.PlayBack();
        act();
    };

    /// <summary>The click comes last, so that it gives way to a sound of the action's own.</summary>
    private static Action WithClick(Action act) => () =>
    {
        act();
        UISoundsManager.Instance?.PlayClick();
    };
}

/// <summary>The menu keys, hints and buttons that a window owns while it is open. Both calls may come twice.</summary>
public sealed class MenuInput(UISelectionInputGroup? buttons, params MenuKey[] keys)
{
    public bool isOpen { get; private set; }

    /// <summary>Gets the direction keys of a window that has no group of buttons.</summary>
    public Action<Direction4>? move { get; init; }

    /// <summary>For buttons, which the pointer still reaches while their window fades out.</summary>
    public Action WhileOpen(Action act) => () =>
    {
        if (isOpen) act();
    };

    /// <param name="first">The button to begin on; the first one if left out.</param>
    public void Open(SceneObject? first = null)
    {
        Close();
        isOpen = true;
        foreach (var key in keys)
        {
            key.Add(key.Act);
            UIDescriptionInputPanel.instance?.ShowDescriptionsKey(key.Hint);
        }
        GlobalInputManager.getInterfaceActions?.OnMove += move;
        buttons?.EnableGroup(first);
    }

    public void Close()
    {
        if (!isOpen) return;
        isOpen = false;
        foreach (var key in keys)
        {
            key.Remove(key.Act);
            UIDescriptionInputPanel.instance?.HideDescriptions(key.Hint);
        }
        GlobalInputManager.getInterfaceActions?.OnMove -= move;
        buttons?.DisableGroup(isUnselectCurrentElement: true);
    }
}
