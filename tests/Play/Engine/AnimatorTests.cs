/// <summary>Tests the clip events and timing on which the attacks of units rely.</summary>
public sealed class AnimatorTests
{
    private readonly List<string> raised = [];
    private Animator animator = null!;

    private static ClipData Clip(bool loop, params (string Event, string End)[] frames) => new()
    {
        loop = loop,
        frames = [.. frames.Select(f => new FrameData { seconds = .1f, events = f.Event == "" ? [] : [f.Event], endEvents = f.End == "" ? [] : [f.End] })],
    };

    private static AnimatorRow Row(string name, ParameterKind kind = ParameterKind.Flag) => new() { kind = kind, parameter = name, clip = name, group = name };

    [SetUp]
    public void SetUp()
    {
        World.Reset();
        raised.Clear();
        var look = new LookData
        {
            rows = [Row("Die", ParameterKind.Trigger), Row("Hit"), Row("Melee"), Row("Open"), Row("Move"), Row("Rest", ParameterKind.Always)],
            clips =
            {
                ["Die"] = Clip(false, ("", "DieEnd")), ["Hit"] = Clip(false, ("", "HitEnd")),
                ["Open"] = Clip(false, ("", ""), ("", "")), ["Move"] = Clip(true, ("Step", "")), ["Rest"] = Clip(true, ("", "")),
                ["Melee"] = Clip(false, ("", ""), ("Blow", ""), ("", "End")),
            },
        };
        animator = SceneObject.Make("unit").Add<Animator>(a => a.look = look);
        animator.Raised += raised.Add;
    }

    private void Frames(int count) { for (int i = 0; i < count; i++) World.Step(.1f); }

    [Test]
    public void Speed_scales_events_and_loops_raise_theirs_every_round()
    {
        animator.SetFlag("Melee", true);
        animator.speed = 2;
        Frames(3);
        Assert.That(raised, Is.EqualTo(new[] { "Blow", "End" }));
        raised.Clear();
        animator.speed = 1;
        animator.SetFlag("Melee", false);
        animator.SetFlag("Move", true);
        Frames(4);
        Assert.That(raised, Is.EqualTo(new[] { "Step", "Step", "Step", "Step" }));
    }

    [Test]
    public void A_flag_lowered_and_raised_in_one_frame_restarts_its_clip()
    {
        animator.SetFlag("Melee", true);
        Frames(2);
        animator.SetFlag("Melee", false);
        animator.SetFlag("Melee", true);
        Frames(4);
        Assert.That(raised, Is.EqualTo(new[] { "Blow", "Blow", "End" }));
    }

    [Test]
    public void An_awaited_end_comes_also_when_the_clip_is_cut_short()
    {
        animator.SetFlag("Melee", true);
        Frames(1);
        animator.SetFlag("Hit", true);
        Frames(1);
        Assert.That(raised, Is.EqualTo(new[] { "End" }));
    }

    [Test]
    public void After_a_change_the_old_clips_events_of_that_frame_are_dropped()
    {
        animator.Raised += name => { if (name == "Blow") { animator.SetFlag("Melee", false); animator.SetFlag("Move", true); } };
        animator.SetFlag("Melee", true);
        Frames(1);
        World.Step(.3f);
        Frames(1);
        Assert.That(raised, Is.EqualTo(new[] { "Blow", "Step" }));
    }

    [Test]
    public void A_triggers_row_stays_until_a_flag_above_it_or_another_trigger()
    {
        animator.SetTrigger("Die");
        Frames(1);
        animator.SetFlag("Melee", true);
        Frames(3);
        Assert.That((animator.group, raised.Count(r => r == "DieEnd"), animator.isOver), Is.EqualTo(("Die", 1, true)));
    }

    [Test]
    public void Back_in_the_scene_the_current_row_begins_anew()
    {
        animator.SetFlag("Melee", true);
        Frames(2);
        animator.Object.SetActive(false);
        Frames(3);
        animator.Object.SetActive(true);
        Frames(4);
        Assert.That(raised, Is.EqualTo(new[] { "Blow", "Blow", "End" }));
    }

    [Test]
    public void What_keeps_its_end_makes_a_move_again_only_when_asked_again()
    {
        animator.keepsEnd = true;
        animator.SetTrigger("Die");
        Frames(3);
        GoAndComeBack();
        Assert.That((raised.Count, animator.isOver), Is.EqualTo((1, true)));
        animator.Object.SetActive(false);
        animator.SetTrigger("Die");
        GoAndComeBack();
        Assert.That(raised, Is.EqualTo(new[] { "DieEnd", "DieEnd" }));

        void GoAndComeBack()
        {
            animator.Object.SetActive(false);
            animator.Object.SetActive(true);
            Frames(3);
        }
    }

    [TestCase("Open", true), TestCase("Hit", false)]
    public void What_keeps_its_end_shows_it_when_its_flag_went_up_outside_the_scene_unless_somebody_may_wait_for_events(string flag, bool isOver)
    {
        animator.keepsEnd = true;
        animator.Object.SetActive(false);
        animator.SetFlag(flag, true);
        animator.Object.SetActive(true);
        Frames(1);
        Assert.That((animator.clip, animator.isOver), Is.EqualTo((flag, isOver)));
    }
}
