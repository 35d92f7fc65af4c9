/// <summary>Raises the events for all short in-game messages, which must be localized already. A message without a listener is dropped.</summary>
public static class GameUIMessages
{
    /// <summary>A line that glides over the screen.</summary>
    public static event Action<string, Color> OnDisplayText = delegate { };

    /// <summary>A white text at a place of the world.</summary>
    public static event Action<string, Vector2> OnDisplayBubbleText = delegate { };

    /// <summary>A remark that follows a unit.</summary>
    public static event Action<string, Color, SceneObject> OnDisplayUnitText = delegate { };

    /// <summary>The notice of an effect, at a place of the world.</summary>
    public static event Action<string, Color, Vector2> OnDisplayVFXText = delegate { };

    public static void DisplayText(string text, Color color) => OnDisplayText(text, color);

    public static void DisplayBubbleText(string text, Vector2 position) => OnDisplayBubbleText(text, position);

    public static void DisplayUnitText(string text, Color color, SceneObject anchor) => OnDisplayUnitText(text, color, anchor);

    public static void DisplayVFXText(string text, Color color, Vector2 position) => OnDisplayVFXText(text, color, position);

    [Reset]
    private static void Reset()
    {
        OnDisplayText = delegate { };
        OnDisplayBubbleText = delegate { };
        OnDisplayUnitText = delegate { };
        OnDisplayVFXText = delegate { };
    }
}
