using static Thumbs;

/// <summary>Sticks and rings drive every hero.</summary>
public sealed class TouchPlayTests
{
    private static readonly Vector2 Left = new(-120, 0), Up = new(0, -120);

    private static TouchSpellButtonController Spell(int number) => new[] { Controls.spell1, Controls.spell2, Controls.spell3 }[number - 1];

    private static void Give(params string[] keys) => Array.ForEach(keys, key => ItemActionManager.TryAddItem(new(DataBaseManager.GetItem(key)!)));

    [Test]
    public void One_thumb_walks_while_the_other_attacks(
        [Values(HeroType.Detective, HeroType.Professor, HeroType.Thief, HeroType.Witch, HeroType.Ghoul)] HeroType hero)
    {
        using var game = InArena(hero);
        var start = game.Hero.Object.position;
        game.Put(new(300, 500));
        game.Put(new(300, 400));
        game.Run(.3f);
        Assert.That(game.Hero.Object.position.Y, Is.GreaterThan(start.Y + .3f));
        game.Put(Controls.shootStick.Place(), finger: 2);
        game.Put(Controls.shootStick.Place() + Left, finger: 2);
        Assert.That((game.Hero.input.move, game.Hero.input.attack), Is.EqualTo((Direction4.Up, Direction4.Left)));
        game.RunUntil(() => game.Hero.lastAttackDirection == Direction4.Left, within: .5f);
        Hands.Lift(1);                                              // in the same frame in which it comes back
        game.Put(new(300, 500), finger: 3);
        game.Put(new(200, 500), finger: 3);
        Assert.That((game.Hero.input.move, game.Hero.input.attack), Is.EqualTo((Direction4.Left, Direction4.Left)));
        game.Lift(finger: 3);
        game.Lift(finger: 2);
        Assert.That((game.Hero.input.move, game.Hero.input.attack), Is.EqualTo((Direction4.None, Direction4.None)));
    }

    [TestCase(HeroType.Detective, "TNT")]
    [TestCase(HeroType.Professor, "MineFire")]
    [TestCase(HeroType.Thief, "Knife_Throwing")]
    [TestCase(HeroType.Witch, "BoneLeg")]
    [TestCase(HeroType.Ghoul, "Coffee")]
    public void Each_ring_starts_the_ability_whose_readiness_it_shows(HeroType hero, string special)
    {
        for (int number = 1; number <= 3; number++)
        {
            using var game = InArena(hero);
            Give(special);
            var ability = new[] { game.Hero.spell1, game.Hero.spell2, game.Hero.spell3 }[number - 1];
            game.RunUntil(() => Spell(number).picture.enabled, within: 15);
            game.Put(Spell(number).Place());
            bool isStarted = game.Hero.currentState == ability;
            if (Spell(number).type != TouchSpellButtonType.Base)
            {
                Assert.That(game.ComesTo(() => game.Hero.input.isSpell, within: .3f), Is.False, "a finger that rests fires nothing");
                game.Put(Spell(number).Place() + Up);
                game.Lift();
            }
            Assert.That(isStarted || game.ComesTo(() => game.Hero.currentState == ability, within: .1f), $"ring {number}");
        }
    }

    [TestCase(28, Direction4.None)]
    [TestCase(30, Direction4.Left)]
    public void A_short_drag_is_a_tap_and_a_longer_one_aims_for_one_frame(int units, Direction4 expected)
    {
        using var game = InArena();
        var ring = Controls.spell2.Place();
        game.Put(ring);
        game.Put(ring - new Vector2(units, 0));
        Assert.That(UITouchCursorDirection.Inst!.image.enabled, Is.EqualTo(expected != Direction4.None));
        game.Lift();
        Assert.That((game.Hero.input.spell, game.Hero.input.move, game.Hero.input.attack), Is.EqualTo((1, expected, Direction4.None)));
        game.Step();
        Assert.That((game.Hero.input.spell, game.Hero.input.move, UITouchCursorDirection.Inst.image.enabled), Is.EqualTo((-1, Direction4.None, false)));
    }

