using Localization;

/// <summary>A save file that could not be used as it was.</summary>
/// <param name="copy">The name under which it is kept; null when no copy could be made.</param>
/// <param name="isLost">Nothing of it could be used; otherwise it was mended.</param>
public sealed record DamagedSave(string fileName, string? copy, bool isLost)
{
    [TextId] private const int SetAside = 1800, Mended = 1801, NotCopied = 1802;

    /// <summary>What the error window says about these files: each kind of damage once, with the names on a line below it.</summary>
    public static string Describe(IEnumerable<DamagedSave> files) => string.Join('\n',
        from file in files
        group file.copy ?? file.fileName by file.TextId into names
        select $"{LocalizationManager.GetText(names.Key)}\n{string.Join(", ", names)}");

    private int TextId => copy == null ? NotCopied : isLost ? SetAside : Mended;
}
