/*
 * Checks how round and capsule bodies behave against a wall outline and under a force. Most tests
 * build the same room, put walkers in it and then set the velocity anew before each step, because
 * contact with a wall takes away the part that points into it. What counts is the position
 * afterwards: no step may be shortened at a joint of the wall, no body may pass outwards, and one
 * that stands outside may come in. The last test needs no room and follows the speed of a single
 * body through force and drag.
 */
using static PhysicsWorld;

public class WallTests
{
    private const float Speed = 4;

    [SetUp]
    public void Begin() => World.Reset();

    /// <summary>A room whose lower wall has many points in one line and whose upper right corner juts in.</summary>
    private static ChainCollider Room() => Outline(
        new(0, 0), new(2, 0), new(4, 0), new(6, 0), new(8, 0), new(10, 0), new(10, 4), new(6, 4), new(6, 8), new(0, 8));

    [TestCase(0, false)]
    [TestCase(300, false)]
    [TestCase(0, true)]
    public void Walking_along_a_wall_never_catches(float far, bool isCapsule)
    {
        // Far from the origin floats are coarser, which is where a joint between two wall pieces
        // is more likely to be felt. The hero is shifted by the same amount.
        Room().Object.position = new(far, -far);
        var hero = Walker("Hero", new(far + 1, -far + .31f), isCapsule ? .1f : .3f);
        // The capsule is .6 high, so its middle rests .3 above the wall, just like the circle of
        // radius .3. Both begin .01 above that.
        if (isCapsule) hero.Object.Add<CapsuleCollider>(c => c.size = new(.8f, .6f));
        for (int i = 0; i < 100; i++)
        {
            float before = hero.Object.position.X;
            hero.velocity = new(Speed, -Speed);
            Steps();
            // The distance is checked in each step and not just at the end, so that a short stop
            // at one of the points at 2, 4, 6 or 8 cannot hide in the sum.
            Assert.That(hero.Object.position.X - before, Is.EqualTo(Speed * Frame).Within(.002f), $"step {i} at {before}");
            Assert.That(hero.Object.position.Y + far, Is.GreaterThan(.28f));
        }
    }

    [Test]
    public void Walking_round_a_corner_never_catches()
    {
        Room();
        var hero = Walker("Hero", new(9, 3));
        for (int i = 0; i < 200; i++)
        {
            // The corner is at x = 6 and the hero's radius is .3. At 5.65 his right edge is at
            // 5.95, just clear of it, so he can rise and then slide up the wall at x = 6.
            hero.velocity = new(hero.Object.position.X > 5.65f ? -Speed : Speed, Speed);    // presses against the wall, then round its corner
            Steps();
        }
        // The upper wall is at 8, so the highest place for his middle is about 7.7.
        Assert.That(hero.Object.position.Y, Is.GreaterThan(7.6f));
    }

    [Test]
    public void The_outline_keeps_in_and_lets_back_in()
    {
        Room();
        // Fast enough to cross the wall within a few steps if only the end of each step were
        // tested. He must stop at his radius from the wall at x = 0.
        var fast = Walker("Fast", new(5, 2));
        // Begins outside the room and walks towards it. The wall holds only from within, so he has
        // to get through.
        var lost = Walker("Lost", new(-2, 5));
        for (int i = 0; i < 60; i++)
        {
            fast.velocity = new(-60, 0);
            lost.velocity = new(Speed, 0);
            Steps();
        }
        Assert.That(fast.Object.position.X, Is.EqualTo(.3f).Within(.03f));
        Assert.That(lost.Object.position.X, Is.GreaterThan(1));
    }

    [Test]
    public void A_force_lasts_one_step_and_drag_ends_it()
    {
        var crate = Walker("Crate", default);
        crate.mass = 2;
        crate.drag = 5;
        crate.AddForce(new(240, 0));
        Steps();
        float first = crate.velocity.X;
        // 240 on a mass of 2 adds 120 * Frame to the speed, and the drag of 5 takes its share in
        // the same step.
        Assert.That(first, Is.EqualTo(240 / 2f * Frame * (1 - 5 * Frame)).Within(.001f));
        // No force is added again. If the first one still acted, the speed would climb instead of
        // fading below a hundredth.
        Steps(120);
        Assert.That(crate.velocity.X, Is.LessThan(first / 100));
    }
}
