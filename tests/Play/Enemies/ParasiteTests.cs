using Localization;

public sealed class ParasiteTests : ArenaTest
{
    private Parasite Spawn(string kind = "Parasite") => (Parasite)game.Spawn(kind, lane + new Vector2(3, 0));

    private Parasite Clinging(string kind = "Parasite")
    {
        var parasite = Spawn(kind);
        game.RunUntil(() => parasite.clingsToPlayer, within: 2);
        return parasite;
    }

    private static IEnumerable<TestCaseData> WaysOff()
    {
        yield return Way("a blow", true, hero => hero.KillRandomParasite());
        yield return Way("an ability", true, hero => hero.isKillsParasites = true);
        foreach (var type in new[] { DamageType.Acid, DamageType.Fire, DamageType.Electrical, DamageType.Poison, DamageType.Ice })
            yield return Way($"{type}", type is not (DamageType.Poison or DamageType.Ice), hero => hero.SetDamage(new() { type = type, value = .1f }, lane));

        static TestCaseData Way(string name, bool falls, Action<UnitPlayer> happen) => new TestCaseData(happen, falls).SetArgDisplayNames(name);
    }

    [TestCaseSource(nameof(WaysOff))]
    public void What_shakes_it_off_kills_it_once_and_only_then_the_room_opens(Action<UnitPlayer> happen, bool falls)
    {
        var parasite = Clinging();
        int deaths = 0;
        parasite.OnDie += () => deaths++;
        var (hung, side) = (parasite.Center, parasite.slot!.flippedDir);
        Assert.That(game.Room.isSafe, Is.False);
        happen(game.Hero);
        game.Run(2);
        Assert.That((deaths, parasite.diedCompletely, game.Room.isSafe, game.Hero.IsParasite()), Is.EqualTo((falls ? 1 : 0, falls, falls, !falls)));
        if (!falls) return;
        Assert.That(Vector2.Distance(parasite.Center, hung), Is.InRange(.9f, 1.6f));
        Assert.That(parasite.Center.X < hung.X, Is.EqualTo(side == Direction2.Left));
        Assert.That((parasite.Object.parent, parasite.Object.isMirrored), Is.EqualTo((game.Room.enemiesContainer, false)));
    }

    [Test]
    public void The_help_tells_of_every_ability_that_takes_it_off([Values] HeroType hero)
    {
        if (hero == HeroType.None) return;
        game.Dispose();
        game = TestGame.InRoom(hero: hero);
        game.Hero.Object.position = lane;
        game.Hero.inventory!.TryAddItem(new(DataBaseManager.GetItem("BoneHand")!));
        var measured = new List<string>();
        var told = new List<string>();
        foreach (var line in HelpPages.Fights[hero])
        {
            game.Hero.playerStatsManager!.PushMainValuesToLimits();
            var parasite = Clinging();
            game.Press((Key)GlobalInputManager.getPlayerActionKey!.Find(line.Keys[^1].ToString())!.Bindings.OfType<KeyBinding>().First().Include);
            game.Run(1.5f);
            if (parasite.isDead) measured.Add(line.Text.ToString());
            if (LocalizationManager.GetEnglishText(line.Text).Contains("parasite")) told.Add(line.Text.ToString());
            game.Hero.KillAllParasites();
            game.Run(2);
            game.Hero.isKillsParasites = false;                     // the shield stays up
        }
        Assert.That(told, Is.EqualTo(measured));
    }

    [Test]
    public void It_goes_where_the_hero_goes_and_bites_at_once_and_every_two_seconds()
    {
        float health = game.HeroHealth;
        var parasite = Clinging();
        game.HeroAt(13, 4.5f);
        game.Run(4.2f);
        Assert.That(health - game.HeroHealth, Is.EqualTo(.75f).Within(.01f));
        Assert.That(parasite.GetDistanceToPlayer(), Is.LessThan(.35f));
    }

    [Test]
    public void Eggs_throw_three_that_land_and_cling_and_each_blow_shakes_one_off()
    {
        Template.Get("Traps/ParasiteEggs").Make(game.Room.Object, game.Hero.Feet);
        game.RunUntil(() => World.FindAll<Parasite>().Count(parasite => parasite.clingsToPlayer) == 3, within: 4);
        for (int left = 2; left >= 0; left--)
        {
            game.Press(Key.F);
            game.Run(1.2f);
            Assert.That(game.Room.enemyList, Has.Count.EqualTo(left));
        }
    }

    [Test]
    public void A_fifth_bites_from_the_floor_until_a_slot_is_free()
    {
        game.Hero.invulnerability.Hold(this);
        List<Parasite> all = [Spawn(), Spawn(), Spawn(), Spawn(), Spawn()];
        game.Run(3);
        var fifth = all.Single(parasite => !parasite.clingsToPlayer);
        Assert.That(fifth.currentState, Is.TypeOf<ParasiteMelee>());
        game.Hero.KillRandomParasite();
        game.RunUntil(() => fifth.clingsToPlayer, within: 1);
    }

