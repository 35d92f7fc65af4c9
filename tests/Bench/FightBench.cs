using System.Diagnostics;
using Engine;

namespace Bench;

/// <summary>A crowd under lasting effects, with shots in the air, against the same crowd at rest.</summary>
public static class FightBench
{
    private const int Units = 40, Shots = 100, WarmUp = 200, Rounds = 300;
    private const float Frame = 1 / 60f;

    public static void Run()
    {
        Marked.Include(typeof(Bullet).Assembly);
        Engine.World.Reset();
        Game.NameSortingLayers();
        SceneObject.Make("Time").Add<GlobalTime>();
        var zone = SceneObject.Make("Zone").Add<ZoneManager>();
        zone.enabled = false;                                       // only its pool is needed
        var room = SceneObject.Make("Room");
        var foes = Enumerable.Range(0, Units).Select(i => MakeFoe(room, new(i % 8 * 3, i / 8 * 3))).ToList();
        var (rest, restGarbage) = Measure();
        foreach (var foe in foes)
        {
            foe.SetEffect(new Damage { type = DamageType.Fire, duration = 1000, isPeriodic = true }, default);
            foe.SetEffect(new Stun(1000, 50), default);
            foe.SetEffect(new ModifyStat(UnitStat.MovementSpeed, 1, 1000, isPeriodic: false, isInstant: false), default);
        }
        for (int i = 0; i < Shots; i++) Bullet.Take(Template.Get("Shots/Red"), new(-50, i), 180)!.Initialize(1, 1000, [], [], 1, 0);
        var (fight, garbage) = Measure();
        Console.WriteLine($"frame with {Units} foes under 3 effects each and {Shots} shots: {fight:0.000} ms, {fight / rest:0.0} x the foes at rest (at most 4)");
        Console.WriteLine($"garbage of that frame: {garbage} bytes, at rest {restGarbage}");
        Engine.World.Reset();
    }

    private static (double Milliseconds, long Bytes) Measure()
    {
        for (int i = 0; i < WarmUp; i++) Engine.World.Step(Frame);
        long before = GC.GetAllocatedBytesForCurrentThread(), start = Stopwatch.GetTimestamp();
        for (int i = 0; i < Rounds; i++) Engine.World.Step(Frame);
        return (Stopwatch.GetElapsedTime(start).TotalMilliseconds / Rounds, (GC.GetAllocatedBytesForCurrentThread() - before) / Rounds);
    }

    private static Foe MakeFoe(SceneObject room, Microsoft.Xna.Framework.Vector2 at)
    {
        var made = new SceneObject("Foe") { localPosition = at, layer = "Enemy" };
        var foe = made.Add<Foe>(f => f.enemyBaseStats = new() { health = 1000000, movementSpeed = 3, sight = 10 });
        foe.damageReciever = made.Add<BoxCollider>(c => c.isTrigger = true);
        foe.spriteRenderer = made.Add(new SpriteView("", "Player"));
        foe.anim = made.Add<Animator>();
        Engine.World.Place(made, room);
        return foe;
    }

    private sealed class Foe : UnitEnemy
    {
        protected override void InitStates()
        {
            var idle = new CommonEmptyState(this);
            Begin(idle, death: new CommonEmptyState(this), calm: idle);
        }
    }
}
