/// <summary>All short texts of play go through here, already in the player's language. Whoever shows them listens; without listeners they are lost.</summary>
public static class GameUIMessages
{
    /// <summary>A line over the picture.</summary>
    public static event Action<string, Color>? OnDisplayText;

    /// <summary>A bubble at a place of the world, white or in the colour of what it tells.</summary>
    public static event Action<string, Vector2>? OnDisplayBubbleText;
    public static event Action<string, Color, Vector2>? OnDisplayVFXText;

    /// <summary>A remark that stays above somebody.</summary>
    public static event Action<string, Color, SceneObject>? OnDisplayUnitText;

    public static void DisplayText(string text, Color color) => OnDisplayText?.Invoke(text, color);

    public static void DisplayBubbleText(string text, Vector2 position) => OnDisplayBubbleText?.Invoke(text, position);

    public static void DisplayVFXText(string text, Color color, Vector2 position) => OnDisplayVFXText?.Invoke(text, color, position);

    public static void DisplayUnitText(string text, Color color, SceneObject anchor) => OnDisplayUnitText?.Invoke(text, color, anchor);

    [Reset]
    private static void Reset() => (OnDisplayText, OnDisplayBubbleText, OnDisplayVFXText, OnDisplayUnitText) = (null, null, null, null);
}
