/// <summary>Lays the sprites below its object out in rows, from the world's origin to the right and upwards.</summary>
public sealed class PlaceItemsRoom : Component
{
    /// <summary>Units.</summary>
    public float gapSize, lineWidth;

    public void Place()
    {
        Log.Info("placed");
        var lastPos = Vector2.Zero;
        float lastWidth = 0, curLineHeight = gapSize, maxHeightInLine = 0;
        int objectCounts = 0;
        foreach (var child in Object.children)
        {
            Log.Info(child.name + " is " + ++objectCounts);
            var bounds = child.Get<SpriteView>()!.bounds;
            var (w, h) = bounds.size;
            float x = lastPos.X + lastWidth / 2 + w / 2 + gapSize, pivot = child.position.Y - bounds.min.Y;
            if (lineWidth <= x + w / 2 + gapSize)
            {
                curLineHeight += maxHeightInLine + gapSize;
                Log.Info("curLineHeight = " + curLineHeight);
                x = w / 2 + gapSize;
                maxHeightInLine = 0;
            }
            maxHeightInLine = MathF.Max(maxHeightInLine, h);
            child.position = lastPos = new(x, pivot + curLineHeight);
            lastWidth = w;
        }
    }
}
