using Localization;

namespace GamePlayEvents;

/// <summary>Gives the hero effects, with a sound and a remark.</summary>
public sealed class ChangePlayerStatsEvent : GamePlayEvent
{
    private const float BubbleHeight = .6f;                         // units above the hero

    /// <summary>When set, the hero's invulnerability is removed first.</summary>
    public bool isDestroyPlayerInvulnerable;
    public SoundClip? sound;

    /// <summary>0 for none.</summary>
    [TextId] public int bubbleTextID;
    public EffectContainer[] effects = [];

    /// <summary>A curse, a trauma or the like.</summary>
    public GlobalEffectsContainer? globalEffect;

    public override void Run(object? sender)
    {
        if (PlayerManager.instancePlayer is not { } player) return;
        if (isDestroyPlayerInvulnerable)
        {
            player.SetInvulnerability(false);
            UnitPlayer.debugInvulnerability = false;
        }
        var (heroPlace, place) = (player.Center, PlaceOf(sender));
        foreach (var slot in effects) player.SetEffect(slot.effectFactory?.GetEffect(), place);
        if (globalEffect is { effects.Count: > 0 }) player.GetEffectManager().SetEffect(GlobalEffectsFactory.GetGlobalEffect(globalEffect));
        if (sound != null) SoundManager.PlayAt(place, sound);
        if (bubbleTextID > 0 && LocalizationManager.GetText(bubbleTextID) is { Length: > 0 } text)
            GameUIMessages.DisplayBubbleText(text, heroPlace + new Vector2(0, BubbleHeight));
    }
}

/// <summary>The hero says something.</summary>
public sealed class ShowPlayerTextEvent : GamePlayEvent
{
    public required LocalText textId;
    public Color color = Color.White;

    public override void Run(object? sender)
    {
        if (PlayerManager.instancePlayer is not { exists: true } player) return;
        GameUIMessages.DisplayUnitText(LocalizationManager.GetText(textId), color, player.playerMessages?.anchorMessage ?? player.Object);
    }
}

/// <summary>Kills the hero without a chance of resurrection.</summary>
public sealed class PlayerDieEvent : GamePlayEvent
{
    public DeathReasons reason;

    public override void Run(object? sender)
    {
        if (PlayerManager.instancePlayer is { exists: true, isDead: false } player) player.HardDieWithReason(reason);
    }
}
