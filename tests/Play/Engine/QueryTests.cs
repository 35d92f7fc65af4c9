/*
 * Checks the rays, casts and overlaps of Physics against small scenes, most of them built with the
 * helpers imported from PhysicsWorld. A test places shapes in a freshly reset World and asks at
 * once; only the one about resting at a wall steps the world first. Queries write into the shared
 * buffers hits and found and return a count, so only that many entries belong to the latest query.
 * Expected distances are worked out from the edges of the shapes, and a random test compares casts
 * with overlaps where no such number is at hand.
 */
using static PhysicsWorld;

public class QueryTests
{
    /// <summary>
    /// Both buffers are overwritten by each query and keep old entries behind the returned count.
    /// Tests share them and so must not run side by side.
    /// </summary>
    private static readonly Hit[] hits = new Hit[8];
    private static readonly Collider[] found = new Collider[8];

    [SetUp]
    public void Begin() => World.Reset();

    [Test]
    public void A_ray_tells_all_hits_from_near_to_far()
    {
        Box("Far", new(6, 0));
        Circle("Near", new(3, 0));
        Box("Here", new(0, 0));
        // The direction has length 2, yet distances are in world units. From x = .2 the ray starts
        // inside Here, which gives 0; Near begins at 3 - .5 = 2.5, hence 2.3, and Far at 5.5,
        // hence 5.3. Far was made first, so the order comes from sorting.
        int count = Physics.Ray(new(.2f, 0), new(2, 0), 10, hits, LayerMask.Everything);
        Assert.That(hits[..count].Select(h => h.collider.Object.name), Is.EqualTo(new[] { "Here", "Near", "Far" }));
        Assert.That(hits[..count].Select(h => h.distance), Is.EqualTo(new[] { 0, 2.3f, 5.3f }).Within(1e-4));
        Assert.That(hits[1].point, Is.EqualTo(new Vector2(2.5f, 0)));
        Assert.That(hits[2].normal, Is.EqualTo(new Vector2(-1, 0)));
        // With room for one hit the count is 1, not the 3 shapes in the way, and the nearest is
        // the one kept.
        Assert.That(Physics.Ray(new(.2f, 0), new(1, 0), 10, hits.AsSpan(0, 1), LayerMask.Everything), Is.EqualTo(1));
        Assert.That(hits[0].collider.Object.name, Is.EqualTo("Here"), "a full buffer keeps the nearest");
    }

    [Test]
    public void Queries_see_moves_switches_and_new_objects_without_a_step()
    {
        var box = Box("Box", new(0, 0));
        // Counts the colliders at (x, 0) with no step in between, so each assertion sees whether
        // the change just before it has already reached the queries.
        int At(float x) => Physics.OverlapPoint(new(x, 0), found, LayerMask.Everything);
        Assert.That(At(0), Is.EqualTo(1), "new");
        box.Object.position = new(7, 0);
        Assert.That((At(0), At(7)), Is.EqualTo((0, 1)), "moved");
        box.offset = new(1, 0);
        // Turned by 180 degrees about the object at 7, the offset of 1 points left and the centre
        // lies at 6; unturned it would be at 8.
        box.Object.localRotation = 180;
        Assert.That(At(6), Is.EqualTo(1), "turned about its object");
        box.enabled = false;
        Assert.That(At(6), Is.Zero, "off");
        box.enabled = true;
        Assert.That(At(6), Is.EqualTo(1), "on");
        box.Object.Destroy();
        Assert.That(At(6), Is.Zero, "destroyed");
    }

    /// <summary>
    /// The post's edge is at 3 - .5 = 2.5. A circle of radius 0 gets that far, one of .5 stops with
    /// its centre at 2; the point of contact is 2.5 for both.
    /// </summary>
    [TestCase(0, 2.5f)]
    [TestCase(.5f, 2)]
    public void A_circle_stops_at_a_post(float radius, float distance)
    {
        Circle("Post", new(3, 0));
        Assert.That(Physics.CircleCast(default, radius, new(1, 0), 9, hits, LayerMask.Everything), Is.EqualTo(1));
        Assert.That(hits[0].distance, Is.EqualTo(distance).Within(1e-4));
        Assert.That(hits[0].point.X, Is.EqualTo(2.5f).Within(1e-4));
    }

    [Test]
    public void Turned_shapes_meet_exactly()
    {
        Box("Wall", new(3, 0), 1, 4);
        // Anything but exactly one hit becomes -1, so a miss cannot pass by way of an old distance
        // in the buffer.
        float Way(int count) => count == 1 ? hits[0].distance : -1;
        // The wall's near side is at x = 2.5. Turned upright, the 2 by 1 box reaches .5 ahead and
        // travels 2; the lying capsule reaches 1 ahead and travels 1.5.
        Assert.That(Way(Physics.BoxCast(default, new(2, 1), 90, new(1, 0), 9, hits, LayerMask.Everything)), Is.EqualTo(2).Within(1e-4));
        Assert.That(Way(Physics.CapsuleCast(default, new(2, 1), 0, new(1, 0), 9, hits, LayerMask.Everything)), Is.EqualTo(1.5f).Within(1e-4));
        // Lying, the capsule reaches 1.6 + 1 = 2.6 and touches; upright it ends at 2.1.
        Assert.That(Physics.OverlapCapsule(new(1.6f, 0), new(2, 1), 0, found, LayerMask.Everything), Is.EqualTo(1));
        Assert.That(Physics.OverlapCapsule(new(1.6f, 0), new(2, 1), 90, found, LayerMask.Everything), Is.Zero);
        // Near the wall's upper corner at (2.5, 2): the unit box ends at x = 2.4 and misses, the
        // one of 1.3 reaches from y = 1.85 up and to x = 2.55.
        Assert.That(Physics.OverlapBox(new(1.9f, 2.5f), new(1, 1), 0, found, LayerMask.Everything), Is.Zero);
        Assert.That(Physics.OverlapBox(new(1.9f, 2.5f), new(1.3f, 1.3f), 0, found, LayerMask.Everything), Is.EqualTo(1));
    }

