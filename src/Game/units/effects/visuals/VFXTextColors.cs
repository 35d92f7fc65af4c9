using Localization;

/// <summary>The message of an effect, and its colour.</summary>
public interface IVFXTextColor
{
    Color TextColor { get; }

    /// <summary>
    /// The message's text id; 0 for none. A notice shows its first line, the inventory also the second: what the effect does, and what ends it.
    /// </summary>
    int IdText { get; }

    /// <summary>The form that follows "Immune to".</summary>
    int IdTextDecl { get; }
}

/// <summary>One message as a designer writes it; an empty one shows nothing.</summary>
public class VFXTextColor : IVFXTextColor
{
    public Color textColor;
    public LocalText id, idDecl;

    Color IVFXTextColor.TextColor => textColor;
    int IVFXTextColor.IdText => id;
    int IVFXTextColor.IdTextDecl => idDecl;
}

public sealed class VFXTextColorContainerCommon : VFXTextColor { public required EffectVisualType effectType; }
public sealed class VFXTextColorContainerGlobal : VFXTextColor { public required GlobalEffectName globalEffectName; }
public sealed class VFXTextColorContainerStatImprove : VFXTextColor { public required UnitStat statType; }
public sealed class VFXTextColorContainerStatDecr : VFXTextColor { public required UnitStat statType; }

/// <summary>The messages of one group of effects.</summary>
public abstract class VFXTextColorTable<T> where T : VFXTextColor
{
    public required List<T> VXFTextColorSetting;
}

public sealed class VFXTextColorHelperCommon : VFXTextColorTable<VFXTextColorContainerCommon>;
public sealed class VFXTextColorHelperGlobal : VFXTextColorTable<VFXTextColorContainerGlobal>;
public sealed class VFXTextColorHelperStatImprove : VFXTextColorTable<VFXTextColorContainerStatImprove>;
public sealed class VFXTextColorHelperStatDecr : VFXTextColorTable<VFXTextColorContainerStatDecr>;
