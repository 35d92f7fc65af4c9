using Localization;

/// <summary>How reports and the loading screen name a chapter.</summary>
public static class ChapterLine
{
    /// <param name="chapter">From 0; below 0 is the prologue.</param>
    /// <param name="isAtHub">The hub counts as the beginning of the next chapter.</param>
    public static string Of(int chapter, bool isAtHub = false) => chapter < 0
        ? LocalizationManager.GetText(LocalizationInterface.prolog)
        : LocalizationManager.Format(LocalizationInterface.chapter, chapter + (isAtHub ? 2 : 1));
}
