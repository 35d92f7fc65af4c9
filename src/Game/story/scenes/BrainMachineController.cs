/// <summary>Ends a zone for the machine that posts the hero to the Station.</summary>
public sealed class BrainMachineController : Component
{
    public void FadeScreen() => UIFade.ToBlack();

    public void LoadNextZone() => GamePlayStateManager.Inst!.ZoneCompleted(NextZoneType.Save);
}
