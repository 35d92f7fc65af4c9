namespace Localization;

public enum GameLanguage { None = 0, Russian = 1, English = 2, Spanish = 3, Chinese = 4, German = 5 }

public static class GameLanguages
{
    /// <summary>The language of the system. Chinese is never guessed: only the player chooses it.</summary>
    public static GameLanguage GetLanguagesUserSystem => App.systemLanguage switch
    {
        "de" => GameLanguage.German,
        "ru" => GameLanguage.Russian,
        "es" => GameLanguage.Spanish,
        _ => GameLanguage.English,
    };
}
