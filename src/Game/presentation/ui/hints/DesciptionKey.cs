/// <summary>
/// One key hint: whose key, and the text beside it. Hints are told apart by identity: a window makes its own once and hands the same ones over
/// to show and to hide them.
/// </summary>
public sealed class DesciptionKey(ActionDescriptionInputType key, int description)
{
    /// <summary>The hint is about walking or shooting as a whole: it shows all four keys, or the mouse.</summary>
    public bool meansAllDirections { get; init; }

    public readonly ActionDescriptionInputType key = key;
    [TextId] public readonly int description = description;

    /// <summary>What a click on the hint does when its key is no menu key.</summary>
    public Action? onClick { get; init; }
}
