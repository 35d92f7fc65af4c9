namespace Engine;

/// <summary>The clips that one animator plays in place of its look's own, by the name of the clip that they replace.</summary>
internal sealed class AnimationClipOverrides
{
    private readonly Dictionary<string, ClipData> replacements = [];

    /// <summary>Null for a clip that is not replaced.</summary>
    public ClipData? this[string name]
    {
        get => replacements.GetValueOrDefault(name);
        set
        {
            if (value == null) replacements.Remove(name);
            else replacements[name] = value;
        }
    }
}
