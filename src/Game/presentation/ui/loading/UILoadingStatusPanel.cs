using System.Collections;
using Localization;

/// <summary>The loading screen's status line: dots that come one by one, then a blinking request for a key. Its texts are fetched at each show.</summary>
public sealed class UILoadingStatusPanel : Component
{
    private const int Dots = 3;

    [TextId] public int loadingText = LocalizationInterface.loading;
    [TextId] private const int TouchText = 9086, ControllerText = 1003;

    public static int LoadingCompleteText => GlobalInputManager.currentInputDeviceType switch
    {
        InputDeviceType.Touch => TouchText,
        InputDeviceType.XJoystick => ControllerText,
        _ => LocalizationInterface.pressAnyKey,
    };

    /// <summary>Seconds of real time from one dot to the next.</summary>
    public float timeLoadingAnim = .4f;

    /// <summary>Fades in or out in a second of real time.</summary>
    public float speedLoadingCompleteAnimation = 1;

    public required TextView textLoading, textLoadingComplete;

    public static UILoadingStatusPanel Make(SceneObject parent, int x, int y, int width)
    {
        var own = parent.Element("Status", rect => rect.Put(x, y, width, Theme.LineHeight));
        return own.Add(new UILoadingStatusPanel { textLoading = Line(Theme.Text), textLoadingComplete = Line(Theme.Gain) });

        TextView Line(Color color) => Widgets.Text(own, 0, 0, width, "", color, Spot.Upper);
    }

    public void ShowLoaingText()
    {
        Show(textLoading, loadingText);
        StartRoutine(CountDots());
    }

    public void ShowLoadingCompleteText()
    {
        Show(textLoadingComplete, LoadingCompleteText);
        StartRoutine(Blink());
    }

    public void DisableAllEffect() => StopRoutines();

    private void Show(TextView line, int textId)
    {
        DisableAllEffect();
        textLoading.Object.SetActive(line == textLoading);
        textLoadingComplete.Object.SetActive(line == textLoadingComplete);
        line.text = LocalizationManager.GetText(textId);
    }

    /// <summary>The dots are hidden and not cut off, so that the centred words stand still.</summary>
    private IEnumerator CountDots()
    {
        for (int step = Dots; ; step++)
        {
            textLoading.shownLength = textLoading.text.Length - Dots + step % (Dots + 1);
            yield return Wait.RealSeconds(timeLoadingAnim);
        }
    }

    private IEnumerator Blink()
    {
        for (float passed = 0; ; passed += Clock.DeltaOn(ClockKind.Frame))
        {
            textLoadingComplete.color = new(Theme.Gain, Tween.PingPong(passed * speedLoadingCompleteAnimation, 1));
            yield return null;
        }
    }
}
