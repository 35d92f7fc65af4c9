using Localization;

/// <summary>How reports and the loading screen name a chapter.</summary>
public static class ChapterLine
{
    /// <param name="chapter">From 0; below 0 is the prologue.</param>
    /// <param name="isBeforeNext">The hub counts as the beginning of the next chapter, unless there is none.</param>
    public static string Of(int chapter, bool isBeforeNext = false) => chapter < 0
        ? LocalizationManager.GetText(LocalizationInterface.prolog)
        : LocalizationManager.Format(LocalizationInterface.chapter, chapter + (isBeforeNext ? 2 : 1));
}
