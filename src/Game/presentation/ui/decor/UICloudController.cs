/// <summary>Drifts a cloud from its start to its finish, over and over, also in pause.</summary>
public sealed class UICloudController : Component
{
    public required UiRect rcTransform;
    public Vector2 startPosition, finishPosition;

    /// <summary>Units a second.</summary>
    public float speed;

    protected override void Frame()
    {
        var way = finishPosition - rcTransform.anchoredPosition;
        float step = speed * Clock.frameDelta;
        if (way.Length() > step) rcTransform.anchoredPosition += Vector2.Normalize(way) * step;
        else rcTransform.anchoredPosition = startPosition;
    }
}
