/// <summary>All that a player has, and how far he has come.</summary>
internal sealed record Holdings
{
    private const float SameMind = .1f;

    public Tally Bag { get; init; } = Tally.None;

    /// <summary>What of it he wears; null where that may have changed.</summary>
    public Tally? Worn { get; init; }
    public Tally Purse { get; init; } = Tally.None;
    public Tally Luggage { get; init; } = Tally.None;

    /// <summary>What lies in the rooms that he has seen, and the altars there that have given.</summary>
    public Tally Floor { get; init; } = Tally.None;

    /// <summary>The curses, blessings and traumas that last until something stops them.</summary>
    public Tally Effects { get; init; } = Tally.None;
    public Tally Flags { get; init; } = Tally.None;
    public float Mind { get; init; }
    public string Zone { get; init; } = "";
    public int Chapter { get; init; }

    /// <summary>Everything that can be bought, moved or lost.</summary>
    public Tally Things => Bag + Purse + Luggage + Floor;

    /// <summary>
    /// With what follows from a beaten god, which the game adds when it next reads the profile, and without the news, which the Station tells and ticks off.
    /// </summary>
    public static Tally CurrentFlags =>
        new(GlobalPlayerProgress.ResolveBossPortalsGAchivments(new() { gameAchievements = GameAchievemntsController.data.Clone() }).gameAchievements!.items
            .Where(flag => flag.Key != GamePlayEvents.UnlockInfoEvent.NewsKey).Select(flag => ($"{flag.Key}={flag.Value}", 1)));

    public static Holdings Of(TestGame game)
    {
        var (hero, chapters) = (game.Hero, StoryController.currentStory!.caseData.zoneList);
        return new()
        {
            Bag = Tally.Of(hero.inventory!),
            Worn = new(hero.inventory!.equipmentSlots.Where(slot => slot.isOccupied).Select(slot => (slot.item!.data.Id, 1))),
            Purse = new([("money", hero.inventory!.money), ("evidence", hero.inventory.investigate)]),
            Luggage = Tally.Of(PlayerInventoryManager.GetCurrentStorageInventory()),
            Floor = new(game.Zone.roomCatalog.Where(room => room.isVisited)
                .SelectMany(room => LyingIn(room).Select(NameOf).Append(("used altars", room.allAltars.Count(altar => altar.given.isActivate))))),
            Effects = new(hero.effectsManager.GetGlobalEffects().Where(effect => effect.isPassive).Select(effect => ($"{effect.name}", 1))),
            Flags = CurrentFlags,
            Mind = hero.playerStatsManager!.mind.Value,
            Zone = game.Zone.ZoneConfig!.name,
            Chapter = chapters.currentChapter,
        };
    }

    public static IEnumerable<PickableObject> LyingIn(Room room) =>
        room.pickableItemsContainer.GetAllBelow<PickableObject>(inactive: true).Where(lying => lying.exists)
            .Concat(room.allAltars.Select(altar => altar.gift?.Get<PickableObject>()).OfType<PickableObject>());

    /// <summary>What is more, less or other than expected; empty when all is as it should be.</summary>
    public string DifferenceTo(Holdings expected)
    {
        (string Part, Tally Difference)[] parts =
        [
            ("bag", Bag - expected.Bag), ("worn", Worn == null || expected.Worn == null ? Tally.None : Worn - expected.Worn),
            ("purse", Purse - expected.Purse), ("luggage", Luggage - expected.Luggage), ("floor", Floor - expected.Floor),
            ("effects", Effects - expected.Effects), ("flags", Flags - expected.Flags),
        ];
        var lines = parts.Where(part => !part.Difference.IsEmpty).Select(part => $"{part.Part}: {part.Difference}").ToList();
        if (MathF.Abs(Mind - expected.Mind) > SameMind) lines.Add($"mind: {Mind} instead of {expected.Mind}");
        if ((Zone, Chapter) != (expected.Zone, expected.Chapter)) lines.Add($"place: {(Zone, Chapter)} instead of {(expected.Zone, expected.Chapter)}");
        return string.Join("; ", lines);
    }

    private static (string Name, int Amount) NameOf(PickableObject lying) => lying switch
    {
        Money pile => ("money", pile.amount),
        Intelligence pile => ("evidence", pile.amount),
        _ => (lying.GetItemData()!.Id, 1),
    };
}
