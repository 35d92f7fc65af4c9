/// <summary>A second brings the same on a slow machine as on a fast screen.</summary>
public sealed class FrameRateTests : CombatTest
{
    private const int Uneven = 0;                                   // 30 and 240 in turn
    private static readonly int[] rates = [30, 60, 144, 240, Uneven];
    private static readonly Vector2 spot = new(15, 10);

    /// <summary>Feet.</summary>
    private Vector2 Hero { get => game.Hero.Feet; set => game.Hero.Object.position += value - game.Hero.Feet; }

    /// <summary>
    /// Steps the world for the given time at the given rate and calls eachFrame after each step.
    /// The last frame is shortened to end on time, so all rates cover the same span, and the margin
    /// of .001 keeps a rounding rest from adding a tiny frame. Uneven takes 1/30 and 1/240 in turn,
    /// .0375 seconds a pair.
    /// </summary>
    private static void Run(int rate, float seconds, Action? eachFrame = null)
    {
        float passed = 0;
        for (int frame = 0; passed < seconds - .001f; frame++)
        {
            float length = MathF.Min(1f / (rate != Uneven ? rate : frame % 2 == 0 ? 30 : 240), seconds - passed);
            World.Step(length);
            passed += length;
            eachFrame?.Invoke();
        }
    }

    [TestCaseSource(nameof(rates))]
    public void Wind_pushes_whoever_stands_in_it(int rate)
    {
        Template.Get("Traps/WindRight").Make(game.Room.objectsContainer, spot);
        Hero = spot;
        Run(rate, 1);
        Assert.That(Hero.X - spot.X, Is.InRange(1.8f, 2.1f));
    }

    [TestCaseSource(nameof(rates))]
    public void A_blast_pushes_whoever_stands_near(int rate)
    {
        const float near = 1.2f;                                    // units
        Hero = spot;
        // The blast lies 1.2 to the left of the hero and the foe another 1.2 beyond, so both are
        // equally near and are pushed apart.
        var blast = game.Hero.Center - new Vector2(near, 0);
        var foe = game.Spawn("ZoogFighter", blast - new Vector2(near, 0));
        // In the empty state the foe does nothing of his own, so the distance measured is the push
        // alone.
        foe.ChangeState(new CommonEmptyState(foe));
        var stood = foe.Center;
        game.Zone.ZoneObjectPool.GetObject<GrenadeProp>(Template.Get("Thrown/TNT")).Throw(Vector2.UnitX, 0, blast, 0, 0);
        // Four seconds leave time for the blast and for both to come to rest.
        Run(rate, 4);
        Assert.That(Vector2.Distance(Hero, spot), Is.EqualTo(1.02f).Within(.04f));
        Assert.That(Vector2.Distance(foe.Center, stood), Is.EqualTo(1.15f).Within(.04f));
    }

    [TestCaseSource(nameof(rates))]
    public void A_foe_runs_as_fast(int rate)
    {
        Hero = new(20, 4.5f);
        var foe = game.Spawn("NewCultistMelee", new(3, 5));
        // The foe has to chase from the start, and without special animations, as a random pause
        // would change the distance.
        foe.alwaysSeePlayer = true;
        foe.specialAnimationChance = 0;
        // The first second is left out, so that noticing the hero and starting to run do not
        // count. The two seconds after it must bring 5.68 units, about 2.84 a second. The hero is
        // far enough away not to be reached by then.
        Run(rate, 1);
        float from = foe.Center.X;
        Run(rate, 2);
        Assert.That(foe.Center.X - from, Is.EqualTo(5.68f).Within(.05f));
    }

    [TestCaseSource(nameof(rates))]
    public void A_foe_pushes_a_hero_who_stands(int rate)
    {
        Hero = spot;
        var foe = game.Spawn("ZoogFighter", game.Hero.Center + new Vector2(1, 0));
        foe.ChangeState(new CommonEmptyState(foe));
        // The goal is set anew in each frame, 5 units beyond the hero. It moves along with him, so
        // the foe never arrives and keeps pushing.
        Run(rate, 2, () => foe.agent!.BringCenterTo(game.Hero.Center - new Vector2(5, 0)));
        Assert.That(spot.X - Hero.X, Is.EqualTo(3.05f).Within(.35f));
    }

    /// <summary>His chase asks for it in every frame.</summary>
    [TestCaseSource(nameof(rates))]
    public void Castro_throws_as_often(int rate)
    {
        Hero = spot;
        var sailor = (Castro)game.Spawn("Castro", spot + new Vector2(4, .5f));
        sailor.grenadeChance = 10;
        sailor.alwaysSeePlayer = true;
        var grenade = sailor.AllStates().OfType<CastroGrenade>().Single();
        // Takes him out of his chase, so that the only questions to the grenade state are those
        // asked below.
        sailor.ChangeState(new CommonEmptyState(sailor));
        int throws = 0;
        // Asks once per frame. Over 20 seconds that is 600 times at 30 frames and 4800 at 240, yet
        // about 120 must be granted in each case. A fixed chance per question would give eight
        // times as many on the fast screen.
        Run(rate, 20, () => throws += grenade.isCanTransition ? 1 : 0);
        Assert.That(throws, Is.EqualTo(120).Within(30));
    }

    [TestCaseSource(nameof(rates))]
    public void A_bubble_can_be_read_as_long(int rate)
    {
        GameUIMessages.DisplayBubbleText(new string('a', 60), spot);
        var bubble = World.FindAll<TextBubble>().Single();
        float shown = 0;
        // Adds the length of the frames in which the bubble is active. Six seconds are more than
        // the 3.5 expected, so its disappearance is covered too.
        Run(rate, 6, () => shown += bubble.Object.isActive ? Clock.delta : 0);
        Assert.That(shown, Is.EqualTo(3.5f).Within(.3f));
    }

    [Test]
    public void A_slow_walker_is_told_from_one_who_is_stuck([ValueSource(nameof(rates))] int rate, [Values] bool isStuck)
    {
        var measurer = new SpeedMeasurer();
        var (at, speed, stops) = (spot, isStuck ? .3f : .5f, 0);
        // The limit between walking and being stuck lies between .3 and .5 units a second. One
        // report is enough for the stuck one, while the slow walker may not be reported in a
        // single frame, whatever its length.
        Run(rate, 2, () => stops += measurer.IsStopped(at += new Vector2(speed * Clock.delta, 0)) ? 1 : 0);
        Assert.That(stops > 0, Is.EqualTo(isStuck));
    }
}
