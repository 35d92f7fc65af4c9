using Localization;

/// <summary>Lets a designer look up a text on the spot.</summary>
[Established]
public class LocalizationTestId : Component
{
    public GameLanguage testLanguage = GameLanguage.Russian;
    public int testId = 1;
    public string textResult = "";
    public bool isReplaceViewText, testText;

    public void GetTestText() =>
        textResult = Resources.Load<LocalizationDatabaseBase>(LocalizationManager.databasePatch)?.Look(testId, testLanguage) ?? "";
}
