/// <summary>Lets a room choose the zone's song. It is asked once, when the zone is built.</summary>
public abstract class RoomSongs : Component
{
    /// <summary>Null leaves the choice to the zone.</summary>
    public abstract SoundClip? getMusicClip { get; }
}
