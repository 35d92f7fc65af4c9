/// <summary>A sign on the map. It keeps whole pixels at every zoom, and is doubled where the map is large enough.</summary>
public sealed class MapMarker : Image
{
    public const string playerTemplate = "UI/MiniMapPlayer", questionTemplate = "UI/MiniMapQuestion", zoneEnterTemplate = "UI/MiniMapZoneEnter";
    public const string portalTemplate = "UI/MiniMapPortal", enemyTemplate = "UI/MiniMapEnemy", bossTemplate = "UI/MiniMapBoss";
    public const string questObjTemplate = "UI/MiniMapQuest", chestTemplate = "UI/MiniMapChest", shopTemplate = "UI/MiniMapShop";
    public const string infoShopTemplate = "UI/MiniMapInfoShop", checkpointTemplate = "UI/MiniMapCheckpoint", altarTemplate = "UI/MiniMapAltar";
    public const string pickableObjTemplate = "UI/MiniMapPickableObj", testTemplate = "UI/MiniMapTestRI";

    private string small = "", large = "";
    private Image halo = null!;

    public void Fit(float zoom, bool isLarge, Color haloColor)
    {
        sprite = isLarge ? large : small;
        halo.sprite = sprite + "_Halo";
        halo.color = haloColor;
        rect.scale = new(1 / zoom);
    }

    [Template(playerTemplate)] private static SceneObject Player() => Build("Player");
    [Template(questionTemplate)] private static SceneObject Question() => Build("Question");
    [Template(zoneEnterTemplate)] private static SceneObject ZoneEnter() => Build("ZoneEnter");
    [Template(portalTemplate)] private static SceneObject Portal() => Build("Portal");
    [Template(enemyTemplate)] private static SceneObject Enemy() => Build("Enemy");
    [Template(bossTemplate)] private static SceneObject Boss() => Build("Boss");
    [Template(questObjTemplate)] private static SceneObject Quest() => Build("Quest");
    [Template(chestTemplate)] private static SceneObject Chest() => Build("Chest");
    [Template(shopTemplate)] private static SceneObject Shop() => Build("Shop");
    [Template(infoShopTemplate)] private static SceneObject InfoShop() => Build("InfoShop");
    [Template(checkpointTemplate)] private static SceneObject Checkpoint() => Build("Checkpoint");
    [Template(altarTemplate)] private static SceneObject Altar() => Build("Altar");

    // Loot lies in heaps, so its marker stays small.
    [Template(pickableObjTemplate)] private static SceneObject PickableObj() => Build("PickableObj", grows: false);
    [Template(testTemplate)] private static SceneObject Test() => Build("PickableObj", grows: false);

    private static SceneObject Build(string name, bool grows = true)
    {
        var made = new SceneObject(name);
        var halo = made.Add(new Image { mode = ImageMode.Pinned, takesPointer = false });
        var marker = made.Add(new MapMarker { halo = halo, small = "Map/" + name, mode = ImageMode.Pinned, takesPointer = false });
        marker.large = grows ? marker.small + "_Large" : marker.small;
        marker.Fit(zoom: 1, isLarge: true, Color.Transparent);
        return made;
    }
}
