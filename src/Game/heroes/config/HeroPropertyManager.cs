/// <summary>Looks up the fixed properties of the heroes.</summary>
public static class HeroPropertyManager
{
    internal const string ConfigPath = "Heroes/HeroesConfig";
    private static HeroesConfig? config;

    public static HeroesConfig heroesConfig
    {
        get => config ??= Load();
        set => config = value;
    }

    public static HeroProperty? GetHeroProperty(HeroType type) => Array.Find(heroesConfig.heroes, h => h.heroType == type);

    /// <summary>Returns the hero being played: the debug override, else that of the saved story, else the Detective.</summary>
    public static HeroProperty? GetCurrenStorytHero()
    {
        if (Config.debug.Hero != HeroType.None) return GetHeroProperty(Config.debug.Hero);
        if (UserProfileController.profile?.story is { } story) return GetHeroProperty(story.heroType);
        if (StoryController.currentStory != null) Log.Info("Current story is empty");
        return GetHeroProperty(HeroType.Detective);
    }

    private static HeroesConfig Load()
    {
        if (Resources.Load<HeroesConfig>(ConfigPath) is { } loaded) return loaded;
        Log.Error("Failed load HeroesConfig");
        return new();
    }

    [Reset]
    private static void Reset() => config = null;
}
