/// <summary>Measures for windows that grow with their text.</summary>
public static class UIHelper
{
    /// <summary>The text box's width, and the height that its text needs at that width, in units.</summary>
    public static Vector2 GetResizeSizeTextRect(TextView text) => new(text.rect.width, text.neededHeight);
}
