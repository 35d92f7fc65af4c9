namespace Engine;

/// <summary>Shows one picture by its name, in the world or in the interface; an animator on the same object changes it.</summary>
public interface IPicture
{
    string sprite { get; set; }
}
