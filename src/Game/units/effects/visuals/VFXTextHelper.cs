using Localization;

/// <summary>What is said of an effect, and in which colour.</summary>
public class VFXTextColor
{
    public static readonly VFXTextColor Nothing = new() { textColor = Color.Transparent };

    public Color textColor;

    /// <summary>0 for nothing to say.</summary>
    public LocalText id;

    /// <summary>The form that follows "Immune to".</summary>
    public LocalText idDecl;
}

public sealed class VFXTextColorContainer<TKey> : VFXTextColor where TKey : struct, Enum
{
    public required TKey key;
}

/// <summary>The notices of one group of effects.</summary>
public sealed class VFXTextColorTable<TKey> where TKey : struct, Enum
{
    public required List<VFXTextColorContainer<TKey>> VFXFTextColorSetting;
}

/// <summary>Finds the notice of an effect. What has none gets an empty one.</summary>
public static class VFXTextHelper
{
    private const string folder = "Data/Effects/VFXTextColorContainer";
    public const string commonPath = folder + "Common", globalPath = folder + "Global", improveStatPath = folder + "StatImprove", decrStatPath = folder + "StatDecr";

    public static VFXTextColor GetVFXColorTextContainer(EffectVisualType kind) => Find(commonPath, kind);

    public static VFXTextColor GetVFXColorTextContainer(GlobalEffectName name) => Find(globalPath, name);

    public static VFXTextColor GetVFXColorTextContainer(UnitStat stat, bool isImrovement) => Find(isImrovement ? improveStatPath : decrStatPath, stat);

    // Items lie in the same folder: so each file knows its class.
    [Asset(commonPath)] private static object Common() => Read<EffectVisualType>(commonPath);
    [Asset(globalPath)] private static object Global() => Read<GlobalEffectName>(globalPath);
    [Asset(improveStatPath)] private static object Improvements() => Read<UnitStat>(improveStatPath);
    [Asset(decrStatPath)] private static object Losses() => Read<UnitStat>(decrStatPath);

    private static VFXTextColorTable<TKey> Read<TKey>(string path) where TKey : struct, Enum =>
        StrictJson.Read<VFXTextColorTable<TKey>>(Resources.Text(path + ".json") ?? "", path + ".json");

    private static VFXTextColor Find<TKey>(string path, TKey key) where TKey : struct, Enum
    {
        foreach (var entry in Resources.Load<VFXTextColorTable<TKey>>(path)?.VFXFTextColorSetting ?? [])
            if (EqualityComparer<TKey>.Default.Equals(entry.key, key)) return entry;
        return VFXTextColor.Nothing;
    }
}
