using ZoneGeneration;

/// <summary>The whole game through its front door.</summary>
public sealed class WalkThroughTests
{
    private const float LongestRoom = 120;                          // seconds

    [Test]
    public void A_story_is_fought_through_and_the_next_one_begins([Range(1, 3)] int chance)
    {
        using var game = TestGame.InStory(chance);
        var (story, seed) = (StoryController.currentStory!, ZoneGenerator.Instance!.RandomSeed);
        Assert.That((story.heroType, story.gameDifficultyType, game.Room.roomType), Is.EqualTo((HeroType.Detective, GameDifficultyType.Normal, RoomType.First)));
        MakeInvulnerable();

        FightThrough(game);
        Assert.That(game.Logged, Does.Contain("Save game"));

        game.Run(2.9f);
        Assert.That(StoryController.currentStory, Is.SameAs(story));
        game.RunUntil(() => StoryController.currentStory != story, within: .2f);
        game.AwaitPlay();
        Assert.That(game.Room.roomType, Is.EqualTo(RoomType.First));
        Assert.That(ZoneGenerator.Instance!.RandomSeed, Is.Not.EqualTo(seed));
    }

    [Test]
    public void A_chapter_is_fought_through([Values("Quay_Detective_1", "Marsh_Detective_2")] string zone, [Range(1, 3)] int seed)
    {
        using var game = TestGame.InZone(zone, seed);
        MakeInvulnerable();
        FightThrough(game);
    }

    [Test]
    public void A_hero_who_can_die_comes_to_the_next_story_one_way_or_the_other()
    {
        using var game = TestGame.InStory(chance: 4);
        var story = StoryController.currentStory;
        FightThrough(game);
        game.RunUntil(() => StoryController.currentStory != story, within: 3.5f);
        game.AwaitPlay();
        Assert.That((game.Hero.isDead, Clock.Scale), Is.EqualTo((false, 1f)));
    }

    private static void MakeInvulnerable() => Config.debug._specialInvulnerability = Config.debug.DebugInvulnerability = true;

    /// <summary>Until the final room is clear or the hero is dead. Doors are sealed exactly while enemies live.</summary>
    private static void FightThrough(TestGame game)
    {
        var visitor = new Visitor();
        while (!IsOver())
        {
            var room = game.Room;
            bool hasLeft = game.ComesTo(() =>
            {
                visitor.Act();
                if (game.IsPlayable && room.isLiveMonsters && room.doors.Any(door => door.state is DoorState.Open or DoorState.Closed)) Assert.Fail($"{room.roomName} is not sealed");
                return game.Room != room || IsOver();
            }, LongestRoom);
            Assert.That(hasLeft, $"stuck in {room.roomName} at {game.Hero.Feet - room.Object.position}; alive: {string.Join(", ", room.enemyList.Select(e => $"{e.Object.name} {e.Center - room.Object.position}"))}");
        }

        bool IsOver() => game.Hero.isDead || game.Room is { roomType: RoomType.Final, isComplete: true };
    }
}
