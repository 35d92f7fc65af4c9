public enum BossShoggothBodyPartName { Eyes = 0, Mouth = 1, Lump = 2 }

/// <summary>An anchor on the Caretaker's body. It is occupied while a live part sits on it; a dead lump stays attached.</summary>
public sealed class BodyPartPosition
{
    public required SceneObject point;
    public SceneObject? bodyPart;
    public BossShoggothBodyPartName bodyPartName;
    public bool isOccupied;
}
