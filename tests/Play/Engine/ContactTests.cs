using static PhysicsWorld;

public class ContactTests
{
    [SetUp]
    public void Begin() => World.Reset();

    [Test]
    public void Areas_notice_what_is_put_on_them_and_what_leaves()
    {
        var probe = Box("Trap", new(5, 0), isTrigger: true).Object.Add<ContactProbe>();
        var shot = Circle("Shot", new(0, 0), .1f, isTrigger: true).Object;
        Box("Wall", new(9, 0));
        var wallProbe = shot.Add<ContactProbe>();
        Steps(60);                                                  // long enough to fall asleep
        Assert.That(probe.Take(), Is.Empty);
        shot.position = new(5, 0);
        Steps();
        Assert.That(probe.Take(), Is.EqualTo("enter Shot"));
        Steps();
        Assert.That(probe.Take(), Is.EqualTo("stay Shot"));
        shot.position = new(9, 0);
        Steps();
        Assert.That(probe.Take(), Is.EqualTo("exit Shot"));
        Assert.That(wallProbe.Take(), Is.EqualTo("enter Trap, stay Trap, exit Trap, enter Wall"));
    }

    public static IEnumerable<TestCaseData> Ends()
    {
        yield return new TestCaseData((Action<Collider>)(c => c.enabled = false)).SetArgDisplayNames("collider off");
        yield return new TestCaseData((Action<Collider>)(c => c.Object.SetActive(false))).SetArgDisplayNames("object off");
        yield return new TestCaseData((Action<Collider>)(c => c.Object.Destroy())).SetArgDisplayNames("destroyed");
        yield return new TestCaseData((Action<Collider>)(c => c.Object.position = new(50, 0))).SetArgDisplayNames("moved away");
    }

    [TestCaseSource(nameof(Ends))]
    public void A_contact_ends_with_one_exit(Action<Collider> end)
    {
        var probe = Walker("Hero", new(0, 0)).Object.Add<ContactProbe>();
        var trap = Box("Trap", new(0, 0), isTrigger: true);
        Steps(40);
        probe.Take();
        end(trap);
        Steps(2);
        Assert.That(probe.Take(), Is.EqualTo("exit Trap"));
    }

    [TestCaseSource(nameof(Ends))]
    public void Inside_a_notice_everything_may_be_ended(Action<Collider> end)
    {
        var trap = Box("Trap", new(0, 0), isTrigger: true);
        var trapProbe = trap.Object.Add<ContactProbe>();
        var first = Walker("First", new(-.4f, 0), .1f);
        var second = Walker("Second", new(.4f, 0), .1f);
        var probes = new[] { first.Object.Add<ContactProbe>(), second.Object.Add<ContactProbe>() };
        foreach (var probe in probes) probe.On = (what, other) => { if (what == "enter") end(other); };
        Steps(3);
        Assert.That(probes.Sum(p => p.Notes.Count(n => n == "enter Trap")), Is.InRange(1, 2));
        foreach (var probe in probes)
            Assert.That(probe.Notes.Count(n => n == "exit Trap"), Is.EqualTo(probe.Notes.Count(n => n == "enter Trap")), "each enter has its exit");
        Assert.That(trapProbe.Notes, Has.None.Contains("stay"));
    }

    [Test]
    public void Switched_off_and_on_in_one_frame_is_a_new_contact()
    {
        var blade = Circle("Blade", new(0, 0), isTrigger: true);
        var probe = Walker("Foe", new(0, 0)).Object.Add<ContactProbe>();
        Steps(50);
        probe.Take();
        blade.enabled = false;
        blade.enabled = true;
        Steps();
        Assert.That(probe.Take(), Is.EqualTo("exit Blade, enter Blade"));
    }

    [Test]
    public void A_sleeping_area_notices_what_is_put_on_it()
    {
        var trap = Box("Trap", new(0, 0), isTrigger: true);
        var probe = trap.Object.Add<ContactProbe>();
        Steps(60);
        var crate = Box("Crate", new(0, 0));
        Steps(60);
        Assert.That((probe.Notes[0], probe.Take().Contains("exit")), Is.EqualTo(("enter Crate", false)));
        crate.Object.position = new(5, 0);
        Steps(60);
        Assert.That(probe.Take(), Is.EqualTo("exit Crate"));
        crate.Object.position = new(0, 0);
        Steps();
        Assert.That(probe.Take(), Is.EqualTo("enter Crate"));
    }

