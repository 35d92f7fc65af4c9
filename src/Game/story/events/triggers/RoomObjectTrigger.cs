namespace GamePlayEvents;

/// <summary>A usable thing that has another picture once it is opened.</summary>
public sealed class RoomObjectTrigger : UsableObjectTrigger
{
    /// <summary>Of the opened thing; empty to leave it as it is.</summary>
    [SpriteName] public string sprite = "";

    protected override void ShowOpened()
    {
        if (sprite != "") Get<SpriteView>()?.sprite = sprite;
    }
}
