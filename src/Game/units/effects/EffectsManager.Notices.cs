using Localization;

/// <summary>Shows the visuals, sound and message of a new effect.</summary>
public sealed partial class EffectsManager
{
    [TextId] private const int ImmuneToStrId = 380;
    private const float MinImmunityMsgTime = 2;                     // seconds of game time

    /// <summary>Notices appear at this offset from a unit's position.</summary>
    public static readonly Vector2 UnitHeight = new(0, .6f);

    /// <summary>For each kind, the time before which its immunity message is not repeated.</summary>
    private readonly Dictionary<EffectVisualType, float> showingImmunityMessage = [];

    /// <summary>Once in two seconds for each kind; ice and freezing count as one.</summary>
    private void ShowImmunityMessage(EffectVisualType kind)
    {
        var style = VFXTextHelper.GetVFXColorTextContainer(kind);
        var locked = kind == EffectVisualType.Ice ? EffectVisualType.Freeze : kind;
        if (!unit.isCharacter || style.IdTextDecl == 0 || showingImmunityMessage.TryGetValue(locked, out float until) && Clock.now < until) return;
        showingImmunityMessage[locked] = Clock.now + MinImmunityMsgTime;
        GameUIMessages.DisplayVFXText(LocalizationManager.GetText(ImmuneToStrId) + " " + LocalizationManager.GetText(style.IdTextDecl),
            style.TextColor, unit.HeadPosition);
    }

    private void ShowUITextOnNewEffect(ISpecialEffect effect)
    {
        if (!unit.isCharacter) return;
        var style = effect switch
        {
            ModifyStat change => VFXTextHelper.GetVFXColorTextContainer(change.stat, isImrovement: change.value >= 0),
            GlobalEffectsContainer global => VFXTextHelper.GetVFXColorTextContainer(global.name),
            _ => VFXTextHelper.GetVFXColorTextContainer(effect.GetEffectVisualType()),
        };
        if (style.IdText != 0) GameUIMessages.DisplayVFXText(LocalizationManager.GetText(style.IdText).Split('\n')[0], style.TextColor, unit.HeadPosition);
    }

    /// <summary>Starts the effect's animation; a looping one ends with the effect.</summary>
    private void AddEffectAnimation(ISpecialEffect effect)
    {
        if (EffectSpawner.Instance?.SpawnEffect(unit, effect, reverse: false) is not { } anim || effect.GetEffectAnimType() == EffectAnimType.InitOnly) return;
        int use = anim.use;
        effect.OnEffectStop += _ => anim.RemoveAnim(use);
    }

    /// <summary>A lasting effect takes its sound with it. A single hit or a heal stops within a frame, so its sound plays to the end.</summary>
    private void PlayEffectSound(ISpecialEffect effect)
    {
        if (EffectSpawner.Instance?.PlayEffectSound(unit, effect) is { } sound && effect is IDurationEffect { durationTime: > 1 })
            effect.OnEffectStop += _ => sound.Stop();
    }

    /// <summary>A story without a curse is one achievement, all five at once another.</summary>
    private void ResolveAddGlobalEffectForAchivement(GlobalEffectName name)
    {
        if (!curses.Contains(name)) return;
        if (StoryController.currentStory is { } story) story.achivementData.isGetCurse = true;
        if (curses.All(IsGlobalEffect)) StorePlatfroms.StorePlatformManager.UnlockAchievement(nameof(StorePlatfroms.AchivementsId.CURSED_PRO));
    }
}
