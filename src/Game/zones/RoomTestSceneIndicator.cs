/// <summary>Makes the gameplay scene show one room instead of a zone.</summary>
public sealed class RoomTestSceneIndicator : Component
{
    /// <summary>Null takes the first room of the test zone.</summary>
    public RoomConfig? room;
}
