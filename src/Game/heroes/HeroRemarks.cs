using UnitMessage;

/// <summary>What each hero says when his mind goes.</summary>
internal static class HeroRemarks
{
    private const int Chance = 20;                                  // percent, each frame
    private const float Top = .5f;                                  // units from his place to the top of his body

    [TextId] private static readonly int[] detective = [3300, 3301, 3302], professor = [3303, 3304, 3305], thief = [3306, 3307, 3308];
    [TextId] private static readonly int[] witch = [3309, 3310, 3311], ghoul = [3312, 3313, 3314];

    public static void AddTo(UnitPlayer hero) => hero.playerMessages = hero.Object.Add<PlayerMessages>(messages =>
    {
        messages.anchorMessage = Remarks.AnchorOf(hero, Top);
        messages.mindMessage = new() { randomChance = Chance, messageColor = Theme.Eerie, messagesId = Of(hero.heroType) };
    });

    private static int[] Of(HeroType hero) => hero switch
    {
        HeroType.Detective => detective,
        HeroType.Professor => professor,
        HeroType.Thief => thief,
        HeroType.Witch => witch,
        HeroType.Ghoul => ghoul,
        HeroType.None => [],
    };
}