    [Test]
    public void A_roll_breaks_a_leap_off_and_only_hides_one_that_clings()
    {
        var parasite = Spawn();
        game.RunUntil(() => parasite.isJumping, within: 2);
        game.Hero.KillAllParasites();
        game.Hero.InvokeOnRollBeginEvents();
        Assert.That((parasite.currentState is ParasiteEscape, game.Hero.IsParasite(), parasite.damageReciever.enabled), Is.EqualTo((true, false, true)));
        game.RunUntil(() => parasite.currentState is not ParasiteEscape, within: 2.1f);
        parasite.alwaysSeePlayer = true;
        game.RunUntil(() => parasite.clingsToPlayer, within: 8);
        game.Hero.InvokeOnRollBeginEvents();
        Assert.That((parasite.clingsToPlayer, parasite.spriteRenderer.enabled), Is.EqualTo((true, false)));
        game.Hero.InvokeOnRollEndEvents();
        Assert.That(parasite.spriteRenderer.enabled);
    }

    [Test]
    public void A_room_that_is_left_in_mid_leap_frees_the_slot()
    {
        var parasite = Spawn();
        game.RunUntil(() => parasite.isJumping, within: 2);
        parasite.Object.SetActive(false);
        Assert.That((parasite.currentState is ParasiteStray, game.Hero.IsParasite(), parasite.body!.isFixed), Is.EqualTo((true, false, false)));
    }

    [Test]
    public void The_young_slug_infests_for_good_until_a_vermifuge_is_taken()
    {
        var notices = new List<string>();
        GameUIMessages.OnDisplayVFXText += (text, _, _) => notices.Add(text);
        Clinging("SlugParasite").Kill();
        game.Run(1);
        Assert.That(notices, Is.EqualTo(new[] { "Infested: take vermifuge" }));
        int left = game.Hero.effectsManager.GetRemainingParasiteTime();
        Assert.That(left, Is.InRange(475, 900));
        using (game.Hero.immunity.Hold(this)) game.Run(5);
        Assert.That(left - game.Hero.effectsManager.GetRemainingParasiteTime(), Is.InRange(4, 6), "no talk stops the time");
        foreach (var cure in ((UsableItemData)DataBaseManager.GetItem("Vermifuge")!).events) cure.Run(game.Hero);
        Assert.That(game.Hero.effectsManager.GetRemainingParasiteTime(), Is.EqualTo(-1));
    }

    [Test]
    public void Five_young_run_from_a_hero_whom_they_have_killed_and_vanish_behind_the_walls()
    {
        game.Hero.HardDieWithReason(DeathReasons.Parasite);
        game.RunUntil(() => World.FindAll<SlugParasiteNPC>().Count == 5, within: 2);
        game.Run(1);
        var young = World.FindAll<SlugParasiteNPC>();
        Assert.That(young.Select(each => Vector2.Distance(each.Object.position, lane)), Is.All.InRange(11, 13));
        Assert.That(young.Select(each => each.Get<SpriteView>()!.enabled), Is.EqualTo(young.Select(each => game.Room.IsPointWithinRoom(each.Object.position))));
        game.RunUntil(() => World.FindAll<SlugParasiteNPC>().Count == 0, within: 2.2f);
    }
}

public sealed class ParasiteTravelTests : GameTest
{
    private protected override TestGame StartGame() => TestGame.InChapter(1);

    private Parasite Clinging(string kind)
    {
        var parasite = (Parasite)game.Spawn(kind, game.Hero.Center + new Vector2(.6f, 0));
        game.RunUntil(() => parasite.clingsToPlayer, within: 2);
        return parasite;
    }

    [Test]
    public void One_that_is_carried_into_another_room_dies_there_and_leaves_both_rooms_clear()
    {
        game.Hero.invulnerability.Hold(this);
        var home = game.Room;
        var parasite = Clinging("Parasite");
        game.Zone.OnRoomChangeStart(home.doors.First(door => door.connectedDoor != null));
        game.RunUntil(() => game.Room != home && game.IsPlayable, within: 5);
        game.Room.enemyList.ToList().ForEach(enemy => enemy.Die());
        Assert.That(parasite.clingsToPlayer);
        game.Hero.KillAllParasites();
        game.RunUntil(() => parasite.diedCompletely, within: 2);
        Assert.That((home.isSafe, game.Room.isSafe, parasite.Object.GetAbove<Room>()), Is.EqualTo((true, true, game.Room)));
    }

    [Test]
    public void A_resurrected_hero_is_rid_of_it()
    {
        game.Hero.inventory!.TryAddItem(new(DataBaseManager.GetItem("Ankh")!));
        var parasite = Clinging("Parasite");
        game.Hero.DebugDie(DamageType.Physical);
        game.RunUntil(() => game.Hero.isDead, within: 1);
        game.RunUntil(() => !game.Hero.isDead, within: 15);
        game.Run(1);
        Assert.That((parasite.isDead, parasite.Object.IsBelow(game.Hero.Object), game.Hero.IsParasite()), Is.EqualTo((true, false, false)));
    }

    [Test]
    public void Only_the_infestation_is_saved()
    {
        Clinging("SlugParasite");
        game.State.SaveCurrentZoneProgress();
        game.RestartAndContinue();
        Assert.That(game.Hero.IsParasite(), Is.False);
        Assert.That(game.Hero.effectsManager.GetRemainingParasiteTime(), Is.Positive);
    }
}
