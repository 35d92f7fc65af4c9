/// <summary>A lamp or lit decoration of the Station.</summary>
public sealed class SaveRoomLightItem : Component
{
    /// <summary>The step of the first lighting at which it comes on, 0 to 6.</summary>
    public int level;

    /// <summary>Its lit picture; empty for a thing that keeps its own.</summary>
    [SpriteName] public string sprite = "";

    /// <summary>What is switched on with it, such as the steam and the sound of a fire.</summary>
    public SceneObject? litOnly;

    public void LightOn()
    {
        litOnly?.SetActive(true);
        Get<LightSource>()?.enabled = true;
        if (Get<SpriteView>() is not { } view) return;
        view.enabled = true;
        if (sprite != "") view.sprite = sprite;
    }
}
