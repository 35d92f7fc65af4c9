/// <summary>Fills the HUD for pictures and for the tests of all screens.</summary>
public static class HudSamples
{
    private const int Seconds = 6;

    [ScreenSample(SceneLoader.GamePlay, "Battle/Belt")]
    private static void ShowBeltAndEffects()
    {
        GameplayUIManager.Inst!.ShowUIElement(GameplayUIManager.Battle);
        foreach (string key in (string[])["AidKit_Small", "AidKit_Small", "AidKit_Small", "Mirror_Dust", "Ankh", "TNT", "TNT", "Trench_Gun"])
            ItemActionManager.TryAddItem(new(DataBaseManager.GetItem(key)!));
        var effects = PlayerManager.instancePlayer!.effectsManager;
        effects.SetEffect(new GlobalEffectsContainer([], GlobalEffectName.DagonCurse, 0, isCanBeCancelled: true, isPassive: true));
        effects.SetEffect(new GlobalEffectsContainer([], GlobalEffectName.BrokenArm, 0, isCanBeCancelled: true, isPassive: true));
        effects.SetEffect(new ModifyStat(UnitStat.MovementSpeed, 1, Seconds, isPeriodic: false, isInstant: false));
        effects.SetEffect(new Invisibility(2 * Seconds));
    }
}