    [Test]
    public void The_special_ring_counts_its_things_throws_where_it_is_dragged_and_goes_with_the_last()
    {
        using var game = InArena();
        game.Hero.invulnerability.Hold(this);
        Give("TNT", "TNT");
        game.Step();
        Assert.That((Controls.spell3.itemIco.sprite, Controls.spell3.text.text), Is.EqualTo(("Icons/TNT", "2")));
        foreach (var (drag, facing) in new[] { (Left, Direction4.Left), (Up, Direction4.Up) })
        {
            game.Drag(Controls.spell3.Place(), drag);
            game.Run(.8f);
            Assert.That(game.Hero.faceDirection, Is.EqualTo(facing));
        }
        Assert.That(game.Hero.rangedWeapon!.parameters.currentAmmoCount, Is.EqualTo(game.Hero.rangedWeapon.parameters.magazineSize), "the aim is no shot");
        Assert.That((Controls.spell3.picture.enabled, Controls.spell3.itemIco.Object.isActiveInScene), Is.EqualTo((false, false)));
        game.Drag(Controls.spell3.Place(), Vector2.Zero);
        Assert.That(game.Hero.input.isSpell, Is.False);
    }

    [Test]
    public void A_second_finger_drinks_reloads_swaps_and_opens_windows_and_no_stick_sticks()
    {
        using var game = InArena();
        Give("Coffee", "Coffee", "Trench_Gun");
        game.Put(Controls.moveStick.Place() + Left / 2);
        var belt = World.Find<UIEquipMobile>()!.slots[0];
        game.Tap(belt.Place(), finger: 2);
        Assert.That((belt.count.text, game.Hero.input.move), Is.EqualTo(("1", Direction4.Left)));
        string gun = game.Hero.rangedWeapon!.parameters.weaponImage;
        game.TapRing("Swap", finger: 2);
        Assert.That(game.Hero.rangedWeapon.parameters.weaponImage, Is.Not.EqualTo(gun));
        game.Hero.rangedWeapon.parameters.currentAmmoCount = 1;
        game.Step();
        game.TapRing("Reload", finger: 2);
        Assert.That(game.Hero.rangedWeapon.isReloading);
        foreach (var (ring, window) in new[] { ("Bag", "Inventory"), ("Map", "MiniMap"), ("Help", "Help"), ("Pause", "Pause") })
        {
            game.TapRing(ring, finger: 2);
            Assert.That((game.Screens.currentActiveelement, Controls.controls.isActive), Is.EqualTo((window, false)));
            game.Lift();
            game.Tap("Back");
            Assert.That((game.IsPlayable, game.Hero.input.move), Is.EqualTo((true, Direction4.None)), window);
        }
    }

    /// <summary>Whoever opens the bag while he walks seldom lifts that thumb.</summary>
    [Test]
    public void While_one_thumb_rests_on_a_stick_or_ring_the_other_drags_in_a_window()
    {
        using var game = InArena();
        Give("Coffee", "Trench_Gun");
        foreach (TouchControl held in new TouchControl[] { Controls.moveStick, Controls.spell2 })
        {
            game.Put(held.Place());
            game.TapRing("Bag", finger: 2);
            var slots = World.Find<UIInventoryPlayer>()!.allItemSlots;
            var full = slots.FindLast(slot => slot.item != null)!;
            var free = slots.FindLast(slot => slot.item == null)!;
            game.Drag(full.Place(), free.Place() - full.Place(), finger: 2);
            Assert.That((full.item == null, free.item != null), Is.EqualTo((true, true)), held.Object.name);
            game.Lift();
            game.Tap("Back");
            Assert.That(game.IsPlayable);
        }
    }

    [TestCase(true), TestCase(false)]
    public void In_a_window_that_opens_by_itself_a_thumb_may_stay_on_the_stick_that_walks_but_not_on_the_one_that_shoots(bool walks)
    {
        using var game = InArena();
        game.Put((walks ? Controls.moveStick : Controls.shootStick).Place());
        game.Hero.HardDie();
        game.RunUntil(() => game.Screens.currentActiveelement == UIDieScreen.Element, within: 5);
        game.Run(1);
        game.Drag(SeenInterface.PlaceOf(new SeenInterface().Saying("Quit")), Vector2.Zero, finger: 2);
        Assert.That(game.ComesTo(() => App.isQuitAsked, within: 2), Is.EqualTo(walks));
    }

    [Test]
    public void A_finger_scrolls_the_console_that_lies_over_a_stick()
    {
        using var game = InArena();
        Config.debug.debug = true;
        game.Press(Key.Backquote);
        for (int i = 0; i < 100; i++) Log.Info($"line {i}");
        game.Run(.1f);
        var list = World.Find<TalvexView>()!.outputArea;
        game.Drag(list.barY!.Object.Find("Thumb")!.Get<Image>()!.Place(), Up);
        float read = list.positionY;
        Assert.That(read, Is.GreaterThan(.2f));
        game.Drag(list.Place(), Up);
        Assert.That(list.positionY, Is.InRange(.01f, read - .01f));
    }