    [Test]
    public void What_is_made_inside_a_notice_touches_from_the_next_step_on()
    {
        var probe = Walker("Hero", new(0, 0)).Object.Add<ContactProbe>();
        probe.On = (what, other) => { if (what == "enter" && other.Object.name == "Egg") Circle("Spawn", new(0, 0), isTrigger: true); };
        Circle("Egg", new(0, 0), isTrigger: true);
        Steps();
        Assert.That(probe.Take(), Is.EqualTo("enter Egg"));
        Steps();
        Assert.That(probe.Take(), Is.EqualTo("stay Egg, enter Spawn"));
    }

    [Test]
    public void Colliders_below_a_body_belong_to_it_and_mirror_with_it()
    {
        var hero = Walker("Hero", new(0, 0));
        var hand = hero.Object.Child("Hand").Add<CircleCollider>(c =>
        {
            c.offset = new(2, 0);
            c.radius = .2f;
            c.isTrigger = true;
        });
        var (heroProbe, handProbe) = (hero.Object.Add<ContactProbe>(), hand.Object.Add<ContactProbe>());
        Box("Left", new(-2, 0));
        Box("Right", new(2, 0));
        Steps();
        Assert.That(heroProbe.Take(), Is.EqualTo("enter Right"));
        Assert.That(handProbe.Take(), Is.EqualTo("enter Right"));
        hero.Object.localScale = new(-1, 1);
        Steps();
        Assert.That(handProbe.Take(), Is.EquivalentTo("exit Right, enter Left"));
        Assert.That(hand.bounds.center.X, Is.EqualTo(-2).Within(1e-4));
    }

    [Test]
    public void Layers_that_ignore_each_other_pass()
    {
        Physics.SetTouching(Layers.Shot, LayerMask.Of(Layers.Enemy));
        var shot = Circle("Shot", new(0, 0), isTrigger: true);
        shot.Object.layer = Layers.Shot;
        var probe = shot.Object.Add<ContactProbe>();
        var wall = Box("Wall", new(0, 0));
        var foe = Box("Foe", new(0, 0));
        foe.Object.layer = Layers.Enemy;
        Steps();
        Assert.That(probe.Take(), Is.EqualTo("enter Foe"));
        foe.Object.layer = wall.Object.layer;
        wall.Object.layer = Layers.Enemy;
        Steps();
        Assert.That(probe.Take(), Is.EquivalentTo("exit Foe, enter Wall"));
        foe.Object.layer = Layers.Enemy;
        Steps();
        Assert.That(probe.Take(), Does.Contain("enter Foe"));
    }

    [Test]
    public void A_fixed_body_goes_through_walls_but_its_areas_notice()
    {
        var turret = Walker("Turret", new(0, 0));
        turret.isFixed = true;
        turret.velocity = new(6, 0);
        turret.Object.Child("Reach").Add<CircleCollider>(c => c.isTrigger = true);
        var probe = turret.Object.Add<ContactProbe>();
        Box("Wall", new(2, 0));
        Steps(60);
        Assert.That(turret.Object.position.X, Is.EqualTo(6).Within(.01f));
        Assert.That((probe.Notes[0], probe.Notes[^1]), Is.EqualTo(("enter Wall", "exit Wall")));
    }

    [Test]
    public void Notices_leave_no_garbage()
    {
        for (int i = 0; i < 20; i++)
        {
            Circle("Area", new(i * 5, 0), isTrigger: true);
            Walker("Sleeper", new(i * 5, 0)).Object.Add<ContactProbeWithoutNotes>();
        }
        Steps(120);
        int told = ContactProbeWithoutNotes.Count;
        long before = GC.GetAllocatedBytesForCurrentThread();
        for (int i = 0; i < 60; i++) Physics.Step(Frame);
        Assert.That(GC.GetAllocatedBytesForCurrentThread() - before, Is.Zero);
        Assert.That(ContactProbeWithoutNotes.Count - told, Is.EqualTo(20 * 60));
    }

    private sealed class ContactProbeWithoutNotes : Component
    {
        public static int Count;
        protected override void TriggerStay(Collider other) => Count++;
    }
}
