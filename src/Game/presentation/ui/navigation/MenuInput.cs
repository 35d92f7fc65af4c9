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
