/// <summary>Tells a second click from a first one. It counts real time, because windows stop the game's.</summary>
public sealed class UIDoubleClickButton : Component
{
    public float waitSecondClickTime = .35f;

    private float latTimeClicked = float.NegativeInfinity;

    public event Action? OnDoubleClick;

    public void OnClick()
    {
        if (Clock.frameNow < latTimeClicked + waitSecondClickTime) OnDoubleClick?.Invoke();
        else latTimeClicked = Clock.frameNow;
    }
}
