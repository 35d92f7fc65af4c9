/// <summary>
/// One key hint: an action and the text beside its key. Hints are compared by identity, so a window creates its own once and passes the same ones
/// to show and to hide them.
/// </summary>
public sealed class DesciptionKey(ActionDescriptionInputType key, int description)
{
    /// <summary>The hint is about walking or shooting as a whole: it shows all four keys, or the mouse.</summary>
    public bool meansAllDirections { get; init; }

    /// <summary>All that the hint stands for.</summary>
    public InputAction?[] actions => (key, GlobalInputManager.getPlayerActionKey) switch
    {
        (ActionDescriptionInputType.MoveLeft, { } keys) when meansAllDirections => [keys.up, keys.left, keys.down, keys.right],
        (ActionDescriptionInputType.FireLeft, { } keys) when meansAllDirections =>
            [keys.mouseClickLeft, keys.shootUp, keys.shootLeft, keys.shootDown, keys.shootRight],
        _ => [GlobalInputManager.GetPlayerActionOfType(key)],
    };

    public readonly ActionDescriptionInputType key = key;
    [TextId] public readonly int description = description;

    /// <summary>What a click on the hint does when its key is no menu key.</summary>
    public Action? onClick { get; init; }

    /// <summary>
    /// The key presses whatever is lit in this group. The hint takes a click only while there is nothing to choose from,
    /// since on its way there the mouse would light another button.
    /// </summary>
    public UISelectionInputGroup? choosesFrom { get; init; }
}
