/// <summary>The mark of an automatic save, and the counter on wheels.</summary>
public sealed class SaveMarkTests
{
    [TestCase(GameDifficultyType.Normal, "1111")]
    [TestCase(GameDifficultyType.Hard, "0010")]
    public void Every_few_new_rooms_are_a_checkpoint(GameDifficultyType difficulty, string saves)
    {
        using var game = new TestGame(new());
        TestGame.BeginStory(difficulty: difficulty);
        game.AwaitPlay().Hero.SetImunForDamge(true);
        string made = "";
        while (made.Length < saves.Length)
        {
            int before = game.Logged.Count(line => line == "Save game");
            game.Zone.OnRoomChangeStart(game.Zone.roomCatalog.SelectMany(room => room.doors).First(door => door.connectedDoor?.props.room.isVisited == false));
            game.AwaitPlay();
            made += game.Logged.Count(line => line == "Save game") - before;
        }
        Assert.That(made, Is.EqualTo(saves));
    }

    [Test]
    public void The_mark_blinks_on_game_time_after_an_automatic_save()
    {
        using var game = TestGame.InChapter(0);
        var mark = World.Find<UIAutoSaveEffect>()!.ico;
        game.Hero.SetImunForDamge(true);
        foreach (var room in game.Zone.roomCatalog.Where(room => !room.isVisited).TakeWhile(_ => !game.Logged.Contains("Save game")))
        {
            game.AwaitPlay();
            game.Zone.OnRoomChangeStart(room.doors.First(door => door.connectedDoor != null));
        }
        game.State.SetPause(true);
        game.Run(2);
        Assert.That(mark.color.A, Is.Zero);
        game.State.SetPause(false);
        foreach (var (seconds, opacity) in new[] { (1f, 255), (1, 0), (.5f, 128), (.6f, 0) })
        {
            game.Run(seconds);
            Assert.That(mark.color.A, Is.EqualTo(opacity).Within(12));
        }
    }

    [TestCase(42, 3, "042"), TestCase(1234, 3, "999"), TestCase(-5, 3, "000"), TestCase(1926, 4, "1926")]
    public void The_counter_shows_the_nearest_number_that_fits(int number, int digits, string shown)
    {
        using var game = new TestGame(new());
        var counter = UICounterManager.Make(Widgets.Screen("Counter").Object, 0, 0, digits);
        counter.DisplayNumber(number);
        Assert.That(string.Concat(counter.digitSprites.OrderBy(wheel => wheel.rect.position.X).Select(wheel => wheel.sprite[^1])), Is.EqualTo(shown));
    }
}
