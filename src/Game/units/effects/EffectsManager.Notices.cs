using Localization;

/// <summary>What an effect shows and sounds like when it comes, and what is said of it.</summary>
public sealed partial class EffectsManager
{
    private const int ImmuneTo = 380;                               // text id
    private const float MinImmunityMsgTime = 2;                     // seconds of game time

    private readonly Dictionary<EffectVisualType, float> immunityMessagesUntil = [];

    /// <summary>Once in two seconds for each kind; ice and freezing count as one.</summary>
    private void ShowImmunityMessage(EffectVisualType kind)
    {
        var style = VFXTextHelper.GetVFXColorTextContainer(kind);
        var locked = kind == EffectVisualType.Ice ? EffectVisualType.Freeze : kind;
        if (!unit.isCharacter || style.idDecl == 0 || immunityMessagesUntil.TryGetValue(locked, out float until) && Clock.Now < until) return;
        immunityMessagesUntil[locked] = Clock.Now + MinImmunityMsgTime;
        GameUIMessages.DisplayVFXText(LocalizationManager.GetText(ImmuneTo) + " " + LocalizationManager.GetText(style.idDecl), style.textColor, unit.HeadPosition);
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
        if (style.id != 0) GameUIMessages.DisplayVFXText(LocalizationManager.GetText(style.id), style.textColor, unit.HeadPosition);
    }

    /// <summary>What goes on ends with the effect; what is over at once is seen and heard to its end.</summary>
    private void ShowAndSound(ISpecialEffect effect)
    {
        if (EffectSpawner.Instance is not { } spawner) return;
        if (spawner.SpawnEffect(unit, effect, reverse: false) is { } anim && effect.GetEffectAnimType() != EffectAnimType.InitOnly)
        {
            int use = anim.use;
            effect.OnEffectStop += _ => anim.RemoveAnim(use);
        }
        var sound = spawner.PlayEffectSound(unit, effect);
        if (effect is IDurationEffect { durationTime: > 1 }) effect.OnEffectStop += _ => sound.Stop();
    }

    /// <summary>A story without a curse is one achievement, all five at once another.</summary>
    private void ResolveAddGlobalEffectForAchivement(GlobalEffectName name)
    {
        if (!curses.Contains(name)) return;
        if (StoryController.currentStory is { } story) story.achivementData.isGetCurse = true;
        if (curses.All(IsGlobalEffect)) StorePlatfroms.StorePlatformManager.UnlockAchievement(nameof(StorePlatfroms.AchivementsId.CURSED_PRO));
    }
}