    [Test]
    public void A_finger_that_rests_while_another_window_takes_the_focus_does_nothing([Values(1, 2)] int finger)
    {
        using var game = InArena();
        Give("Coffee", "Coffee");
        if (finger == 2) game.Put(Controls.moveStick.Place());
        var belt = World.Find<UIEquipMobile>()!.slots[0];
        foreach (Component ring in new Component[] { belt, Controls.spell2, World.FindAll<Image>().First(image => image.sprite == "Ui/Touch_Pause") })
        {
            game.Put(ring.Place(), finger);
            Hands.Focus(false);
            game.Run(.1f);
            Hands.Focus(true);
            game.Run(.1f);
            game.Lift(finger);
            Assert.That((game.Hero.input.isSpell, game.ComesTo(() => !game.IsPlayable, within: .2f), belt.count.text), Is.EqualTo((false, false, "2")));
        }
        game.Tap(belt.Place(), finger);
        Assert.That(belt.count.text, Is.EqualTo("1"), "it counts again");
    }

    [Test]
    public void The_hand_is_seen_beside_a_thing_and_picks_it_up()
    {
        using var game = InArena();
        Assert.That(Controls.useButon.picture.enabled, Is.False);
        ItemDroperHelper.DropItem(DataBaseManager.GetItem("Coffee")!, game.Room, game.Hero.Object.position);
        game.Run(1.5f);
        game.Hero.Object.position = World.FindAll<Component>().Last(part => part is IInteractiveItem).Object.position;
        game.RunUntil(() => Controls.useButon.picture.enabled, within: 3);
        game.TapRing("Use");
        Assert.That(World.Find<UIEquipMobile>()!.slots[0].icoItem.sprite, Is.EqualTo("Icons/Coffee"));
    }

    [Test]
    public void Texts_over_the_scene_are_there_at_once_and_have_no_outline()
    {
        using var game = new TestGame(new() { room = "Arena", touch = true }).AwaitPlay();
        GameUIMessages.DisplayBubbleText("400 in cash", game.Hero.Center);
        GameUIMessages.DisplayUnitText("I knew all the lines.", Color.White, game.Hero.Object);
        game.Step();
        var texts = new Component[] { World.Find<TextBubble>()!, World.Find<UIUnitMessage>()! }.Select(message => message.Object.GetBelow<TextView>()!);
        Assert.That(texts.Select(text => (text.style, text.shownLength)), Is.All.EqualTo((TextStyle.Plain, int.MaxValue)));
    }

    [Test]
    public void The_same_controls_serve_the_next_story_and_its_hero()
    {
        using var game = new TestGame(new() { touch = true });
        TestGame.BeginStory();
        game.AwaitPlay();
        var first = Controls;
        TestGame.BeginStory(HeroType.Witch);
        game.RunUntil(() => PlayerManager.instancePlayer is Witch && game.IsPlayable, within: 15);
        Assert.That(World.FindAll<TouchButtonSpelManager>(), Is.EqualTo(new[] { first }));
        Assert.That((first.controls.isActive, first.spell3.picture.sprite), Is.EqualTo((true, "Ui/Touch_Fire")));
        Hands.Press(PadControl.LeftStickButton);
        game.Run(.1f);
        Assert.That(first.controls.isActive, Is.False, "a controller has taken over");
    }

    [TestCase("God mode"), TestCase("Whole map"), TestCase("To the boss"), TestCase("Finish zone"), TestCase("Unlock all")]
    public void The_twentieth_tap_on_the_photograph_brings_the_cheats(string cheat)
    {
        using var game = new TestGame(new() { touch = true });
        TestGame.BeginStory();
        StoryController.currentStory!.caseData.zoneList.GoToChapter(0);
        game.AwaitPlay().Run(.1f);
        var (zone, room) = (game.Zone, game.Room);
        game.TapRing("Pause");
        var photograph = World.Find<UIPause>()!.Object.GetBelow<EventTrigger>()!.Place();
        for (int tap = 0; tap < 20; tap++)
        {
            Assert.That(World.Find<UIMobileCheats>(), Is.Null);
            game.Drag(photograph, Vector2.Zero);
        }
        game.Tap(cheat);
        game.RunUntil(() => cheat switch
        {
            "God mode" => UnitPlayer.debugInvulnerability,
            "Whole map" => MiniMap.Instance!.isShowingAll,
            "To the boss" => game.Room != room && Clock.delta > 0,
            _ => ZoneManager.Instance != zone && GamePlayStateManager.Inst is { isInitialize: true },
        }, within: 15);
        Assert.That(UserProfileController.profile!.globalHeroProgress.GetHeroesProgress(HeroType.Ghoul)!.isUnlock, Is.EqualTo(cheat == "Unlock all"));
    }
}
