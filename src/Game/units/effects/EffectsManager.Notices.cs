/// <summary>What an effect shows and sounds like when it comes, and what is said when it is refused.</summary>
public sealed partial class EffectsManager
{
    private void ShowImmunityMessage(EffectVisualType kind) { }
    private void ShowUITextOnNewEffect(ISpecialEffect effect) { }
    private void ShowAndSound(ISpecialEffect effect) { }
    private void ResolveAddGlobalEffectForAchivement(GlobalEffectName name) { }
}
