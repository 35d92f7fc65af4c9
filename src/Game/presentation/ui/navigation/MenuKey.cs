/// <summary>A menu key that a window listens to, and the hint that tells the player of it.</summary>
public sealed record MenuKey(Action<Action> Add, Action<Action> Remove, Action Act, DesciptionKey? Hint = null)
{
    private static InterfaceActionsKeys? Keys => GlobalInputManager.getInterfaceActions;

    public static MenuKey Back(Action act, DesciptionKey? hint = null) => new(a => Keys?.OnBack += a, a => Keys?.OnBack -= a, WithBack(act), hint);
    public static MenuKey Use(Action act, DesciptionKey? hint = null) => new(a => Keys?.OnUse += a, a => Keys?.OnUse -= a, WithClick(act), hint);
    public static MenuKey Apply(Action act, DesciptionKey? hint = null) => new(a => Keys?.OnApply += a, a => Keys?.OnApply -= a, WithClick(act), hint);
    public static MenuKey Space(Action act, DesciptionKey? hint = null) => new(a => Keys?.OnSpace += a, a => Keys?.OnSpace -= a, WithClick(act), hint);
    public static MenuKey Toggle(Action act, DesciptionKey? hint = null) => new(a => Keys?.OnToggle += a, a => Keys?.OnToggle -= a, WithClick(act), hint);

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
