using System.Reflection;
using System.Runtime.CompilerServices;

/// <summary>Tests what survives a scene change and what must not.</summary>
public sealed class RoundTripTests
{
    [Test]
    public void A_trip_from_the_menu_into_a_fight_and_back_leaves_no_listener_behind()
    {
        using var game = TestGame.InStory();
        BackToMenu(game);
        var before = Listeners();
        StoryController.ContinueStory();
        game.AwaitPlay();
        game.Spawn("NewCultistGunner", game.Hero.Object.position + new Vector2(0, 3));
        game.Run(4);
        BackToMenu(game);
        Assert.That(Listeners(), Is.EquivalentTo(before));
    }

    [Test]
    public void A_collider_that_is_remembered_does_not_keep_its_scene_in_memory()
    {
        using var game = TestGame.InStory();
        var (collider, bystander) = Remember();
        BackToMenu(game);
        GC.Collect();
        Assert.That(bystander.IsAlive, Is.False);
        GC.KeepAlive(collider);

        [MethodImpl(MethodImplOptions.NoInlining)]
        static (Collider, WeakReference) Remember() => (SceneObject.Make("Box").Add<BoxCollider>(), new(SceneObject.Make("Bystander")));
    }

    [Test]
    public void A_weapon_does_not_keep_the_zone_in_memory_where_it_was_last_held()
    {
        using var game = TestGame.InStory();
        var zone = Remember(game);
        BackToMenu(game);
        TestGame.BeginStory(HeroType.Thief);
        game.AwaitPlay();
        GC.Collect();
        Assert.That(zone.IsAlive, Is.False);

        [MethodImpl(MethodImplOptions.NoInlining)]
        static WeakReference Remember(TestGame game)
        {
            Gear.Give(game.Hero, chapter: 1);
            return new(game.Zone);
        }
    }

    [TestCase(false)]
    [TestCase(true, Key.DownArrow)]
    [TestCase(false, Key.DownArrow, Key.DownArrow, Key.UpArrow, Key.DownArrow)]
    public void A_phone_asks_once_a_run_for_a_rating_and_no_more_after_an_answer(bool asksAgain, params Key[] way)
    {
        using var game = TestGame.InRoom();
        RateAppController.CheckShowRateRequest();
        Assert.That(World.Find<RatePopupWindow>(), Is.Null, "on a desktop");
        CurrentPlatformTypeHelper.isMobile = true;
        for (int i = 0; i < 2; i++) RateAppController.CheckShowRateRequest();
        game.Step();
        Assert.That(game.IsPlayable, Is.False);
        Assert.That(World.FindAll<RatePopupWindow>(), Has.Count.EqualTo(1));
        foreach (var key in way.Append(Key.E)) game.Press(key);
        Assert.That(game.IsPlayable, Is.True);
        World.Reset();
        Assert.That(RateAppController.isCanShowRateRequest, Is.EqualTo(asksAgain));
    }

    private static void BackToMenu(TestGame game)
    {
        SceneLoader.LoadMainMenu();
        game.Run(1);
    }

    /// <summary>Every static event of game and engine with the number of its listeners.</summary>
    private static List<string> Listeners() =>
    [
        .. from type in Marked.types
           where !type.ContainsGenericParameters && !type.Name.StartsWith('<')
           from field in type.GetFields(BindingFlags.Static | BindingFlags.Public | BindingFlags.NonPublic)
           where field.FieldType.IsAssignableTo(typeof(Delegate)) || field.FieldType == typeof(ListenerList)
           let count = field.GetValue(null) switch { Delegate all => all.GetInvocationList().Length, ListenerList list => list.Count, _ => 0 }
           select $"{type.Name}.{field.Name}: {count}",
    ];

    [Test]
    public void A_pause_outlives_a_scene_load_and_ends_announced_when_play_begins()
    {
        using var game = TestGame.InRoom();
        var told = new List<bool>();
        GlobalTime.OnSetActivePause += told.Add;
        Clock.Hold(this, .5f);
        game.State.SetPause(true);
        SceneLoader.LoadGamePlay();
        game.Step();
        Assert.That((Clock.scale, told[^1]), Is.EqualTo((0f, true)));
        game.AwaitPlay();
        Assert.That((Clock.scale, told[^1]), Is.EqualTo((1f, false)));
    }

    [Test]
    public void Game_time_stands_while_another_window_has_the_focus_and_a_fight_a_pause_or_a_load_goes_on_as_before()
    {
        using var game = TestGame.InChapter(0);
        game.Spawn("NewCultistGunner", game.Hero.Object.position + new Vector2(0, 3));
        float health = game.HeroHealth;
        Assert.That(LookAway(), Is.EqualTo(1));
        Assert.That(game.HeroHealth, Is.EqualTo(health));
        game.RunUntil(() => game.HeroHealth < health, within: 8);

        Assert.That(LookAway(() => game.State.SetPause(true)), Is.Zero);
        Assert.That(LookAway(() => game.State.SetPause(false)), Is.EqualTo(1));
        game.passesLoadingScreen = false;
        LookAway(game.State.RestartGamePlay);
        Assert.That(LoadingScreen.IsWaitingForKey);
        game.passesLoadingScreen = true;
        game.AwaitPlay();
        Assert.That(Clock.scale, Is.EqualTo(1));

        // returns the time scale after eight seconds in another window
        float LookAway(Action? meanwhile = null)
        {
            Hands.Focus(false);
            game.Step();
            float time = Clock.now;
            meanwhile?.Invoke();
            game.Run(8);
            Assert.That(Clock.now, Is.EqualTo(time));
            Hands.Focus(true);
            game.Step();
            return Clock.scale;
        }
    }
}
