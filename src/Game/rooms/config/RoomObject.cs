/// <summary>Something that stands in a room by design.</summary>
public sealed class RoomObject
{
    /// <summary>None while nobody has built it yet.</summary>
    public Template? template;

    /// <summary>From the room's origin.</summary>
    public Vector2 pos;
    public Vector2 localScale = Vector2.One;

    /// <summary>Degrees.</summary>
    public float rotation;
    public string templateName = "";
}
