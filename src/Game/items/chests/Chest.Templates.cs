/// <summary>Chests of the three kinds, and the furniture of the looks that holds things.</summary>
public partial class Chest
{
    private static readonly Color glow = Colors.Parse("fbe98a");

    [Template("Props/Chest_Common")]
    private static SceneObject Common() => Build("Chest_Common", ChestType.CommonChest, "Chests/Wood", "HealthCommon", [new(100, ChestType.CommonChest), new(15, ChestType.CommonChest)]);

    [Template("Props/Chest_Rare")]
    private static SceneObject Rare() => Build("Chest_Rare", ChestType.RareChest, "Chests/Wood", "HealthRare", [new(100, ChestType.RareChest), new(25, ChestType.CommonChest)]);

    [Template("Props/Chest_Epic")]
    private static SceneObject Epic() => Build("Chest_Epic", ChestType.EpicChest, "Chests/Iron", "HealthEpic", [new(100, ChestType.EpicChest), new(60, ChestType.RareChest)]);

    [Template("Props/Desk")] private static SceneObject Desk() => Furniture("Desk", "Chests/Drawer");
    [Template("Props/Coffin")] private static SceneObject Coffin() => Furniture("Coffin", "Chests/Wood");
    [Template("Props/Pack")] private static SceneObject Pack() => Furniture("Pack", "Chests/Drawer");

    private static SceneObject Furniture(string look, string sound) => Build(look, ChestType.Furniture, sound, null, [new(20, ChestType.Furniture)]);

    /// <param name="health">The list from which it may give something that heals, whatever else it holds.</param>
    private static SceneObject Build(string look, ChestType type, string sound, string? health, ChestSlot[] slots)
    {
        const int healthChance = 25;                                // percent
        var made = PropTemplates.Stand(look, PropTemplates.Low, PropTemplates.ChestShadow);
        made.Add<SpriteOutline>(o => o.color = glow);
        made.Add<SpriteHelper>();
        made.Add<ItemDropper>();
        made.Add<Chest>(chest =>
        {
            (chest.type, chest.openSounds, chest.additionalSlotsSetting) = (type, sound, slots);
            if (health != null) chest.itemSlots = [new() { probability = healthChance, itemList = Resources.Named<ZoneItemsList>(health) }];
        });
        return made;
    }
}
