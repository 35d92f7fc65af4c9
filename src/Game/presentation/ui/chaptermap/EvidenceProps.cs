/// <summary>A small picture that lies beside a pin.</summary>
public sealed class EvidenceProps
{
    [SpriteName] public required string evidence;

    /// <summary>Of its middle, in units from the map's upper left corner, upwards positive.</summary>
    public required Vector2 position;
}
