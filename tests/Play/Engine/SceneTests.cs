/*
 * Checks the lifetime of scene objects: the order of hooks, parenting, routines and holds on the
 * clock. Noted writes each hook of its object into the shared log and then runs a callback,
 * through which a test can interfere from inside the hook. Plan builds such an object outside the
 * world, World.Place brings it in, and World.Step drives the frames. Taken hands out the log and
 * empties it, so each assertion sees only what happened since the one before.
 */
using System.Collections;
using System.Runtime.CompilerServices;

/// <summary>The rules of objects, hooks and routines that everything relies on.</summary>
public sealed class SceneTests
{
    private static readonly List<string> log = [];

    private sealed class Noted : Component
    {
        public Action<string>? On;
        /// <summary>
        /// Logs before it calls On, so the line stands even if the callback throws, and what the
        /// callback sets off comes after it: "shy enabled", then "shy disabled".
        /// </summary>
        private void Note(string hook) { log.Add($"{Object.name} {hook}"); On?.Invoke(hook); }
        protected override void Created() => Note("created");
        protected override void Enabled() => Note("enabled");
        protected override void Started() => Note("started");
        protected override void Frame() => Note("frame");
        protected override void LateFrame() => Note("late");
        protected override void Disabled() => Note("disabled");
        protected override void Destroyed() => Note("destroyed");
    }

    [SetUp]
    public void SetUp()
    {
        // Reset comes first, so that hooks which it may set off in leftover objects do not end up
        // in the new test's log.
        World.Reset();
        log.Clear();
    }

    private static SceneObject Plan(string name, Action<string>? on = null)
    {
        var made = new SceneObject(name);
        // On is set while the part is being added, before the object is placed, so a hook that
        // runs on placing already finds it.
        made.Add<Noted>(n => n.On = on);
        return made;
    }

    private static List<string> Taken()
    {
        // Has to be a copy, as clearing the log would otherwise empty the returned list too.
        List<string> taken = [.. log];
        log.Clear();
        return taken;
    }

    [Test]
    public void A_room_built_active_and_hidden_in_one_call_starts_when_it_is_first_shown()
    {
        var room = Plan("room");
        Plan("chest").SetParent(room, keepPlace: false);
        World.Place(room, null);
        // Hidden before any step has run: created and enabled have come for both objects, parent
        // first, but started waits for the first step in which they are shown.
        room.SetActive(false);
        Assert.That(Taken(), Is.EqualTo(new[] { "room created", "chest created", "room enabled", "chest enabled", "room disabled", "chest disabled" }));
        World.Step(.1f);
        Assert.That(Taken(), Is.Empty);
        room.SetActive(true);
        World.Step(.1f);
        // Enabled comes again, created does not. Each kind of hook goes through both objects
        // before the next kind begins, so "chest started" precedes "room frame".
        Assert.That(Taken(), Is.EqualTo(new[]
            { "room enabled", "chest enabled", "room started", "chest started", "room frame", "chest frame", "room late", "chest late" }));
    }

    [Test]
    public void What_appears_during_a_frame_has_its_first_frame_in_the_next()
    {
        SceneObject? window = null;
        // The window is assigned before it is placed, and the null check lets the opener make it
        // in the first frame only.
        World.Place(Plan("opener", hook => { if (hook == "frame" && window == null) World.Place(window = Plan("window"), null); }), null);
        World.Step(.1f);
        Assert.That(Taken(), Does.Not.Contain("window frame").And.Not.Contain("window late"));
        World.Step(.1f);
        Assert.That(Taken(), Does.Contain("window started").And.Contain("window frame"));
    }

