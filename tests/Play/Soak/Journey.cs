/// <summary>
/// A player of long experience who does one thing after another, by chance. Here is how he goes on after each; what he can do is in the other files.
/// After each load he counts what he has, and tries whether he can go on.
/// </summary>
internal sealed partial class Journey : IDisposable
{
    private const float Quiet = .3f, BurningOut = 5, LongestPause = 40, LongestArrival = 10, LeastMind = 50;
    private const float LeastWalk = .2f;                            // units
    private const int FramesBetweenKeys = 10;

    /// <summary>A step, and the seed of all chance in it, so that it can be made again.</summary>
    public readonly record struct Deed(int Step, int Chance);

    [Flags]
    private enum Where { Menu = 1, Station = 2, Zone = 4, Grave = 8, Play = Station | Zone }

    private sealed record Step(int Often, Where Where, Func<bool> Make);

    private readonly TestGame game;
    private readonly Ledger ledger;
    private RandomStream dice;

    public Journey(int seed)
    {
        dice = new(seed);
        game = new(new() { language = Localization.GameLanguage.English }, seed);
        ledger = BecomeVeteran();
    }

    public List<Deed> Deeds { get; } = [];

    /// <summary>The same in words.</summary>
    public List<string> Diary { get; } = [];

    public int Loads { get; private set; }

    private static bool IsInMenu => Scenes.Current == SceneLoader.MainMenu;

    private bool IsInStation => game.Zone.ZoneConfig!.name == Ledger.Station;

    private Where Place => IsInMenu ? Where.Menu : game.Hero.isDead ? Where.Grave : IsInStation ? Where.Station : Where.Zone;

    private Holdings Now => Holdings.Of(game);

    public void Dispose()
    {
        game.Faults.Clear();                                        // each step has asked for them
        game.Dispose();
    }

    /// <summary>Tries a step that belongs here.</summary>
    public void GoOn(RandomStream chance)
    {
        var possible = Steps.Index().Where(step => (step.Item.Where & Place) != 0).ToList();
        int drawn = chance.Int(0, possible.Sum(step => step.Item.Often));
        Do(new(possible.First(step => (drawn -= step.Item.Often) < 0).Index, chance.Int(0, int.MaxValue)));
    }

    /// <summary>A step that isn't possible is left out.</summary>
    public void Do(Deed deed)
    {
        var step = Steps[deed.Step];
        if ((step.Where & Place) == 0) return;
        dice = new(deed.Chance);
        GameRandom.Seed(deed.Chance);
        Deeds.Add(deed);
        Diary.Add($"{(IsInMenu ? "Menu" : game.Zone.ZoneConfig!.name)}: {step.Make.Method.Name.Replace('_', ' ')}");
        bool isDone = step.Make();
        Settle();
        KeepInStation();
        Assert.That(game.Faults, Is.Empty);
        if (isDone) return;
        Deeds.RemoveAt(Deeds.Count - 1);
        Diary.RemoveAt(Diary.Count - 1);
    }

    /// <summary>Other stories have freed the heroes, opened all chapters and some arches, and lit the Station.</summary>
    private Ledger BecomeVeteran()
    {
        GameInitializer.InitGame();
        var progress = UserProfileController.profile!.globalHeroProgress;
        progress.UnlockAll();
        foreach (var zones in ZonesManager.databaseManager!.zones)
            foreach (var zone in zones.database.zonesResources.Append(zones.database.prologResources)) ZonesDatabase.UnlockZone(zone);
        GameAchievemntsController.data.SetIntValue(Station.LitKey, 1);
        foreach (var god in GodFlags.Gods)
            GameAchievemntsController.data.SetIntValue(GodFlags.ArchOf(god), dice.Int(0, SaveRoomLegendaryPortal.stateFinished + 1));
        GameAchievemntsController.SaveData();
        Game.SaveGame();
        Is_killed();
        GameAchievemntsController.LoadData();
        return new(Tally.Of(new Inventory(null, PlayerInventoryManager.getStorageSetting, progress.storage!)), Holdings.CurrentFlags);
    }

