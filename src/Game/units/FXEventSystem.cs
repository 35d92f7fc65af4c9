using System.Collections;

/// <summary>A tint with a list of visuals, of which one is chosen at random each time.</summary>
public sealed class VFXContainer
{
    public Color color = Color.White;
    public List<Template> vfx = [];
}

/// <summary>Shows on a unit's sprite and around it that it was hit, and tints it while an effect with a colour lasts.</summary>
public sealed class FXEventSystem : Component
{
    private const float ColorTransitionMultiplier = 4;              // blinks in a second, if they only went to red

    private readonly Dictionary<EffectVisualType, Color> effectToColor = new()
    {
        [EffectVisualType.Acid] = ColorHelper.Lime,
        [EffectVisualType.Poison] = ColorHelper.Green,
        [EffectVisualType.Fire] = ColorHelper.Orange,
        [EffectVisualType.Bleeding] = ColorHelper.Red,
        [EffectVisualType.Freeze] = ColorHelper.Navy,
    };

    // set by the template
    public VFXContainer newHitSplashes = new(), newHitGroundStains = new();
    public List<Template> hitParticles = [];

    /// <summary>A line around the sprite while it blinks red; null for all but the hero, who must not look like his red foes.</summary>
    public Color? blinkOutline;

    private readonly List<ISpecialEffect> activeEffects = [];
    private SpriteView? mainSprite;
    private Color initialColor;
    private Routine? blink;

    /// <summary>Sets the splash and stain of a hit: "Blood", "Ichor", "Slime", "Violet", "Bone", "Stone" or "Sparks".</summary>
    public void SetWounds(string kind)
    {
        newHitSplashes.vfx = [Template.Get("Splashes/" + kind)];
        newHitGroundStains.vfx = Template.Find("GroundStains/" + kind) is { } stain ? [stain] : [];
        hitParticles = [Template.Get("HitParticles/" + kind)];
    }

    public void Initialize(SpriteView mainSprite)
    {
        this.mainSprite = mainSprite;
        initialColor = mainSprite.color;
    }

    public void ShowHitParticles(Vector2 hitPoint) => Pick(hitParticles)?.Make(at: hitPoint).Destroy(Config.enemyHitParticlesTime);

    public void ShowHitSplash(Vector2 hitPoint) => Tint(Pick(newHitSplashes.vfx)?.Make(at: hitPoint), newHitSplashes.color);

    public void ShowGroundStain(Vector2 hitPoint, Room room) =>
        Tint(room.Stain(Pick(newHitGroundStains.vfx), hitPoint), newHitGroundStains.color);

    /// <summary>Blinks red once. A hit during a running blink starts no other.</summary>
    public void AnimateColorBlink(SpriteView? sprite)
    {
        if (sprite != null && blink is not { isDone: false }) blink = StartRoutine(Blink(sprite));
    }

    /// <summary>Shows the tint of the newest coloured effect; effects without an entry here are ignored.</summary>
    public void AddEffect(ISpecialEffect effect)
    {
        var kind = effect.GetEffectVisualType();
        if (kind != EffectVisualType.Invisibility && !effectToColor.ContainsKey(kind)) return;
        activeEffects.Add(effect);
        blink?.Stop();
        ChangeColor();
    }

    public void RemoveEffect(ISpecialEffect effect)
    {
        if (activeEffects.Remove(effect)) ChangeColor();
    }

    [Established] public void ResetSpriteColor() => mainSprite?.color = initialColor;

    private IEnumerator Blink(SpriteView sprite)
    {
        var lastColor = sprite.color;
        if (blinkOutline != null) sprite.outline = blinkOutline;
        try
        {
            yield return Tween.Steps(1 / ColorTransitionMultiplier, r => sprite.color = Color.Lerp(lastColor, Color.Red, r));
            yield return Tween.Steps(1 / ColorTransitionMultiplier, r => sprite.color = Color.Lerp(Color.Red, lastColor, r));
        }
        finally
        {
            sprite.color = lastColor;                               // also when it is cut short
            if (blinkOutline != null) sprite.outline = null;
            if (sprite == mainSprite) ChangeColor();
        }
    }

    /// <summary>Gives the sprite the colour and opacity that its effects call for.</summary>
    public void ChangeColor()
    {
        if (mainSprite == null) return;
        var color = initialColor;
        bool isHalfSeen = false;
        foreach (var effect in activeEffects)
        {
            var kind = effect.GetEffectVisualType();
            isHalfSeen |= kind == EffectVisualType.Invisibility;
            color = effectToColor.GetValueOrDefault(kind, color);
        }
        mainSprite.color = isHalfSeen ? ColorHelper.HalfAlpha(color) : color;
    }

    private static Template? Pick(List<Template> templates) => templates.Count == 0 ? null : templates[GameRandom.common.Int(0, templates.Count)];

    private static void Tint(SceneObject? made, Color color) => made?.GetBelow<SpriteView>()?.color = color;
}
