using Engine;

namespace Forge;

/// <summary>A clip of an enemy: the flags that play it, and what it tells the states that wait for it.</summary>
public sealed record EnemyClip(string Name, Motion Motion, params string[] Flags)
{
    public ParameterKind Kind { get; init; } = ParameterKind.Flag;

    /// <summary>For integers: the value that plays it.</summary>
    public int Value { get; init; }

    /// <summary>Told on the first frame, on the motion's key frames and at the end.</summary>
    public string[] Begin { get; init; } = [];
    public string[] Key { get; init; } = [];
    public string[] End { get; init; } = [];

    public bool Loops { get; init; }

    /// <summary>The foe is heard before the blow lands.</summary>
    public bool Warns { get; init; }

    /// <summary>How fast the kind plays it, if not as fast as its blows.</summary>
    public float? Speed { get; init; }

    public static readonly EnemyClip
        Die = new("Die", EnemyMotions.Die, "Die") { Kind = ParameterKind.Trigger, Begin = ["OnFirstDieFrame"], End = ["OnDieEnd"] },
        Hit = new("Hit", Motions.Hit, "Hit") { End = ["OnHitEnd"] },
        Attack = new("Attack", EnemyMotions.Attack, "Melee", "Melee1", "Melee2", "MeleeHeavy", "Thorns", "Jump")
        { Begin = ["JumpStart"], Key = ["AttackTrigger"], End = ["OnAttackEnd", "OnJumpEnd"], Loops = true, Warns = true },
        Shoot = new("Shoot", EnemyMotions.Shoot, "Ranged", "Ranged1", "Ranged2", "RangedAttack", "AOE", "Grenade")
        { Begin = ["OnAttackBegin"], Key = ["AttackTrigger"], End = ["OnRangedAttackEnd", "OnAttackEnd"], Loops = true },
        Cast = new("Cast", EnemyMotions.Cast, "Cast") { Key = ["CastTrigger"], End = ["OnCastEnd"], Warns = true, Speed = 1 },
        Rage = new("Rage", EnemyMotions.Rage, "Rage") { End = ["OnRageEnd"] },
        Roar = new("Roar", EnemyMotions.Rage, "Roar") { End = ["OnRoarEnd"] },
        Move = new("Move", EnemyMotions.Move, "Move") { End = ["OnMoveEnd"], Loops = true },
        Idle = new("Idle", Motions.Idle, "Idle") { End = ["OnIdleEnd"], Loops = true },
        Stand = new("Stand", Motions.Idle, "") { Kind = ParameterKind.Always, Loops = true };

    /// <summary>The same clip with another motion, for one flag alone.</summary>
    public EnemyClip For(string flag, Motion motion) => this with { Name = motion.Name, Motion = motion, Flags = [flag] };

    /// <summary>What every enemy can do, the most urgent first.</summary>
    public static readonly EnemyClip[] Shared = [Die, Hit, Attack, Shoot, Cast, Rage, Roar, Move, Idle, Stand];
}

/// <summary>Gives a creature the clips that all enemies have.</summary>
public static class EnemyLook
{
    private const float WarningLead = .43f, ShortestWarning = .4f;  // seconds before the blow
    private const float DeadShade = .16f;                           // of light that a corpse has less than the living

    /// <param name="yaw">From which side it is drawn; the game mirrors it.</param>
    /// <param name="attackSpeed">How fast the kind plays its blow: it decides when the warning is heard.</param>
    /// <param name="own">Clips of its own. They replace the shared ones for their flags.</param>
    public static void AddEnemy(this Sketchbook book, string name, Func<Pose, Model> build, float yaw = Facing.Side, float attackSpeed = .5f, params EnemyClip[] own)
    {
        var actor = new Actor(book, $"Enemies/{name}", pose => Dimmed(build(pose), pose.Limp));
        var look = new LookData();
        var taken = own.SelectMany(clip => clip.Flags).ToHashSet();
        var clips = own.Concat(EnemyClip.Shared.Select(clip => clip with { Flags = [.. clip.Flags.Except(taken)] })).Where(clip => clip.Flags.Length > 0);
        foreach (var clip in clips.OrderBy(Urgency))
        {
            look.clips.Add(clip.Name, Film(actor, clip, yaw, clip.Speed ?? attackSpeed));
            foreach (var flag in clip.Flags) look.rows.Add(new() { kind = clip.Kind, parameter = flag, value = clip.Value, clip = clip.Name, group = clip.Name });
        }
        book.Look($"Enemies/{name}", look);
    }

    /// <summary>The dead are darker, and nothing on them shines: nobody aims at a corpse.</summary>
    private static Model Dimmed(Model model, float limp)
    {
        if (limp < .5f) return model;
        foreach (var part in model.Parts) (part.Lit, part.Glow) = (part.Lit - DeadShade * limp, 0);
        model.Stamps.Clear();
        return model;
    }

    /// <summary>A clip of a kind's own stands where the shared one for its flag would stand; flags unknown there count as attacks.</summary>
    private static int Urgency(EnemyClip clip)
    {
        int place = Array.FindIndex(EnemyClip.Shared, shared => shared.Flags.Intersect(clip.Flags).Any());
        return place < 0 ? Array.IndexOf(EnemyClip.Shared, EnemyClip.Attack) : place;
    }

    private static ClipData Film(Actor actor, EnemyClip clip, float yaw, float speed)
    {
        var film = actor.Clip(clip.Motion, yaw);
        film.loop = clip.Loops;
        film.frames[0].events.AddRange(clip.Begin);
        foreach (int key in clip.Motion.Keys) if (clip.Key.Length > 0) film.frames[key].events.AddRange(clip.Key);
        film.frames[^1].endEvents.AddRange(clip.End);
        if (clip.Warns) Warn(film, clip.Motion.Key, speed);
        return film;
    }

    /// <summary>Starts the warning so that it ends with the blow; a frame that is too early for it is shown in two pieces.</summary>
    private static void Warn(ClipData film, int key, float speed)
    {
        float wait = film.frames.Take(key).Sum(f => f.seconds), silent = wait - WarningLead * speed;
        bool tooShort = wait / speed < ShortestWarning;
        int at = 0;
        if (!tooShort)
            for (; silent >= film.frames[at].seconds; at++) silent -= film.frames[at].seconds;
        if (!tooShort && silent > .01f)
        {
            var whole = film.frames[at];
            film.frames.Insert(at + 1, new() { sprite = whole.sprite, seconds = whole.seconds - silent });
            whole.seconds = silent;
            at++;
        }
        film.frames[at].sound = tooShort ? "WindUpShort" : "WindUp";
    }
}
