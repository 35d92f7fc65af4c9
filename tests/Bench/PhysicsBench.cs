/*
 * Moves the same crowd in two worlds, one made directly with the physics library and one of engine
 * objects, and compares time and garbage of a step. MakeBare and MakeOurs take sizes and places
 * from the same constants and functions, and Way and Flight give both the same motion for a step
 * number. A change to the shapes or numbers on one side has to be made on the other too, or the
 * ratio loses its meaning.
 */
using Engine;
using Microsoft.Xna.Framework;
using nkast.Aether.Physics2D.Dynamics;
using BareBody = nkast.Aether.Physics2D.Dynamics.Body;
using BareWorld = nkast.Aether.Physics2D.Dynamics.World;
using Body = Engine.Body;

namespace Bench;

/// <summary>A crowded room, stepped by the engine layer and by the bare physics library below it.</summary>
public static class PhysicsBench
{
    private const int Walkers = 60, Areas = 100, Shots = 30, Blocks = 300;  // shots are the areas that fly
    private const int Columns = 30, WarmUp = 3000, Rounds = 200;
    private const float Frame = 1 / 60f, Speed = 3;

    public static void Run()
    {
        Engine.World.Reset();
        // The third array holds all 100 areas, not only the shots; the loops below move its first
        // 30.
        var (bare, bareWalkers, bareShots) = MakeBare();
        var (walkers, shots) = MakeOurs();
        var ours = new double[Rounds];
        var theirs = new double[Rounds];
        long garbage = 0, bareGarbage = 0;
        // The count runs from -3000 to 199. Rounds below zero warm up both worlds and are thrown
        // away, but their motion leads on into the measured ones without a jump in the step
        // number.
        for (int i = -WarmUp; i < Rounds; i++)
        {
            long before = GC.GetAllocatedBytesForCurrentThread();
            double time = Measure.Time(() =>
            {
                for (int w = 0; w < Walkers; w++) bareWalkers[w].LinearVelocity = Way(w, i);
                for (int s = 0; s < Shots; s++)
                {
                    bareShots[s].Position = Flight(s, i);
                    // An area set by its position has no velocity and could fall asleep, which
                    // would make the bare step cheaper than it should be.
                    bareShots[s].Awake = true;
                }
                bare.Step(Frame);
            });
            // This reading ends the share of the bare library and begins that of the engine.
            long between = GC.GetAllocatedBytesForCurrentThread();
            double own = Measure.Time(() =>
            {
                for (int w = 0; w < Walkers; w++) walkers[w].velocity = Way(w, i);
                for (int s = 0; s < Shots; s++) shots[s].position = Flight(s, i);
                Physics.Step(Frame);
            });
            if (i < 0) continue;
            theirs[i] = time;
            ours[i] = own;
            bareGarbage += between - before;
            garbage += GC.GetAllocatedBytesForCurrentThread() - between;
        }
        double step = Measure.Median(ours), bareStep = Measure.Median(theirs);
        System.Console.WriteLine(
            $"physics step, {Walkers} moving and {Areas} sensor bodies among {Blocks} fixed: "
                + $"{Measure.Beside(step, bareStep, "ms", "the bare library")} (at most 1.6)");
        System.Console.WriteLine($"garbage of that step: {garbage / Rounds} bytes with the second, empty step, of the bare library {bareGarbage / Rounds}");
        Engine.World.Reset();
    }

    private static (BareWorld, BareBody[], BareBody[]) MakeBare()
    {
        var world = new BareWorld(Vector2.Zero);
        for (int i = 0; i < Blocks; i++) world.CreateRectangle(.9f, .8f, 1, BlockPlace(i));
        var walkers = new BareBody[Walkers];
        for (int i = 0; i < Walkers; i++)
        {
            walkers[i] = world.CreateCircle(.3f, 1, WalkerPlace(i), BodyType.Dynamic);
            // Without rotation and friction a walker that brushes a block is neither turned nor
            // slowed.
            walkers[i].FixedRotation = true;
            walkers[i].FixtureList[0].Friction = 0;
        }
        var areas = new BareBody[Areas];
        for (int i = 0; i < Areas; i++)
        {
            // The areas are dynamic although nothing pushes them, as the library looks for no
            // contacts between two bodies that are both not dynamic.
            areas[i] = world.CreateCircle(.4f, 0, AreaPlace(i), BodyType.Dynamic);
            areas[i].FixtureList[0].IsSensor = true;
        }
        return (world, walkers, areas);
    }

    private static (Body[], SceneObject[]) MakeOurs()
    {
        for (int i = 0; i < Blocks; i++) SceneObject.Make("Block", at: BlockPlace(i)).Add<BoxCollider>(b => b.size = new(.9f, .8f));
        var walkers = new Body[Walkers];
        for (int i = 0; i < Walkers; i++)
        {
            var walker = SceneObject.Make("Walker", at: WalkerPlace(i));
            walkers[i] = walker.Add<Body>();
            walker.Add<CircleCollider>(c => c.radius = .3f);
        }
        var areas = new SceneObject[Areas];
        for (int i = 0; i < Areas; i++)
        {
            areas[i] = SceneObject.Make("Area", at: AreaPlace(i));
            areas[i].Add<CircleCollider>(c =>
            {
                c.radius = .4f;
                c.isTrigger = true;
            });
            areas[i].Add<Listener>();
        }
        return (walkers, areas);
    }

    /// <summary>Listens to an area's contacts, because an area without a listener costs nothing.</summary>
    private sealed class Listener : Component
    {
        protected override void TriggerStay(Collider other) { }
    }

    /// <summary>
    /// Thirty blocks to a row, with rows 2 apart: block 31 lies at (1, 2). A block is 0.8 high, so
    /// a gap of 1.2 stays open between rows.
    /// </summary>
    private static Vector2 BlockPlace(int i) => new(i % Columns, i / Columns * 2);
    /// <summary>
    /// The division is of integers and comes first: walkers 0 to 29 start at height 1, walkers 30
    /// to 59 at height 9, both in a gap between rows.
    /// </summary>
    private static Vector2 WalkerPlace(int i) => new(i % Columns, i / Columns * 8 + 1);
    /// <summary>
    /// Ten areas share a height, and the factor 7 scatters them over the columns: area 12 lies at
    /// (24, 3).
    /// </summary>
    private static Vector2 AreaPlace(int i) => new(i * 7 % Columns, i / 10 * 2 + 1);
    /// <summary>
    /// A shot moves 0.1 a step and jumps back after 60: step -2941 gives 59 and an offset of 5.9,
    /// step -2940 gives 0. Adding the warm-up keeps the remainder from being negative.
    /// </summary>
    private static Vector2 Flight(int shot, int step) => AreaPlace(shot) + new Vector2((step + WarmUp) % 60 * .1f, 0);

    /// <summary>Returns a path to and fro along the rows between the blocks, always brushing one of them.</summary>
    private static Vector2 Way(int walker, int step) => new((walker + step / 50) % 2 == 0 ? Speed : -Speed, walker % 3 - 1);
}
