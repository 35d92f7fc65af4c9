using Engine;

namespace Forge;

/// <summary>What the states of the heroes need to know of a clip.</summary>
internal sealed record HeroClip(string Trigger, string Group, Motion Motion)
{
    /// <summary>How long it lasts at speed 1; 0 as long as the motion says. The game sets the speed of most clips to their number a second.</summary>
    public float Seconds { get; init; }

    public string[] Key { get; init; } = [];
    public string[] End { get; init; } = [];
    public bool Loops { get; init; }
}

/// <summary>Gives a hero's body the clips that all heroes have, seen from three sides.</summary>
public sealed class HeroLook(string name, Humanoid body)
{
    private static readonly (string Name, int? Code, float Yaw)[] Facings = [("Up", 1, Facing.Up), ("Down", -1, Facing.Down), ("Side", null, Facing.Side)];

    private static readonly HeroClip[] Actions =
    [
        new("Roar", "Roar", Motions.Cast) { Seconds = 1 },
        new("EnterSmoke", "EnterSmoke", Motions.Duck) { Seconds = 1, End = ["OnAnimationEnd"] },
        new("SuperShot", "SuperShot", Motions.Brace) { Key = ["OnShot"], End = ["OnShootEnd"] },
        new("Drop", "Drop", Motions.Duck) { Seconds = 1, Key = ["OnThrowTrigger"] },
        new("Throw", "Throw", Motions.Throw) { Seconds = 1, Key = ["OnThrowTrigger", "OnThrow"], End = ["OnThrowEnd"] },
        new("Melee", "Melee", Motions.Attack) { Seconds = 1, Key = ["AttackTrigger"], End = ["OnMeleeEnd"] },
        new("Flip", "Flip", Motions.Roll) { Seconds = 1, Key = ["OnInvulnerabilityEnd"], End = ["OnFlipEnd"] },
        new("Fire", "Fire", HeroMotions.Fire) { Seconds = 1, End = ["OnShootEnd"] },
    ];

    /// <summary>The numbers of the deaths, and what each does to the body: all of it or only the skin takes another ramp.</summary>
    private static readonly (int Number, string Cause, string? Ramp, bool All)[] Deaths =
    [
        (0, "", null, false), (1, "Acid", "green", false), (2, "Fire", "coat", true), (3, "Mental", null, false),
        (4, "Poison", "sea", false), (5, "Ice", "blue", true), (6, "Electrical", "stone", true),
    ];

    private const int MarkedFrom = 2;                               // the frame of a death on which its cause begins to show
    private static readonly int[] Steps = [1, 4];                   // frames of the walk on which a foot comes down

    /// <summary>Seconds into the shot's clip at which the shot leaves, by facing.</summary>
    public (float Up, float Down, float Side) ShotMoment { get; init; } = (.4f, .4f, .4f);

    public Motion Gait { get; init; } = HeroMotions.Advance;

    /// <summary>Clips that last another time than everybody's.</summary>
    public Dictionary<string, float> Seconds { get; init; } = [];

    /// <summary>Madness changes this hero instead of killing it.</summary>
    public bool SurvivesMadness { get; init; }

    /// <summary>
    /// Strikes with the left hand when "Hand" is 1. A row has one condition beside its trigger,
    /// so only the side view, which needs none, shows it.
    /// </summary>
    public bool StrikesWithBothHands { get; init; }

    /// <summary>The reload's clip itself says when reloading begins and ends.</summary>
    public bool TellsReload { get; init; }

    public void AddTo(Sketchbook book)
    {
        var actor = new Actor(book, $"Heroes/{name}", body.Build);
        var look = new LookData();
        foreach (var (number, cause, ramp, all) in Deaths)
        {
            look.clips.Add("Die" + cause, Death(actor, cause, ramp, all));
            look.rows.Add(new() { kind = ParameterKind.Integer, parameter = "Death", value = number, clip = "Die" + cause, group = "Die" });
        }
        foreach (var action in Actions)
        {
            Add(look, action.Trigger, action.Group, facing => Act(actor, action, facing));
            if (action.Trigger == "Melee" && StrikesWithBothHands) AddLeftHand(look, actor, action);
        }
        Add(look, "Run", "Move", facing => Walk(actor, facing, backwards: false));
        Add(look, "BackwardsRun", "BackwardsMove", facing => Walk(actor, facing, backwards: true));
        Add(look, "IsReload", "Idle", facing => Reload(actor, facing), ParameterKind.Flag);     // below the runs: who runs goes on running
        Add(look, "IdleSpecial", "Idle", facing => actor.Clip(Motions.Fidget, facing.Yaw, facing.Name), next: "Idle");
        Add(look, "Idle", "Idle", facing => Idle(actor, facing));
        look.rows.Add(new() { kind = ParameterKind.Always, clip = "IdleSide", group = "Idle" });
        book.Look($"Heroes/{name}", look);
    }