    private void Note(string words) => Diary[^1] += $" {words}";

    private T OneOf<T>(IReadOnlyList<T> all) => all[dice.Int(0, all.Count)];

    /// <summary>Plays to the first frame of a zone. Now and then the program is killed on the way.</summary>
    private bool Arrive()
    {
        if (dice.Int(0, 10) == 0)
        {
            game.Run(dice.Float());
            Is_killed();
            StoryController.ContinueStory();
        }
        game.AwaitZone();
        Loads++;
        ledger.Load();
        game.Hero.inventory!.OnSpent += item => ledger.Spend(item.Id);
        Compare();
        UnitPlayer.debugInvulnerability = true;
        if (!IsInStation) StagedRooms.SkipEntrance(game.Room);
        Settle();
        if ((Place & Where.Play) != 0) Assert.That(Walks(), "he can't walk");
        if (Place == Where.Station && !Station.IsLastTrainIn) game.RunUntil(() => World.Find<PortalExit>() is { isOpen: true }, LongestArrival);
        return true;
    }

    /// <summary>Worn things that keep a trauma off also end it at the next start.</summary>
    private bool IsRefused(string effect) =>
        Enum.TryParse($"{effect}Immune", out PassiveEffectType immunity) && game.Hero.effectsManager.IsWorn(immunity);

    private void Compare()
    {
        var stats = game.Hero.playerStatsManager!;
        string difference = Now.DifferenceTo(ledger.Saved with
        {
            Mind = Math.Clamp(ledger.Saved.Mind, LeastMind, stats.mindLimit.Value),
            Effects = new(ledger.Saved.Effects.All.Where(effect => !IsRefused(effect.Name))),
        });
        if (difference != "") Assert.Fail(difference);
    }

    /// <summary>There all that he does is saved at once. His mind is saved only with what he has done.</summary>
    private void KeepInStation()
    {
        if (Place == Where.Station && Now is var now && (now with { Mind = ledger.Saved.Mind }).DifferenceTo(ledger.Saved) != "") ledger.Save(now);
    }

    private bool Walks() => Array.Exists([Key.A, Key.D, Key.S, Key.W], key =>
    {
        var from = game.Hero.Feet;
        Hands.Hold(key);
        bool walks = game.ComesTo(() => Vector2.Distance(game.Hero.Feet, from) > LeastWalk, within: .5f);
        Hands.Release(key);
        return walks;
    });

    /// <summary>The last train saves before it leaves for the menu.</summary>
    private void Answer(UIDialogItem answer)
    {
        if (answer.answer?.callback == DialogueOutTeleportController.NewStory) ledger.Save(Now);
        answer.OnClick();
    }

    /// <summary>Kills foes, answers and closes windows, until the hero is the player's or lies dead, or the game is in its menu.</summary>
    private void Settle()
    {
        float calm = 0;
        for (float passed = 0; calm < Quiet && !IsInMenu; passed += TestGame.Frame)
        {
            if (passed > LongestPause) Assert.Fail($"stuck in {game.Screens.currentActiveelement}");
            game.Step();
            if (GamePlayStateManager.Inst is not { isInitialize: true }) continue;
            bool isFree = game.Hero.isDead ? game.Screens.currentActiveelement == UIDieScreen.Element : game.IsPlayable;
            calm = isFree ? calm + TestGame.Frame : 0;
            if (Clock.frameCount % FramesBetweenKeys != 0) continue;
            foreach (var foe in game.Room.enemyList.FindAll(foe => foe is { exists: true, isDead: false, isBlocked: false }))
            {
                foe.Die();
                calm = 0;                                           // something may fall out of him
            }
            if (isFree || game.Hero.isDead) continue;
            if (World.Find<UIDialogWindow>() is { isWaitingForAnswer: true } window) Answer(OneOf(window.answersPool.FindAll(item => item.Object.isActive)));
            else if (GameplayUIView.Inst?.screen.isShow == false) Hands.Press(Key.Escape);
        }
    }
}
