/*
 * Measures how long World.Step takes in four scenes and prints each result beside its limit,
 * without enforcing it. Each scene calls Enter, which builds a new world from the same seed and
 * returns the crowd, then moves the hero by Circle before each step of 1/60 s. The scenes run one
 * after another because they share the static world, clock, random stream and storage folder.
 */
using System.Diagnostics;
using Engine;
using Microsoft.Xna.Framework;

namespace Bench;

/// <summary>The real arena without a window: a crowd of all kinds after a hero who runs in circles.</summary>
public static class FightBench
{
    /// <summary>
    /// At 60 frames a second, WarmUp is 5 s and Rounds is 30 s; the 8 periods of Fight make 240 s.
    /// </summary>
    private const int Enemies = 60, Shots = 200, Seekers = 20, Traps = 40, WarmUp = 300, Rounds = 1800, Periods = 8;
    private const int RenewEvery = 6;                               // frames: 0.1 s
    private const float Frame = 1 / 60f;

    /// <summary>
    /// Looked up at each use, since Enter replaces the world and a stored room or hero would be
    /// stale. Both need a started game.
    /// </summary>
    private static Room Room => ZoneManager.Instance!.actualRoom!;
    private static UnitPlayer Hero => PlayerManager.instancePlayer!;

    public static void Run()
    {
        var folder = Directory.CreateTempSubdirectory("wsb");
        Fight(folder.FullName);
        RenewPaths(folder.FullName);
        AmongTraps(folder.FullName);
        Slimes(folder.FullName);
        // The last world is torn down before the folder it was given for storage disappears.
        World.Reset();
        folder.Delete(recursive: true);
    }

    private static void Fight(string folder)
    {
        var crowd = Enter(folder, Enemies);
        // Made after Enter, whose World.Reset would otherwise clear it away.
        var physics = SceneObject.Make("Stopwatch").Add<PhysicsClock>();
        var (frames, steps) = (new double[Rounds], new double[Rounds]);
        long garbage = 0;
        // Each call overwrites frames, steps and garbage, so the figures printed later describe
        // the latest period only; the earlier ones serve as warm-up.
        void Play()
        {
            garbage = 0;
            for (int i = 0; i < Rounds; i++)
            {
                Circle();
                FillUp();
                // Read after Circle and FillUp, so the bullets added by the bench itself don't
                // count as garbage of the frame.
                long before = GC.GetAllocatedBytesForCurrentThread();
                frames[i] = Measure.Time(() => World.Step(Frame));
                steps[i] = physics.Milliseconds;
                garbage += GC.GetAllocatedBytesForCurrentThread() - before;
            }
        }

        var held = new List<string>();
        for (int i = 0; i < Periods; i++)
        {
            Play();
            // The forced collection leaves only what is still referenced, so growth from period to
            // period means objects that are being held.
            held.Add($"{GC.GetTotalMemory(forceFullCollection: true) / 1e6:0.0}");
        }
        // Taken before the next Play overwrites the frames, as the base of the ratio below: 1.2 ms
        // calm and 1.8 ms under effects give 1.5 x.
        double calm = Measure.Median(frames);
        System.Console.WriteLine(
            $"arena, {Room.enemyList.Count} fighting enemies and {Shots} shots: {calm:0.00} ms a frame (at most 1.5), "
                + $"{Measure.Median(steps) / calm:0%} of it the physics step");
        // Integer division, first to bytes a frame and then to kB: 5,400,000 bytes over 1800
        // frames print as 3.
        System.Console.WriteLine(
            $"garbage of that frame: {garbage / Rounds / 1000} kB; held after each {Rounds * Frame:0} s: {string.Join(", ", held)} MB (must come down again)");

        foreach (var enemy in crowd)
        {
            // Damage over time can't thin the crowd here, because Enlist has detached Die from
            // OnDie.
            enemy.SetEffect(new Damage { type = DamageType.Acid, duration = 1000, isPeriodic = true }, default);
            enemy.SetEffect(new Stun(1000, 10), default);
            enemy.SetEffect(new ModifyStat(UnitStat.MovementSpeed, .1f, 1000, isPeriodic: false, isInstant: false), default);
        }
        Play();
        System.Console.WriteLine($"the same under 3 effects each: {Measure.Median(frames) / calm:0.0} x (at most 2)");
    }

    /// <summary>Only the searches are timed, and each has another goal.</summary>
    private static void RenewPaths(string folder)
    {
        var seekers = Enter(folder, Seekers);
        double spent = 0;
        // Negative rounds warm up: they search as well, but their time isn't added.
        for (int i = -WarmUp; i < Rounds; i++)
        {
            Circle();
            World.Step(Frame);
            if (i % RenewEvery != 0) continue;
            // The goal is drawn outside the timed part, and all seekers of this round share it.
            var goal = Room.GetRandomPoint(Room.center, Direction4.None, minDistance: 4);
            double time = Measure.Time(() => seekers.ForEach(seeker => seeker.agent!.SetDestination(goal)));
            if (i >= 0) spent += time;
        }
        // The sum is spread over all frames, not just the 300 with a search: 3 ms for each search
        // round would print as 0.500.
        System.Console.WriteLine($"{Seekers} enemies finding a new way across the arena every 0.1 s: {spent / Rounds:0.000} ms a frame (below 0.3)");
    }

