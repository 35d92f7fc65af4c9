/// <summary>How the hero's items become effects.</summary>
public sealed partial class EffectsManager
{
    private void InitializeItems() { }
    private void ConnectItems() { }
    private void DisconnectItems() { }
    private void ResolvePassiveEffects() { }
    private static bool IsImuneToHarmEffectsFromAmulets(EffectVisualType kind) => false;
    private static bool IsImuneToTraumaEffectsFromAmulets(GlobalEffectName name) => false;
}
