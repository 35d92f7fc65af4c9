/// <summary>What the map of the zone knows: which things are marked on it, and whether all rooms are revealed. It has no window.</summary>
public sealed class MiniMap : Component
{
    public enum MapObjType { None = 0, Shop = 1, InfoShop = 2, Chest = 3, Pickable = 4, Quest = 5, Checkpoint = 6, Altar = 7 }

    public readonly Dictionary<SceneObject, MapObjType> mappedObjs = [];

    public static MiniMap? Instance { get; private set; }

    /// <summary>The full map fills the screen.</summary>
    public bool IsShowing { get; internal set; }

    public bool isShowingAll { get; private set; }

    public void ShowAll(bool state) => isShowingAll = state;

    public void AddPickableObj(SceneObject lying) => mappedObjs.TryAdd(lying, MapObjType.Pickable);

    public void AddQuestObject(SceneObject goal) => mappedObjs.TryAdd(goal, MapObjType.Quest);

    public void RemoveObject(SceneObject marked) => mappedObjs.Remove(marked);

    protected override void Created() => Instance = this;

    [Overlay(SceneLoader.GamePlay)]
    private static void Make(SceneObject root) => root.Add<MiniMap>();

    [Reset]
    private static void Reset() => Instance = null;
}
