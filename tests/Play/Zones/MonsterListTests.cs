using ZoneGeneration;

/// <summary>The lists from which spawn points draw their enemies.</summary>
public sealed class MonsterListTests
{
    private const int Draws = 30;                                   // no list of three stays out by chance

    [Test]
    public void An_empty_slot_is_reported_and_skipped()
    {
        using var game = TestGame.InRoom();
        var list = new ZoneMonstersList { monsters = ["", "NewCultistGunner"] };
        Assert.That(list.zonePossibleMonsters, Is.EqualTo(new[] { Template.Get("Enemies/NewCultistGunner") }));
        Assert.That(game.Faults, Has.One.Contains("slots is empty"));
        game.Faults.Clear();
    }

    [Test]
    public void New_stories_fight_different_lists_and_the_console_draws_any_of_them()
    {
        HashSet<string> begun = [], drawn = [], known = [];
        for (int story = 0; story < 5; story++)
        {
            using var game = TestGame.InStory(story);
            begun.Add(List);
            if (story > 0) continue;
            known = [.. game.Zone.ZoneConfig!.zonePossibleMonsters.Select(list => list.name)];
            for (int i = 0; i < Draws; i++)
            {
                Talvex.Eval("reroll_enemies_list");
                drawn.Add(List);
            }
        }
        Assert.That(begun, Has.Count.GreaterThan(1));
        Assert.That(drawn, Is.EquivalentTo(known));
    }

    [Test]
    public void A_zone_whose_enemies_infest_holds_one_cure_which_stays_where_it_is()
    {
        bool infests = false;
        for (int chance = 0; !infests; chance++)
        {
            using var game = TestGame.InChapter(0, chance, HeroType.Thief);
            infests = ZoneGenerator.Instance!.possibleEnemies!.monsters.Contains("SlugParasite");
            var cures = CuresIn(game);
            Assert.That(cures, Has.Count.EqualTo(infests ? 1 : 0));
            if (!infests) continue;
            game.State.SaveCurrentZoneProgress();
            game.RestartAndContinue(chance + 1);
            Assert.That(CuresIn(game), Is.EqualTo(cures));
        }

        static List<Vector2> CuresIn(TestGame game) => [.. game.Zone.roomCatalog
            .Where(room => room.roomType == RoomType.Common).SelectMany(room => room.GetAllChests())
            .Where(chest => chest.additionalItems.Exists(item => item.Id == "Vermifuge")).Select(chest => chest.position)];
    }

    [Test]
    public void Whoever_the_whistle_drove_out_stays_away_in_the_continued_zone()
    {
        using var game = TestGame.InChapter(0, chance: 1);
        string own = List;
        ItemActionManager.TryAddItem(new(DataBaseManager.GetItem("Rat_Whistle")!));
        game.Press(Key.Digit1);
        Assert.That(List, Is.EqualTo("Vermin").And.Not.EqualTo(own));
        for (int start = 1; start <= 2; start++)                    // the second snapshot is taken of a zone that was only restored
        {
            game.State.SaveCurrentZoneProgress();
            game.RestartAndContinue(start);
        }
        game.Zone.JumpToRoom(game.Zone.roomCatalog.Find(room => room is { awaitsZoneEnemies: true, isBoss: false })!);
        Assert.That(game.Room.enemyList.Select(foe => foe.GetType().Name), Is.Not.Empty.And.SubsetOf(Resources.Named<ZoneMonstersList>("Vermin")!.monsters));

        StoryController.currentStory!.caseData.zoneSaveData!.enemies = "";      // as older saves have it
        Game.SaveGame();
        game.RestartAndContinue();
        Assert.That(List, Is.EqualTo(own));
    }

    private static string List => ZoneGenerator.Instance!.possibleEnemies!.name;
}
