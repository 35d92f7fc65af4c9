namespace Engine;

/// <summary>Shows a sprite by name, in the world or in the interface; an animator on the same object changes it.</summary>
public interface IPicture
{
    string sprite { get; set; }
}
