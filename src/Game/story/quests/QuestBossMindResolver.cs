/// <summary>The state of a fight against a god.</summary>
public static class QuestBossMindResolver
{
    /// <summary>Cleared when the lose overlay appears, so that the hero's death no longer counts as a defeat of its own.</summary>
    public static bool playerIsAlive;

    [Reset]
    private static void Reset() => playerIsAlive = false;
}
