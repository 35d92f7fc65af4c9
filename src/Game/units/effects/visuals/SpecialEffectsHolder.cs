/// <summary>The pictures that effects place on units. Without one in the scene, effects work unseen.</summary>
public sealed class SpecialEffectsHolder : Component
{
    private static SpecialEffectsHolder? instance;

    public Template? freezeEffectAnimation, stunEffectAnimation, loseMindEffectAnimation, gainMindEffectAnimation;

    public static SpecialEffectsHolder? Instance => instance is { exists: true } ? instance : instance = World.Find<SpecialEffectsHolder>();

    public void ShowMindChange(Unit unit, bool isLoss) => (isLoss ? loseMindEffectAnimation : gainMindEffectAnimation)?.Make(unit.Object, unit.EffectsPosition);
}
