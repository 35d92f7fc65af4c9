/// <summary>What is stored about one pin of a map.</summary>
public sealed class PinProperty
{
    public required string id;

    /// <summary>The ids of the pins that this one opens up.</summary>
    public List<string> connections = [];

    [SpriteName] public string ico = "Travel/Pin";

    /// <summary>Units from the map's upper left corner, upwards positive.</summary>
    public required Vector2 position;

    public List<EvidenceProps> evidenceProps = [];
}