    /// <summary>The traps lie along the hero's round, where his pursuers set them off too.</summary>
    private static void AmongTraps(string folder)
    {
        Enter(folder, Seekers);
        // Needles stand twice in the list and so make up 12 of the 40 traps. The traps lie 9
        // degrees apart on the same ellipse that Circle follows.
        string[] kinds = ["Traps/Needles", "Traps/Fire", "Traps/Stone", "Traps/WindLeft", "Traps/Needles", "Traps/ColdDraught", "Enemies/TentacleTrap"];
        for (int i = 0; i < Traps; i++)
            Template.Get(kinds[i % kinds.Length]).Make(Room.objectsContainer, AngleHelper.GetPos(Room.center, i * 360f / Traps, 8.5f, 4.5f));
        var frames = new double[Rounds];
        for (int i = -WarmUp; i < Rounds; i++)
        {
            Circle();
            // All warm-up frames write to slot 0, which the first counted frame then overwrites.
            frames[Math.Max(0, i)] = Measure.Time(() => World.Step(Frame));
        }
        System.Console.WriteLine($"arena, {Traps} traps and {Seekers} fighting enemies: {Measure.Median(frames):0.00} ms a frame (at most 1.5)");
    }

    private static void Slimes(string folder)
    {
        Enter(folder, Seekers, only: Template.Get("Enemies/NewSlime"));
        var frames = new double[Rounds];
        for (int i = -WarmUp; i < Rounds; i++)
        {
            Circle();
            frames[Math.Max(0, i)] = Measure.Time(() => World.Step(Frame));
        }
        // The mean, unlike a median, shows rare slow frames: 1799 frames of 1 ms and one of 181 ms
        // give 1.10.
        System.Console.WriteLine($"{Seekers} pursuing slimes: {frames.Average():0.00} ms a frame (at most 1.5)");
    }

    private static List<UnitEnemy> Enter(string folder, int count, Template? only = null)
    {
        Marked.Include(typeof(Game).Assembly);
        World.Reset();
        // Seed and storage folder are set before the game starts, so that its start already uses
        // them.
        GameRandom.Seed(0);
        Storage.folder = folder;
        // The game isn't ready at once; the world is stepped until the play state exists and
        // reports that it is initialized.
        Game.Start(new() { room = Arena.RoomName });
        while (GamePlayStateManager.Inst is not { isInitialize: true }) World.Step(Frame);
        World.Find<Arena>()!.Object.Destroy();
        Hero.SetImunForDamge(true);
        Template[] kinds =
            [.. Template.Below("Enemies").Where(kind => kind.Get<UnitEnemy>() is { monsterRole: EnemyRole.Common, monsterType: not EnemyType.Generator })];
        // The kinds take turns: with 25 kinds, 60 enemies would be ten kinds three times and the
        // others twice. A given template replaces them all.
        List<UnitEnemy> crowd = [.. Enumerable.Range(0, count).Select(i => Arena.Release(Room, only ?? kinds[i % kinds.Length]))];
        crowd.ForEach(Enlist);
        return crowd;
    }

    /// <summary>It always sees the hero, and neither the blasts of the others nor its own choice thin the crowd.</summary>
    private static void Enlist(UnitEnemy enemy)
    {
        enemy.alwaysSeePlayer = true;
        // Without this handler an enemy whose health runs out isn't removed through Die, so the
        // load stays even over a long run.
        enemy.unitStatsManager.OnDie -= enemy.Die;
        foreach (var choice in enemy.AllStates().OfType<RandomFatZombieMelee>()) choice.nextStates.Remove(enemy.death!);
    }

    /// <summary>
    /// Sets the position outright, on an ellipse 17 wide and 9 high. The angle is half the clock in
    /// radians, so one round takes 4π, about 12.6 s.
    /// </summary>
    private static void Circle() => Hero.Object.position = Room.center + new Vector2(8.5f * MathF.Cos(Clock.now / 2), 4.5f * MathF.Sin(Clock.now / 2));

    /// <summary>Adds to the enemies' own shots until there are enough in the air.</summary>
    private static void FillUp()
    {
        // The count is taken once, before adding: with 180 bullets in the air 20 are added, with
        // 200 or more none.
        for (int i = World.FindAll<Bullet>().Count; i < Shots; i++)
            Bullet.Take(Template.Get("Shots/Red"), Room.GetRandomPoint(Room.center, Direction4.None, 0),
                RandomHelper.Float(0, 360))!.Initialize(6, 7.5f, [], [], 1, 0);
    }

    /// <summary>Times the physics step, with the steering before it and the contact events after it.</summary>
    [FrameOrder(int.MinValue)]
    private sealed class PhysicsClock : Component
    {
        private long start;

        public double Milliseconds { get; private set; }

        /// <summary>
        /// Each fixed step overwrites the start, so Frame gives the time since the latest one.
        /// </summary>
        protected override void FixedFrame() => start = Stopwatch.GetTimestamp();

        protected override void Frame() => Milliseconds = Stopwatch.GetElapsedTime(start).TotalMilliseconds;
    }
}
