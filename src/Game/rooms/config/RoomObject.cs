/// <summary>Something that stands in a room by design.</summary>
public sealed class RoomObject
{
    /// <summary>An object without one is left out, with a warning.</summary>
    public Template? template;

    /// <summary>The position relative to the room's origin.</summary>
    public Vector2 pos;
    public Vector2 localScale = Vector2.One;

    /// <summary>Degrees.</summary>
    public float rotation;
    public string templateName = "";
}
