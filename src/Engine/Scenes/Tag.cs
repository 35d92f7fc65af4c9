namespace Engine;

/// <summary>Tells triggers what an object is. Tags are compared by identity, so the game creates each one once.</summary>
public sealed class Tag(string name)
{
    public override string ToString() => name;
}
