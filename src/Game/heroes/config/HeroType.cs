public enum HeroType { Detective = 0, Professor = 1, Thief = 2, Witch = 3, Ghoul = 4, None = 5 }

/// <summary>What the story remembers of its hero.</summary>
public sealed class HeroData
{
    public float mind = 100;
}
