/// <summary>A lamp or lit decoration of the Station.</summary>
public sealed class SaveRoomLightItem : Component
{
    /// <summary>The step of the first lighting at which it comes on, 0 to 6.</summary>
    public int level;

    /// <summary>Its lit picture; empty for a thing that keeps its own.</summary>
    [SpriteName] public string sprite = "";

    public void LightOn()
    {
        Get<LightSource>()?.enabled = true;
        if (Get<SpriteView>() is not { } view) return;
        view.enabled = true;
        if (sprite != "") view.sprite = sprite;
    }
}
