/// <summary>The window that asks for a rating. Closing it without an answer lets the next run ask again.</summary>
public sealed class RatePopupWindow : Component
{
    public void RateUs()
    {
        RateAppController.ShowAppstore();
        Close();
    }

    public void DisableRate()
    {
        RateAppController.DisableCheckRatewindow();
        Close();
    }

    public void Close()
    {
        GamePlayStateManager.Inst?.EnableInput();
        Object.SetActive(false);
    }

    protected override void Started() => GamePlayStateManager.Inst?.DisableInput();
}
