/// <summary>Ends a zone for the pharaoh, whose lecture is over.</summary>
public sealed class BlackPharaohHelper : Component
{
    public const float FadeTime = 1.5f;                             // seconds

    public void InFade() => UIFade.Instance.FadeIn(Color.Black, null, FadeTime);

    public void FinishedZone() => GamePlayStateManager.Inst!.ZoneCompleted(NextZoneType.Save);
}