    [Test]
    public void What_rests_at_a_wall_may_move_along_it_and_away()
    {
        var hero = Walker("Hero", new(0, 0));
        hero.Object.layer = Layers.Player;
        Box("Wall", new(0, 1), 20, 1);
        for (int i = 0; i < 30; i++)
        {
            // Set anew before each step to keep the hero pressed to the wall. The way of 30 * 3 /
            // 60 = 1.5 is more than enough: the wall begins at y = .5, so a radius of .3 comes to
            // rest at .2.
            hero.velocity = new(0, 3);
            Steps();
        }
        var at = hero.Object.position;
        Assert.That(at.Y, Is.EqualTo(.2f).Within(.02f));
        // The mask leaves out the hero's own layer, as its collider lies right at the start of the
        // cast. Touching the wall counts only when the cast heads into it, not along or away.
        int Hits(float x, float y) => Physics.CircleCast(at, .3f, new(x, y), 3, hits, ~LayerMask.Of(Layers.Player));
        Assert.That((Hits(1, 0), Hits(0, -1), Hits(0, 1)), Is.EqualTo((0, 0, 1)));
    }

    [Test]
    public void Masks_and_areas_are_left_out_when_asked()
    {
        Box("Area", new(0, 0), isTrigger: true);
        Box("Prop", new(0, 0)).Object.layer = Layers.Item;
        int Count(LayerMask mask, bool triggers) => Physics.OverlapCircle(default, .1f, found, mask, triggers);
        // Both boxes lie at the same place: first both count, then the trigger drops out, and at
        // last the Item layer takes the other one away too.
        Assert.That(Count(LayerMask.Everything, true), Is.EqualTo(2));
        Assert.That(Count(LayerMask.Everything, false), Is.EqualTo(1));
        Assert.That(Count(~LayerMask.Of(Layers.Item), false), Is.Zero);
    }

    [Test]
    public void Casts_agree_with_overlaps_along_the_way()
    {
        // Near is the slack around a hit within which cast and overlap may disagree.
        const float Reach = 6, Near = .002f;
        // The fixed seed repeats the same 600 cases in each run, so the case number in a message
        // is enough to find one again, as long as the order of the draws is kept.
        var random = new RandomStream(7);
        Vector2 Some(float most) => new(random.Float(-most, most), random.Float(-most, most));
        Vector2 Size() => new(random.Float(.2f, 2), random.Float(.2f, 2));
        for (int i = 0; i < 600; i++)
        {
            World.Reset();
            var target = SceneObject.Make("Target", at: Some(3));
            target.localRotation = random.Float(0, 360);
            // Every second target is mirrored. As the shape goes by i % 3, six cases in a row
            // cover each shape both ways.
            target.localScale = new(i % 2 == 0 ? 1 : -1, 1);
            if (i % 3 == 0) target.Add<BoxCollider>(b =>
            {
                b.size = Size();
                b.offset = Some(1);
            });
            else if (i % 3 == 1) target.Add<CapsuleCollider>(c =>
            {
                c.size = Size();
                c.offset = Some(1);
            });
            else target.Add<ChainCollider>(c => c.points = [Some(1), new(2, 0), new(2, 3)]);
            Vector2 from = Some(3), way = Vector2.Normalize(Some(1)), size = Size();
            float angle = random.Float(0, 360);
            bool isBox = random.Float() < .5f;
            // Puts the cast shape, same size and angle, at a place along its way and tells whether
            // it meets the target there.
            bool Touches(float distance) => 0 < (isBox
                ? Physics.OverlapBox(from + way * distance, size, angle, found, LayerMask.Everything)
                : Physics.OverlapCapsule(from + way * distance, size, angle, found, LayerMask.Everything));
            int count = isBox
                ? Physics.BoxCast(from, size, angle, way, Reach, hits, LayerMask.Everything)
                : Physics.CapsuleCast(from, size, angle, way, Reach, hits, LayerMask.Everything);
            // Without a hit the whole reach counts as free and is checked to its end.
            float free = count == 0 ? Reach : hits[0].distance;
            for (float at = .1f; at < free - Near; at += .1f) Assert.That(Touches(at), Is.False, $"case {i} at {at} of {free}");
            // Just behind the hit the shape must touch. A cast that only grazes a corner may be
            // past it again after .002, so .0002 is tried as well. A start inside the target, with
            // free at 0, is left out.
            if (count > 0 && free > 0) Assert.That(Touches(free + Near) || Touches(free + Near / 10), Is.True, $"case {i} at its hit");
        }
    }

    [Test]
    public void Queries_leave_no_garbage()
    {
        for (int i = 0; i < 20; i++) Box("Box", new(i, i % 3));
        Outline(new(-1, -1), new(30, -1), new(30, 5), new(-1, 5));
        void Ask()
        {
            Physics.Ray(default, new(1, .1f), 20, hits, LayerMask.Everything);
            Physics.CapsuleCast(default, new(1, 2), 30, new(1, .1f), 20, hits, LayerMask.Everything);
            Physics.OverlapCircle(new(3, 1), 2, found, LayerMask.Everything);
        }
        // The first call pays for what is allocated once, such as for compiling, so the count
        // afterwards holds only what each query costs.
        Ask();
        long before = GC.GetAllocatedBytesForCurrentThread();
        for (int i = 0; i < 50; i++) Ask();
        Assert.That(GC.GetAllocatedBytesForCurrentThread() - before, Is.Zero);
    }
}
