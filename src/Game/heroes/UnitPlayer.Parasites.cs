/// <summary>The places of the body where parasites cling.</summary>
public abstract partial class UnitPlayer
{
    public ParasiteSlot[] parasiteSlots = [];

    /// <summary>While set, parasites that cling to the hero die.</summary>
    public bool isKillsParasites;

    /// <summary>A random one.</summary>
    public ParasiteSlot? GetFreeParasiteSlot() => Array.Find(Shuffled(), slot => !slot.isOccupied);

    public bool IsFreeParasiteSlot() => Array.Exists(parasiteSlots, slot => !slot.isOccupied);

    public bool IsParasite() => Array.Exists(parasiteSlots, slot => slot.isOccupied);

    /// <summary>Kills one clinging parasite; those still leaping are skipped.</summary>
    public void KillRandomParasite()
    {
        if (IsParasite()) Array.Exists(Shuffled(), slot => slot.KillParasite());
    }

    public void KillAllParasites()
    {
        if (!IsParasite()) return;
        foreach (var slot in Shuffled()) slot.KillParasite();
    }

    private ParasiteSlot[] Shuffled()
    {
        ParasiteSlot[] slots = [.. parasiteSlots];
        ArrayHelper.ShuffleArray(slots);
        return slots;
    }
}
