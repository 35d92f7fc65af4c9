using Localization;

namespace GamePlayEvents;

/// <summary>Makes a hero playable and says so. The profile is written before the window opens, so quitting there loses nothing.</summary>
public sealed class UnlockHeroEvent : GamePlayEvent
{
    public const string Screen = "UnlockHero";

    // The last unlock, which the window shows.
    public static string HeroPortret = "";
    public static int messageUnlock;
    public static HeroType heroType;

    [SpriteName] public string heroPortret = "";
    public LocalText text;
    public HeroType hero;
    public SoundClip? sound;

    /// <summary>Runs without a sender, before the window opens.</summary>
    public GamePlayEvent? OnUnlocked;

    public override void Run(object? sender)
    {
        HeroPortret = heroPortret;
        messageUnlock = text;
        heroType = hero;
        UserProfileController.profile?.globalHeroProgress.Unlock(hero);
        OnUnlocked?.Run();
        Game.SaveGame();
        EventWindow.Show(Screen);
        SoundManager.PlayAt(PlaceOf(null), sound);
    }

    [Reset]
    private static void Reset()
    {
        HeroPortret = "";
        messageUnlock = 0;
        heroType = default;
    }
}