    [Test]
    public void Hooks_may_switch_move_and_destroy_their_own_object()
    {
        // The callback looks its object up by name, which also shows that an object can be found
        // while it is still being enabled.
        World.Place(Plan("shy", hook => { if (hook == "enabled") World.FindObject("shy")!.SetActive(false); }), null);
        var mortal = Plan("mortal");
        mortal.Get<Noted>()!.On = hook => { if (hook == "enabled") mortal.Destroy(); };
        World.Place(mortal, null);
        // Destroying inside the hook counts at once, without waiting for a step.
        Assert.That(mortal.exists, Is.False);
        World.Step(.1f);
        Assert.That(Taken(), Is.EqualTo(new[]
            { "shy created", "shy enabled", "shy disabled", "mortal created", "mortal enabled", "mortal disabled", "mortal destroyed" }));
        // The inactive are counted too, so the one left is shy, switched off but alive; mortal is
        // gone.
        Assert.That(World.FindAll<Noted>(inactive: true), Has.Count.EqualTo(1));
    }

    [TestCase("created")]
    [TestCase("enabled")]
    [TestCase("disabled")]
    [TestCase("destroyed")]
    public void A_child_that_moves_away_in_a_hook_costs_its_sibling_nothing(string leaving)
    {
        // The rover is the first child, so when it leaves during a hook the chest moves up in the
        // list of children. A loop that went on by index would then skip the chest.
        var (room, rover) = (Plan("room"), Plan("rover"));
        rover.Get<Noted>()!.On = hook => { if (hook == leaving) rover.SetParent(null); };
        rover.SetParent(room);
        Plan("chest").SetParent(room);
        World.Place(room, null);
        room.Destroy();
        World.Step(.1f);
        Assert.That(Taken().Where(line => line.StartsWith("chest", StringComparison.Ordinal)),
            Is.EqualTo(new[] { "chest created", "chest enabled", "chest disabled", "chest destroyed" }));
    }

    [Test]
    public void What_ends_together_with_its_parent_ends_once_and_takes_late_children_along()
    {
        var (room, chest) = (Plan("room"), Plan("chest"));
        World.Place(room, null);
        World.Place(chest, room);
        // The chest's part is removed and its parent destroyed in the same frame, yet "chest
        // destroyed" must come once. With one line each for room and doomed, that makes the 3
        // below.
        chest.Get<Noted>()!.Remove();
        room.Destroy();
        // Made under a parent that is already destroyed. It has no Noted, so its end is checked
        // through exists.
        var late = SceneObject.Make("late", room);
        World.Step(.1f);
        var doomed = Plan("doomed");
        World.Place(doomed, null);
        doomed.Destroy();
        // The scene is cleared while doomed is already on its way out; its hook must not run a
        // second time.
        World.ClearScene();
        Assert.That((Taken().Count(line => line.EndsWith("destroyed", StringComparison.Ordinal)), late.exists), Is.EqualTo((3, false)));
    }

    [Test]
    public void Nothing_keeps_what_went_with_its_scene()
    {
        // Kept out of line, so that no reference to the part lingers in the caller's stack frame;
        // otherwise the collection could find it still in use.
        [MethodImpl(MethodImplOptions.NoInlining)]
        static WeakReference Mortal()
        {
            var made = SceneObject.Make("mortal").Add<Noted>();
            World.Step(.1f);
            World.ClearScene();
            World.Step(.1f);
            return new(made);
        }
        var mortal = Mortal();
        GC.Collect();
        Assert.That(mortal.IsAlive, Is.False);
    }

    [TestCase("destroyed")]
    [TestCase("removed")]
    [TestCase("failing")]
    public void A_waiting_routine_ends_with_its_owner_or_its_condition(string how)
    {
        var owner = SceneObject.Make("owner").Add<Noted>();
        IEnumerator Steps()
        {
            // In the first two cases the condition is true, so only the owner's end can keep "went
            // on" out of the log. In the third the condition itself throws, which has to end the
            // routine rather than leave it waiting.
            yield return Wait.Until(() => how == "failing" ? throw new InvalidOperationException("oh") : true);
            log.Add("went on");
        }
        var routine = owner.StartRoutine(Steps());
        if (how == "destroyed") owner.Object.Destroy();
        if (how == "removed") owner.Remove();
        World.Step(.1f);
        Assert.That((routine.isDone, log.Contains("went on")), Is.EqualTo((true, false)));
    }

