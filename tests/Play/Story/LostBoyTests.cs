using Localization;

/// <summary>Mother and boy, who know of each other only through the zone's keys.</summary>
public sealed class LostBoyTests : GameTest
{
    private ErrandPlayer player = null!;

    private protected override TestGame StartGame() => StagedRooms.InStory("NetLoft");

    [SetUp]
    public void Arrive() => player = new ErrandPlayer(game).AwaitTurn();

    [Test]
    public void He_is_not_there_until_she_sends_for_him_and_then_calls_in_rounds()
    {
        var boy = player.Enter("NetLoft").Find(NetLoft.BoyPath).Get<LostBoy>()!;
        Assert.That((boy.isActivate, boy.spriteRenderer.enabled, boy.Get<RoomItem>()!.isQuestObject), Is.EqualTo((true, false, false)));
        FetchCoat();
        List<float> calls = [];
        GameUIMessages.OnDisplayUnitText += (text, _, _) =>
        {
            if (text == LocalizationManager.GetText(boy.messages[calls.Count % boy.messages.Length])) calls.Add(Clock.now);
        };
        player.Enter("NetLoft").Until(() => calls.Count == 4, within: 35);
        Assert.That(calls.Zip(calls.Skip(1), (first, next) => next - first), Is.EqualTo(new[] { 4.2, 4.2, 25.2 }).Within(.1));
    }

    [Test]
    public void Found_in_a_continued_zone_he_runs_off_and_she_still_waits_to_be_told()
    {
        FetchCoat().Enter("NetLoft");
        Assert.That(game.State.SaveCurrentZoneProgress());
        game.RestartAndContinue();
        var boy = player.AwaitTurn().Find(NetLoft.BoyPath);
        var start = boy.position;
        player.Use(boy).Answer("Here is your coat").Wait(3);
        Assert.That((game.IsPlayable, player.Carries("Blue_Coat")), Is.EqualTo((false, false)));
        player.AwaitTurn();
        Assert.That((boy.isActive, boy.position.X - start.X), Is.EqualTo((false, 15f)).Within(.01));

        var mother = player.Enter("Doorstep").Find(Doorstep.MotherPath);
        player.Use(mother).Answer("He buttoned").Wait(.5f).Enter("NetLoft").Enter("Doorstep").Wait(4).AwaitTurn();
        Assert.That(mother.isActive, Is.False, "leaving the room has finished her fade");
        Assert.That(GameAchievemntsController.data.GetIntValue("d1"), Is.EqualTo(1));
    }

    [Test]
    public void A_coat_laid_at_his_feet_can_be_taken_up_again()
    {
        var boy = FetchCoat().Enter("NetLoft").Find(NetLoft.BoyPath).position;
        foreach (var door in game.Room.doors) door.Open();          // a closed one goes before things on the floor, too
        foreach (var side in new Vector2[] { new(0, -.7f), new(.8f, 0), new(.6f, -.5f), new(0, -1.2f) })
        {
            player.WalkTo(boy + side);
            game.Press(Key.I);
            player.Wait(.5f);
            game.Press(Key.Space);
            game.Press(Key.I);
            Assert.That(player.Wait(.5f).Carries("Blue_Coat"), Is.False);
            player.Take("Blue_Coat");
        }
    }

    private ErrandPlayer FetchCoat() => player.Enter("Doorstep").Use(Doorstep.MotherPath).Answer("Give me the coat");
}
