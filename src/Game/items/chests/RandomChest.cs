/// <summary>A placeholder for a chest whose kind the zone decides.</summary>
public sealed partial class RandomChest : Component
{
    public List<Template> common = [], rare = [], epic = [];

    /// <summary>Returns null for a kind that isn't among its chests; the placeholder then stays.</summary>
    public Chest? Initialize(ChestType type)
    {
        var candidates = type switch
        {
            ChestType.CommonChest => common,
            ChestType.RareChest => rare,
            ChestType.EpicChest => epic,
            ChestType.Furniture => [],
        };
        return candidates.Count == 0 ? null : SpawnChest(candidates[RandomHelper.Index(candidates.Count)]);
    }

    /// <summary>Adds the chest as the last sibling, because saves identify chests by their order.</summary>
    public Chest SpawnChest(Template chest)
    {
        var made = chest.Make<Chest>(Object.parent, Object.position);
        made.Object.localRotation = Object.localRotation;
        made.Object.localScale = Object.localScale;
        if (made.Get<RoomItem>() is { } item) item.room = Get<RoomItem>()?.room;
        Object.SetActive(false);
        return made;
    }

    /// <summary>Drops all that are of another kind.</summary>
    [Established] public static void ValidateChestList(List<Template> chests, ChestType type) => chests.RemoveAll(chest => chest.Get<Chest>()?.type != type);
}
