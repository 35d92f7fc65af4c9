/// <summary>Lets a clip fade its picture to half and bring it back.</summary>
public sealed class SpriteInvisibilityHandler : ClipListener
{
    public void BeginInvisibility()
    {
        if (Get<SpriteView>() is { color: var color } view) view.color = new(color.R, color.G, color.B, (byte)(color.A / 2));
    }

    public void EndInvisibility() => Get<SpriteView>()?.color = Color.White;

    protected override void OnClipEvent(string name)
    {
        if (name == nameof(BeginInvisibility)) BeginInvisibility();
        else if (name == nameof(EndInvisibility)) EndInvisibility();
    }
}
