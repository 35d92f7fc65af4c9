using System.Text.RegularExpressions;

namespace Engine;

/// <summary>
/// Tells what file managers and text editors leave in a folder from what somebody put there. Whatever has a misspelt ending is no stray.
/// Publishing leaves out the same files by a list in Desktop.csproj.
/// </summary>
public static partial class StrayFile
{
    /// <param name="path">With slashes, from the folder on that is looked through.</param>
    public static bool Is(string path) => Names().IsMatch(path);

    /// <summary>Hidden files, copies of what is being edited, and notes on a folder. An editor also tries with a number whether it may write.</summary>
    [GeneratedRegex(@"(^|/)\.|[~#]$|\.(bak|new|orig|tmp)$|(^|/)(\d+|desktop\.ini|thumbs\.db|icon\r)$", RegexOptions.IgnoreCase)]
    private static partial Regex Names();
}
