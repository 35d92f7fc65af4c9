/// <summary>Plays single zones through the input devices, with no other weapon than the hero's first.</summary>
public sealed class WalkThroughTests
{
    private const int MostPlans = 8;                                // until all that a hero can do has been called for

    /// <summary>Those without a gun use nothing but the blade, so that no fight needs a thing that they may lack.</summary>
    [TestCaseSource(typeof(ContentNames), nameof(ContentNames.ZonesWithAnEnd))]
    public void Every_zone_is_fought_through_by_its_own_hero(string zone)
    {
        var hero = ContentNames.HeroOf(zone);
        using var game = TestGame.InZone(zone, seed: 1, hero);
        game.SpareDeath();
        new Visitor { usesAbilities = hero is not (HeroType.Thief or HeroType.Ghoul) }.PlayUntil(game, () => IsWon(game));
    }

    // The states are those that he must have been in; a few plans may not call for all of them.
    [TestCase(HeroType.Professor, "Mine_Nail", "ShootPlayer", "SuperShotSpell", "SpellShieldPlayer")]
    [TestCase(HeroType.Thief, "Knife_Throwing", "ThiefMelee", "ThiefThrowKnife", "ThiefEnterSmoke", "SpellFlipPlayer")]
    [TestCase(HeroType.Witch, "BoneArm", "ShootPlayer", "WitchBattleSpell", "WitchTeleportSpell")]
    [TestCase(HeroType.Ghoul, null, "GhoulMelee", "GhoulRoar", "SpellFlipPlayer")]
    public void A_hero_fights_through_his_prologue_with_his_own_means(HeroType hero, string? special, params string[] states)
    {
        string prologue = ContentNames.ZonesWithAnEnd.Single(zone => zone.EndsWith($"_{hero}_prolog", StringComparison.Ordinal));
        var seen = new HashSet<string>();
        bool isSpent = false;                                       // he may find as many again
        for (int seed = 1; seed <= MostPlans && !(seen.IsSupersetOf(states) && isSpent == (special != null)); seed++)
        {
            using var game = TestGame.InZone(prologue, seed, hero);
            game.SpareDeath();
            var item = special == null ? null : DataBaseManager.GetItem(special)!;
            for (int i = 0; i < item?.limitItemsInPack; i++) ItemActionManager.TryAddItem(new(item));
            game.Hero.OnLateUpdate += () =>
            {
                seen.Add(game.Hero.currentState!.GetType().Name);
                isSpent |= (game.Hero.inventory!.specialSlot.item?.count ?? 0) < item?.limitItemsInPack;
            };
            new Visitor().PlayUntil(game, () => IsWon(game));
        }
        Assert.That(seen, Is.SupersetOf(states));
        Assert.That(isSpent, Is.EqualTo(special != null));
    }

    private static bool IsWon(TestGame game) => game.Room is { roomType: RoomType.Final, isComplete: true };
}
