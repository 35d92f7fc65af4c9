using Localization;

/// <summary>What the input actions are called. An ability also says what it does for the hero of the story, or for the Detective without one.</summary>
public static class ActionWords
{
    [TextId] public const int Roll = 9001, Strike = 9002, Discharge = 9092, Glide = 9093, Shield = 9094, Smoke = 9095, Freeze = 9096, Roar = 9097;
    [TextId] private const int Throw = 9006, Mine = 9007, Knife = 9008, Fire = 9009, Lunge = 9098, AbilityText = 9099;

    public static string NameOf(InputAction action)
    {
        string name = LocalizationManager.GetText(LocalizationInterface.GetLocIdActionInputName(action.name));
        var hero = HeroPropertyManager.GetCurrenStorytHero()?.heroType ?? HeroType.Detective;
        return Enum.TryParse(action.name, out InputActionType type) && AbilityOf(hero, type) is { } word
            ? LocalizationManager.Format(AbilityText, name, LocalizationManager.GetText(word)) : name;
    }

    /// <summary>The word for one of a hero's three abilities; null for other actions.</summary>
    public static int? AbilityOf(HeroType hero, InputActionType action)
    {
        (int first, int second, int third) = hero switch
        {
            HeroType.Professor => (Mine, Discharge, Shield),
            HeroType.Thief => (Knife, Roll, Smoke),
            HeroType.Witch => (Fire, Glide, Freeze),
            HeroType.Ghoul => (Lunge, Roll, Roar),
            _ => (Throw, Roll, Strike),
        };
        return action switch
        {
            InputActionType.Ability1 => first,
            InputActionType.Ability2 => second,
            InputActionType.Ability3 => third,
            _ => null,
        };
    }
}
