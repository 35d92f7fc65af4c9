/// <summary>The hold on the hero's input for scenes that switch it off in one component and on in another. The HUD doesn't lift it.</summary>
public static class SceneScript
{
    private const string Holder = "scene script";

    public static void HoldInput() => GamePlayStateManager.Inst?.inputOff.Hold(Holder);

    public static void ReleaseInput() => GamePlayStateManager.Inst?.inputOff.Release(Holder);
}
