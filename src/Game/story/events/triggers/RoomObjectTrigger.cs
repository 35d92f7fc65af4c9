namespace GamePlayEvents;

/// <summary>A usable thing that has another picture once it is opened.</summary>
public sealed class RoomObjectTrigger : UsableObjectTrigger
{
    /// <summary>The sprite of the opened object; empty keeps the current one.</summary>
    [SpriteName] public string sprite = "";

    protected override void ShowOpened()
    {
        if (sprite != "") Get<SpriteView>()?.sprite = sprite;
    }
}
