/// <summary>Pools and the small things that designers put on objects.</summary>
public sealed class BehaviourTests : FreshStart
{
    private static void Frames(int count, float seconds = .1f) { for (int i = 0; i < count; i++) World.Step(seconds); }

    private sealed class Shot : Component;

    /// <summary>
    /// Made with new and not with SceneObject.Make, because it serves as a template from which the
    /// pools make their instances.
    /// </summary>
    private static SceneObject NewShot()
    {
        var shot = new SceneObject("shot");
        shot.Add<Shot>();
        return shot;
    }

    [Test]
    public void The_zone_pool_grows_when_all_are_busy_and_destroys_what_it_never_held()
    {
        var pool = new ObjectsPool();
        var template = Template.Add("Tests/Shot", NewShot);
        // Eleven draws without a return must give eleven different objects. The count includes
        // inactive ones, so it also shows that no idle spare is left over.
        SceneObject[] drawn = [.. Enumerable.Range(0, 11).Select(_ => pool.GetObject(template))];
        Assert.That((drawn.Distinct().Count(), World.FindAll<Shot>(inactive: true).Count), Is.EqualTo((11, 11)));
        pool.ReturnObject(drawn[3]);
        // Destroyed while it is out. The later draws must still bring living objects.
        drawn[5].Destroy();
        Assert.That(pool.GetObject(template), Is.SameAs(drawn[3]));
        Assert.That(pool.GetObject<Shot>(template).Object.exists, Is.True);
        var stranger = SceneObject.Make("stranger");
        // This object was never drawn from the pool, so there is no place to put it back and it is
        // destroyed.
        pool.ReturnObject(stranger);
        Assert.That(stranger.exists, Is.False);
    }

    [Test]
    public void One_more_instance_is_as_active_as_its_template()
    {
        var pool = new ObjectsPool();
        var template = Template.Add("Tests/Hidden", () =>
        {
            var hidden = NewShot();
            hidden.SetActive(false);
            return hidden;
        });
        pool.InitializeNewPool(template, 1);
        // The pool holds one prepared instance, and drawing it switches it on. The second draw
        // finds none and makes one, which stays inactive like its template.
        Assert.That((pool.GetObject(template).isActive, pool.GetObject(template).isActive), Is.EqualTo((true, false)));
    }

    [Test]
    public void An_owned_pool_destroys_what_finds_no_place()
    {
        var pool = new ObjectPoolPool<Shot>(() => SceneObject.Make("flash").Add<Shot>(), 2);
        // The pool has room for two, yet a third draw still succeeds. The shortage shows only on
        // return: two are kept, the third is destroyed and the log names the object.
        Shot[] shots = [pool.Draw(), pool.Draw(), pool.Draw()];
        foreach (var shot in shots) pool.Return(shot);
        Assert.That(shots.Select(s => s.exists), Is.EqualTo(new[] { true, true, false }));
        Assert.That(Logged, Does.Contain("Pool for flash is too small"));
        // The last one returned is the first to be drawn again.
        Assert.That(pool.Draw(), Is.SameAs(shots[1]));
        // Destroys what lies in the pool, here shots[0]. shots[1] is out at this moment and goes
        // when it is returned.
        pool.Clear();
        pool.Return(shots[1]);
        Assert.That((shots[0].exists, shots[1].exists), Is.EqualTo((false, false)));
    }

    [Test]
    public void A_flip_book_tells_when_it_begins_again()
    {
        int rounds = 0;
        var book = SceneObject.Make("book").Add<AnimationLoop>(b =>
        {
            b.sprites = ["", "", ""];
            b.timeDelay = .1f;
            b.isCallFinishAnimation = true;
        });
        book.OnFinishAnimation += () => rounds++;
        // Three pictures of .1 seconds make a round of .3. Two frames reach .22 and may not report
        // yet, four reach .44 and report once.
        Frames(2, .11f);
        Assert.That(rounds, Is.Zero);
        Frames(2, .11f);
        Assert.That(rounds, Is.EqualTo(1));
    }

    [Test]
    public void An_animator_begins_late_without_a_draw_from_the_seed_of_the_zone()
    {
        // Two streams from one seed. If placing the egg drew from the zone's stream, its next bits
        // would differ from those of the untouched one.
        var (zone, untouched) = (new RandomStream(7), new RandomStream(7));
        Animator animator;
        using (GameRandom.Scope(zone))
        {
            var plan = new SceneObject("egg");
            animator = plan.Add<Animator>();
            plan.Add<AnimationDelay>();
            World.Place(plan, null);
        }
        Assert.That((animator.enabled, zone.Bits()), Is.EqualTo((false, untouched.Bits())));
        // The delay is random, so the test only asks that it has ended after 2.2 seconds.
        Frames(22);
        Assert.That(animator.enabled, Is.True);
    }

    [Test]
    public void Objects_switch_off_and_go_in_their_time()
    {
        var fading = SceneObject.Make("fading");
        fading.Add<DisableObject>();
        var doomed = SceneObject.Make("doomed");
        doomed.Add<DestroyableObject>().Destroy(.25f);
        // One second in all: the doomed object had .25 and is gone, the fading one is still on. It
        // goes with the next quarter of a second.
        Frames(4, .25f);
        Assert.That((fading.isActive, doomed.exists), Is.EqualTo((true, false)));
        Frames(1, .25f);
        Assert.That(fading.isActive, Is.False);
    }
}