    private void AddLeftHand(LookData look, Actor actor, HeroClip melee)
    {
        const string clip = "MeleeSideLeft";
        look.clips.Add(clip, Act(actor, melee with { Motion = melee.Motion.Mirrored("AttackLeft") }, ("Side", Facing.Side)));
        look.rows.Insert(look.rows.Count - 1,
            new() { kind = ParameterKind.Trigger, parameter = melee.Trigger, integer = "Hand", equals = 1, clip = clip, group = melee.Group });
    }

    /// <summary>One clip for each facing; the side view also serves when no facing is given.</summary>
    private static void Add(LookData look, string parameter, string group, Func<(string Name, float Yaw), ClipData> film,
        ParameterKind kind = ParameterKind.Trigger, string? next = null)
    {
        foreach (var (facing, code, yaw) in Facings)
        {
            look.clips.Add(parameter + facing, film((facing, yaw)));
            look.rows.Add(new()
            {
                kind = kind,
                parameter = parameter,
                clip = parameter + facing,
                group = group,
                next = next == null ? null : next + facing,
                integer = code == null ? null : "FaceDirection",
                equals = code ?? 0,
            });
        }
    }

    private ClipData Act(Actor actor, HeroClip action, (string Name, float Yaw) facing)
    {
        var clip = actor.Clip(action.Motion, facing.Yaw, facing.Name);
        int key = action.Motion.Key;
        float length = clip.frames.Sum(f => f.seconds), wanted = Seconds.GetValueOrDefault(action.Trigger, action.Seconds > 0 ? action.Seconds : length);
        foreach (var frame in clip.frames) frame.seconds *= wanted / length;
        clip.frames[key].events.AddRange(action.Key);
        clip.frames[^1].endEvents.AddRange(action.End);
        if (action.Trigger == "Fire") Time(clip, key, facing.Name switch { "Up" => ShotMoment.Up, "Down" => ShotMoment.Down, _ => ShotMoment.Side });
        return clip;
    }

    /// <summary>Moves the key frame to a moment without changing the clip's length; what then has no time is left out.</summary>
    private static void Time(ClipData clip, int key, float moment)
    {
        float before = clip.frames.Take(key).Sum(f => f.seconds), after = clip.frames.Skip(key).Sum(f => f.seconds), length = before + after;
        for (int i = 0; i < clip.frames.Count; i++) clip.frames[i].seconds *= i < key ? moment / before : (length - moment) / after;
        clip.frames.RemoveAll(f => f.seconds <= 0);
    }

    private ClipData Walk(Actor actor, (string Name, float Yaw) facing, bool backwards)
    {
        var frames = Enumerable.Range(0, Gait.Milliseconds.Length);
        var clip = actor.Clip(Gait, facing.Yaw, facing.Name, order: backwards ? frames.Reverse() : frames);
        clip.loop = true;
        foreach (int step in Steps) clip.frames[step].events.Add("OnStepWalk");
        return clip;
    }

    private static ClipData Idle(Actor actor, (string Name, float Yaw) facing)
    {
        var clip = actor.Clip(Motions.Idle, facing.Yaw, facing.Name);
        clip.loop = true;
        clip.frames[^1].endEvents.Add("IdleEnd");
        return clip;
    }

    private ClipData Reload(Actor actor, (string Name, float Yaw) facing)
    {
        var clip = actor.Clip(Motions.Reload, facing.Yaw, facing.Name);
        clip.loop = true;
        if (!TellsReload) return clip;
        clip.frames[0].events.Add("ReloadStart");
        clip.frames[^1].endEvents.Add("ReloadFinish");
        return clip;
    }

    private ClipData Death(Actor actor, string cause, string? ramp, bool all)
    {
        var clip = actor.Clip(Motions.Die, Facing.Side);
        for (int i = MarkedFrom; i < clip.frames.Count && ramp != null; i++)
            clip.frames[i].sprite = actor.Draw(Motions.Die, i, Facing.Side, cause, model =>
            {
                foreach (var part in model.Parts) if (all || part.Ramp == body.Skin) part.Ramp = ramp;
            });
        clip.frames[^1].endEvents.Add(cause == "Mental" && SurvivesMadness ? "OnTransformationEnd" : "OnDieEnd");
        return clip;
    }
}
