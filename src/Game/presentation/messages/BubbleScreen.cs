using System.Collections;

/// <summary>One message line that glides up over the HUD, fading in and out.</summary>
public sealed class BubbleScreen : Component
{
    private const float cofSpeed = 30;                              // units a second for each line that is on its way

    // shares of the way
    private const float fadeOut = .1f, fadeIn = .8f;

    private const int Width = 300;                                  // pixels

    private TextView textView = null!;
    private UiRect rectT = null!;
    private SeeThrough glass = null!;

    public string text => textView.text;

    /// <summary>The upper edge of its text, from the line on which it is counted.</summary>
    public float y => rectT.anchoredPosition.Y;

    public float height => rectT.height;

    /// <summary>Inactive until it is wanted.</summary>
    public static BubbleScreen Make(SceneObject parent)
    {
        var line = parent.Child("Message", own =>
        {
            own.Add<TextView>(text =>
            {
                text.style = TextStyle.Outline;
                text.align = Spot.Upper;
                text.takesPointer = false;
            });
            own.Add<SizeFitter>();
            own.SetActive(false);
        });
        return line.Add<BubbleScreen>(bubble =>
        {
            bubble.textView = line.Get<TextView>()!;
            bubble.rectT = line.Get<UiRect>()!;
            bubble.glass = line.Add<SeeThrough>();
            bubble.rectT.lowerLeftAnchor = bubble.rectT.upperRightAnchor = bubble.rectT.pivot = Spot.Upper;
            bubble.rectT.size = new Vector2(Width, Theme.LineHeight) * Ui.UnitsPerPixel;
        });
    }

    /// <param name="startPos">Units below the upper edge of the picture, negative; likewise the others.</param>
    /// <param name="line">Where the way begins; lines below it are not seen yet.</param>
    /// <param name="speedMove">Units a second, without what other lines add.</param>
    public void ShowText(string text, Color color, float startPos, float line, float diablePosition, float speedMove)
    {
        textView.text = text;
        int width = Math.Min(Width, (int)textView.neededWidth / Ui.UnitsPerPixel);
        glass.shape = new((Width - width) / 2, 0, width, (int)textView.HeightFor(Width * Ui.UnitsPerPixel) / Ui.UnitsPerPixel);
        StopRoutines();
        rectT.anchoredPosition = new(0, startPos);
        StartRoutine(Travel(color, line, diablePosition, speedMove));
    }

    public void SetColor(Color color) => textView.color = color;

    /// <summary>Returns the line's opacity, from 0 to 1, for its progress.</summary>
    /// <param name="progress">Negative below the start.</param>
    private static float OpacityAt(float progress) =>
        progress <= fadeOut ? Math.Clamp(progress / fadeOut, 0, 1) : progress <= fadeIn ? 1 : Math.Clamp(1 - (progress - fadeIn) / (1 - fadeIn), 0, 1);

    /// <summary>All lines have one speed, so none catches up with another.</summary>
    private IEnumerator Travel(Color color, float line, float end, float speedMove)
    {
        for (float progress; (progress = (y - line) / (end - line)) < 1;)
        {
            SetColor(new(color, OpacityAt(progress)));
            float speed = speedMove + cofSpeed * UIGameMessages.activeBubbleAmount;
            rectT.anchoredPosition = new(0, StepTowards.Value(y, end, speed * Clock.frameDelta));
            yield return null;
        }
        Object.SetActive(false);
    }
}
