/// <summary>The frame as events for plain classes.</summary>
public sealed class GlobalTimeTests : FreshStart
{
    [SetUp]
    public void Start() => SceneObject.Make("Time").Add<GlobalTime>();

    [Test]
    public void A_listener_that_fails_is_tried_twice_and_dropped_and_the_others_run_once()
    {
        var calls = "";
        GlobalTime.onUpdate += () => calls += "a";
        // The sign is added while the exception is made, so each attempt leaves a trace before it
        // fails.
        GlobalTime.onUpdate += () => throw new InvalidOperationException(calls += "!");
        GlobalTime.onUpdate += () => calls += "b";
        World.Step(.1f);
        World.Step(.1f);
        // The first frame gives "a!!b": the failing listener is tried again at once, without a
        // second "a", and the last one still runs. The second frame gives "ab", as the failing one
        // is gone. The log has one entry, not one per attempt.
        Assert.That((calls, Logged.Count), Is.EqualTo(("a!!bab", 1)));
    }

    [Test]
    public void Listeners_may_come_and_go_during_a_raise()
    {
        var calls = "";
        void Late() => calls += "c";
        void Leaving() => calls += "x";
        void Once()
        {
            calls += "a";
            GlobalTime.onUpdate -= Once;
            GlobalTime.onUpdate -= Leaving;
            GlobalTime.onUpdate += Late;
        }
        GlobalTime.onUpdate += Once;
        GlobalTime.onUpdate += Leaving;
        GlobalTime.onUpdate += () => calls += "b";
        World.Step(.1f);
        World.Step(.1f);
        // A raise works through the listeners it began with. In the first frame Leaving still runs
        // though it was just removed, and Late does not yet: "axb". The second frame shows the
        // changed list: "bc".
        Assert.That(calls, Is.EqualTo("axbbc"));
    }

    [Test]
    public void A_second_takes_more_than_one_of_game_time_and_frames_go_on_in_pause()
    {
        var (seconds, frames) = (0, 0);
        GlobalTime.onSecondPassed += () => seconds++;
        GlobalTime.onLateUpdate += () => frames++;
        for (int i = 0; i < 4; i++) World.Step(.25f);
        GlobalTime.SetActivePause(true);
        World.Step(.25f);
        // Four quarters make exactly one second, which is not enough, as the limit must be passed.
        // The paused frame still raises onLateUpdate, the fifth time, but adds no game time.
        Assert.That((seconds, frames), Is.EqualTo((0, 5)));
        GlobalTime.SetActivePause(false);
        World.Step(.25f);
        // The sixth frame brings the sum to 1.25, so the second is reported and .25 is carried
        // over. Had the pause counted, .5 would be left. Quarters are exact in floats, so no
        // tolerance is needed.
        Assert.That((seconds, GlobalTime.GetCurrentTime()), Is.EqualTo((1, .25f)));
    }
}
