using Localization;

/// <summary>Checks enemy templates before a room or zone is tried out: a state whose clip never ends would leave the enemy frozen and its room shut.</summary>
public static class EnemyCheck
{
    /// <summary>Returns the faults of all kinds, each with the kind's name.</summary>
    public static IEnumerable<string> Faults() => Template.Below("Enemies").SelectMany(Faults);

    public static List<string> Faults(Template kind)
    {
        try
        {
            return kind.Plan().Get<UnitEnemy>() is { } enemy ? [.. Clips(enemy).Concat(Sounds(enemy)).Concat(Texts(enemy)).Distinct().Select(Named)] : [];
        }
        catch (ArgumentException missing)                           // a shot, a flash or a wound that is no template
        {
            return [Named(missing.Message)];
        }

        string Named(string fault) => $"{kind.path}: {fault}.";
    }

    private static IEnumerable<string> Clips(UnitEnemy enemy)
    {
        if (enemy.anim.look is not { } look) return ["it has no look"];
        return enemy.AllStates().OfType<EnemyState>().SelectMany(state => state.Waits).SelectMany(wait => Clips(look, wait.Flag, wait.Events));
    }

    private static IEnumerable<string> Clips(LookData look, string flag, string[] awaited)
    {
        var rows = look.rows.FindAll(row => row.parameter == flag);
        if (rows.Count == 0) yield return $"no clip plays for \"{flag}\"";
        foreach (var row in rows)
            foreach (var name in awaited.Except(look.clips[row.clip].frames.SelectMany(frame => frame.events.Concat(frame.endEvents))))
                yield return $"the clip {row.clip} for \"{flag}\" never raises \"{name}\"";
    }

    private static IEnumerable<string> Sounds(UnitEnemy enemy)
    {
        object[] holders = [enemy.meleeParams, enemy.rangedParameters, .. enemy.Object.GetAllBelow<Component>(inactive: true)];
        var inFields = holders.SelectMany(holder => holder.GetType().GetFields().Select(field => field.GetValue(holder))).OfType<SoundClips>();
        var inClips = enemy.anim.look?.clips.Values.SelectMany(clip => clip.frames).Select(frame => frame.sound).OfType<string>() ?? [];
        var paths = inFields.SelectMany(clips => clips.paths).Concat(enemy.sfx is { } voice ? inClips.Select(voice.PathOf) : []);
        return paths.Where(path => SoundClip.Find(path) == null).Select(path => $"there is no sound {path}");
    }

    private static IEnumerable<string> Texts(UnitEnemy enemy)
    {
        if (enemy.Get<DrawHealthUI>()?.property.name is not { } id) yield break;
        if (Resources.Load<TextArea>("Localization/Foes")?.ContainsKey($"{id}") != true) yield return $"there is no text {id} for its name";
    }
}
