/// <summary>Finds the message of an effect; effects without one get an empty message.</summary>
public static class VFXTextHelper
{
    private const string folder = "Data/Effects/VFXTextColorContainer";
    public const string commonPath = folder + "Common";
    public const string globalPath = folder + "Global";
    public const string improveStatPath = folder + "StatImprove";
    public const string decrStatPath = folder + "StatDecr";

    private static readonly VFXTextColor nothing = new();

    private static VFXTextColorHelperCommon? commonContr => Resources.Load<VFXTextColorHelperCommon>(commonPath);
    private static VFXTextColorHelperGlobal? globalContr => Resources.Load<VFXTextColorHelperGlobal>(globalPath);
    private static VFXTextColorHelperStatImprove? improveStatContr => Resources.Load<VFXTextColorHelperStatImprove>(improveStatPath);
    private static VFXTextColorHelperStatDecr? decrStatContr => Resources.Load<VFXTextColorHelperStatDecr>(decrStatPath);

    public static IVFXTextColor GetVFXColorTextContainer(EffectVisualType kind) => Find(commonContr, entry => entry.effectType == kind);

    public static IVFXTextColor GetVFXColorTextContainer(GlobalEffectName name) => Find(globalContr, entry => entry.globalEffectName == name);

    public static IVFXTextColor GetVFXColorTextContainer(UnitStat stat, bool isImrovement) =>
        isImrovement ? Find(improveStatContr, entry => entry.statType == stat) : Find(decrStatContr, entry => entry.statType == stat);

    private static VFXTextColor Find<T>(VFXTextColorTable<T>? table, Predicate<T> isWanted) where T : VFXTextColor =>
        table?.VXFTextColorSetting.Find(isWanted) ?? nothing;

    // Items lie in the same folder, so each file is loaded with its class.
    [Asset(commonPath)] private static object Common() => Read<VFXTextColorHelperCommon>(commonPath);
    [Asset(globalPath)] private static object Global() => Read<VFXTextColorHelperGlobal>(globalPath);
    [Asset(improveStatPath)] private static object Improvements() => Read<VFXTextColorHelperStatImprove>(improveStatPath);
    [Asset(decrStatPath)] private static object Losses() => Read<VFXTextColorHelperStatDecr>(decrStatPath);

    private static T Read<T>(string path) where T : class => StrictJson.Read<T>(Resources.Text(path + ".json") ?? "", path + ".json");
}
