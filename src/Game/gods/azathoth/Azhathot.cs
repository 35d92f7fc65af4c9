/// <summary>The clock of Azathoth's fight.</summary>
public sealed class Azhathot : GodClock
{
    public AzhatotController controller = null!;

    public void Init() => StartClock();

    public void ShowHp() => healthViewer.ShowHp();

    public void HideHp() => healthViewer.HideHp();

    public void BossDie() => healthViewer.BossDie();

    protected override void OnTick()
    {
        if (elapsed < secondsAlive) return;
        controller.PlayerFail();
        StopClock();
    }
}
