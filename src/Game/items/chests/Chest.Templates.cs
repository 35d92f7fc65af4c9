/// <summary>Chests of the three kinds, and the furniture of the looks that holds things.</summary>
public partial class Chest
{
    private const int HealthChance = 25, FurnitureChance = 60;      // percent
    private const float GlowRadius = 1.45f, NearRadius = 1.6f;      // units

    private static readonly Color Warm = new(168, 122, 46), Eerie = new(54, 168, 136);

    [Template("Props/Chest_Common")]
    private static SceneObject Common() =>
        Treasure("Common", ChestType.CommonChest, "Wood", Warm, [new(100, ChestType.CommonChest), new(15, ChestType.CommonChest)]);

    [Template("Props/Chest_Rare")]
    private static SceneObject Rare() => Treasure("Rare", ChestType.RareChest, "Wood", Warm, [new(100, ChestType.RareChest), new(25, ChestType.CommonChest)]);

    [Template("Props/Chest_Epic")]
    private static SceneObject Epic() => Treasure("Epic", ChestType.EpicChest, "Iron", Eerie, [new(100, ChestType.EpicChest), new(60, ChestType.RareChest)]);

    [Template("Props/Desk")] private static SceneObject Desk() => Furniture("Desk", "Drawer");
    [Template("Props/Suitcase")] private static SceneObject Suitcase() => Furniture("Suitcase", "Wood");
    [Template("Props/SeaChest")] private static SceneObject SeaChest() => Furniture("SeaChest", "Wood");
    [Template("Props/Cupboard")] private static SceneObject Cupboard() => Furniture("Cupboard", "Drawer");
    [Template("Props/Locker")] private static SceneObject Locker() => Furniture("Locker", "Iron");
    [Template("Props/Urn")] private static SceneObject Urn() => Furniture("Urn", "Wood");
    [Template("Props/Coffin")] private static SceneObject Coffin() => Furniture("Coffin", "Wood");
    [Template("Props/IceBox")] private static SceneObject IceBox() => Furniture("IceBox", "Wood");
    [Template("Props/Trunk")] private static SceneObject Trunk() => Furniture("Trunk", "Wood");
    [Template("Props/Pack")] private static SceneObject Pack() => Furniture("Pack", "Drawer");

    private static SceneObject Furniture(string look, string sound) =>
        Build(look, ChestType.Furniture, sound, [new(FurnitureChance, ChestType.Furniture)]).Object;

    /// <summary>May give something that heals, whatever else it holds. It glints when the hero comes near, and flares up when it is opened.</summary>
    private static SceneObject Treasure(string worth, ChestType type, string sound, Color light, ChestSlot[] slots, Chest? kind = null, string? look = null)
    {
        var chest = Build("Chest_" + (look ?? worth), type, sound, slots, kind);
        chest.Get<SpriteView>()!.darkest = SpriteView.ForActors;
        chest.itemSlots = [new() { probability = HealthChance, itemList = Resources.Named<ZoneItemsList>("Health" + worth) }];
        chest.glow = chest.Object.Add<LightSource>(l =>
        {
            l.color = light;
            l.radius = GlowRadius;
            l.castsShadows = false;
            l.enabled = false;
        });
        chest.Object.Child("Nearby", nearby =>
        {
            nearby.layer = Layers.NoRaycast;
            nearby.Add(new CircleCollider { radius = NearRadius, isTrigger = true });
            chest.nearby = nearby.Add<ChestOpenTrigger>();
        });
        chest.glints = PickableObject.AddGlints(chest.Object, p =>
        {
            p.playsAtOnce = false;
            p.color = PickableObject.Gold;
            p.burst = 10;
            p.rate = 10;
            p.life = new(.5f, 1);
            p.speed = new(1.5f, 4);
            p.direction = new(60, 120);
            p.drag = 2;
        });
        return chest.Object;
    }

    /// <param name="sound">One of "Chests".</param>
    private static Chest Build(string look, ChestType type, string sound, ChestSlot[] slots, Chest? kind = null)
    {
        var made = PropTemplates.Stand(look, PropTemplates.Low, PropTemplates.ChestShadow);
        made.layer = Layers.Chest;
        made.Add<SpriteOutline>(o => o.color = PickableObject.Gold);
        made.Add<ItemDropper>();
        var chest = made.Add(kind ?? new Chest());
        chest.type = type;
        chest.openSounds = "Chests/" + sound;
        chest.additionalSlotsSetting = slots;
        return chest;
    }
}
