/// <summary>A sign on the map. It keeps whole pixels at every zoom, and is doubled where the map is large enough.</summary>
public sealed class MapMarker : Image
{
    /// <summary>The path of a marker's template is this and its name.</summary>
    public const string Prefix = "UI/MiniMap";

    private string small = "", large = "";
    private Image halo = null!;

    public void Fit(float zoom, bool isLarge, Color haloColor)
    {
        sprite = isLarge ? large : small;
        halo.sprite = sprite + "_Halo";
        halo.color = haloColor;
        rect.scale = new(1 / zoom);
    }

    [Template(Prefix + "Player")] private static SceneObject Player() => Build("Player");
    [Template(Prefix + "Question")] private static SceneObject Question() => Build("Question");
    [Template(Prefix + "ZoneEnter")] private static SceneObject ZoneEnter() => Build("ZoneEnter");
    [Template(Prefix + "Portal")] private static SceneObject Portal() => Build("Portal");
    [Template(Prefix + "Enemy")] private static SceneObject Enemy() => Build("Enemy");
    [Template(Prefix + "Boss")] private static SceneObject Boss() => Build("Boss");
    [Template(Prefix + "Quest")] private static SceneObject Quest() => Build("Quest");
    [Template(Prefix + "Chest")] private static SceneObject Chest() => Build("Chest");
    [Template(Prefix + "Shop")] private static SceneObject Shop() => Build("Shop");
    [Template(Prefix + "InfoShop")] private static SceneObject InfoShop() => Build("InfoShop");
    [Template(Prefix + "Checkpoint")] private static SceneObject Checkpoint() => Build("Checkpoint");
    [Template(Prefix + "Altar")] private static SceneObject Altar() => Build("Altar");

    // Loot lies in heaps, so its marker stays small.
    [Template(Prefix + "PickableObj")] private static SceneObject PickableObj() => Build("PickableObj", grows: false);
    [Template(Prefix + "TestRI")] private static SceneObject Test() => Build("PickableObj", grows: false);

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