    [Test]
    public void A_failing_hook_ends_that_call_only()
    {
        var faults = new List<string>();
        void Keep(LogEntry entry) => faults.Add(entry.message);
        Log.Written += Keep;
        World.Place(Plan("bad", hook => { if (hook == "frame") throw new InvalidOperationException("oh"); }), null);
        World.Place(Plan("good"), null);
        World.Step(.1f);
        // Taken off before the assertions, so a failing one leaves no handler on the static event
        // for later tests.
        Log.Written -= Keep;
        Assert.That(faults, Has.Count.EqualTo(1));
        // The exception costs neither the other object its frame nor the same object its later
        // hook of this step.
        Assert.That(Taken(), Does.Contain("good frame").And.Contain("bad late"));
    }

    [Test]
    public void A_mirrored_parent_mirrors_all_below_and_places_survive_a_new_parent()
    {
        var outer = SceneObject.Make("outer", at: new(10, 0));
        outer.localScale = new(-1, 1);
        var inner = SceneObject.Make("inner", outer, new(2, 1));
        // The parent's x is mirrored, so the local 2 counts leftwards: 10 - 2 = 8.
        Assert.That(inner.position, Is.EqualTo(new Vector2(8, 1)));
        inner.SetParent(null);
        Assert.That((inner.position, inner.parent), Is.EqualTo((new Vector2(8, 1), (SceneObject?)null)));
        // Coming back under the mirrored parent keeps the place at (8, 1), so the local place is
        // (2, 1) again and follows the parent to (-2, 1).
        inner.SetParent(outer);
        outer.position = new(0, 0);
        Assert.That(inner.position, Is.EqualTo(new Vector2(-2, 1)));
    }

    private sealed class Held : IDisposable { public bool Open = true; public void Dispose() => Open = false; }

    [Test]
    public void Routines_run_their_first_piece_at_once_and_give_back_what_they_hold_however_they_end()
    {
        var owner = SceneObject.Make("owner").Add<Noted>();
        var held = new Held();
        Routine? self = null;
        IEnumerator Steps(bool stop)
        {
            // Disposed when the iterator ends or is disposed, so Open tells whether a stopped
            // routine was really cleaned up and not merely forgotten.
            using var grip = held;
            log.Add("first");
            yield return Wait.Seconds(.25f);
            log.Add("second");
            // Stops the routine from within. The running piece goes on to its next yield, so
            // "second" is logged and "third" never.
            if (stop) self!.Stop();
            yield return null;
            log.Add("third");
        }
        // Removes the owner's own hooks, so the next assertion sees just the routine's first
        // piece, which runs before StartRoutine returns.
        log.Clear();
        self = owner.StartRoutine(Steps(stop: true));
        Assert.That(Taken(), Is.EqualTo(new[] { "first" }));
        // .5 s in all: the wait of .25 s is over and there would be frames left for "third" if the
        // routine went on.
        for (int i = 0; i < 5; i++) World.Step(.1f);
        Assert.That((self.isDone, held.Open, log.Contains("second"), log.Contains("third")), Is.EqualTo((true, false, true, false)));

        // The first piece runs at once and so takes hold of the new object. Switching the owner
        // off must release it without a step.
        held = new();
        owner.StartRoutine(Steps(stop: false));
        owner.Object.SetActive(false);
        Assert.That(held.Open, Is.False);
    }

    [Test]
    public void Pause_and_frozen_time_are_separate_holds()
    {
        // Each hold is known by its key object. Releasing one leaves the other, so game time stays
        // at 0 while frame time moves on by .1.
        object pause = new(), frost = new();
        Clock.Hold(frost, 0);
        Clock.Hold(pause, 0);
        Clock.Release(pause);
        World.Step(.1f);
        Assert.That((Clock.now, Clock.frameNow), Is.EqualTo((0f, .1f)));
        Clock.Release(frost);
        World.Step(.1f);
        Assert.That(Clock.now, Is.EqualTo(.1f));
    }
}
