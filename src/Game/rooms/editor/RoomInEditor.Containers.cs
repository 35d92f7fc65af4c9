/// <summary>The edited room's containers, and the markers of the hero's start and of the portal.</summary>
public sealed partial class RoomInEditor
{
    private const string HeroMarker = "CharacterPosition/Detective", PortalMarker = "PortalPosition/Portal";
    private const float HeroRadius = .3f, PortalRadius = .7f;       // units

    // Each shows its container, and is null when that is empty.
    public SceneObject[]? enemies => ChildrenOf(enemiesContainer);
    public SceneObject[]? roomProps => ChildrenOf(roomPropsContainer);
    public SceneObject[]? objects => ChildrenOf(objectsContainer);

    public Vector2 playerIniCoord { get => Object.Find(HeroMarker)!.localPosition; set => Object.Find(HeroMarker)!.localPosition = value; }
    public Vector2 portalCoord { get => Object.Find(PortalMarker)!.localPosition; set => Object.Find(PortalMarker)!.localPosition = value; }

    private SceneObject[] placedContainers => [roomPropsContainer, enemiesContainer, objectsContainer];

    public SceneObject ToggleDisplayPlayerIniCoord(bool isShown) => Toggle(HeroMarker, isShown);

    public SceneObject ToggleDisplayPortalCoord(bool isShown) => Toggle(PortalMarker, isShown);

    public static void ShowContainer(SceneObject container) => container.SetActive(true);

    public static void HideContainer(SceneObject container) => container.SetActive(false);

    public void ShowObjs() => Array.ForEach(placedContainers, ShowContainer);

    public void HideObjs() => Array.ForEach(placedContainers, HideContainer);

    public void HideWalls() => Array.ForEach([wallsContainer, borderContainer], HideContainer);

    public void HideAll()
    {
        Array.ForEach([floorContainer, doorContainer], HideContainer);
        HideWalls();
        HideObjs();
    }

    /// <summary>Also takes away the room's picture and its collider, which lie on the containers themselves.</summary>
    public static void ClearContainer(SceneObject? container)
    {
        if (container == null) return;
        foreach (var child in container.children.ToArray()) child.Destroy();
        container.Get<RoomPicture>()?.Remove();
        container.Get<ChainCollider>()?.Remove();
    }

    public void ClearContainers(bool clearObjs)
    {
        foreach (var container in ContainerNames.Select(Object.Find)) if (clearObjs || !placedContainers.Contains(container)) ClearContainer(container);
    }

    public void ClearLevel() => Array.ForEach([roomPropsContainer, enemiesContainer], ClearContainer);

    public void FindContainers()
    {
        GenerateContainers();
        foreach (var container in ContainerNames.Select(Object.Find)) if (container!.Get<EditorContainer>() == null) container.Add<EditorContainer>();
    }

    private void DisallowEditContainers()
    {
        foreach (var child in Object.children) child.Get<EditorContainer>()?.DisallowEditing();
    }

    private static SceneObject[]? ChildrenOf(SceneObject container)
    {
        ShowContainer(container);
        return container.children.Where(child => child.exists).ToArray() is { Length: > 0 } children ? children : null;
    }

    private SceneObject Toggle(string path, bool isShown)
    {
        var marker = Object.Find(path)!;
        marker.SetActive(isShown);
        return marker;
    }

    private void AddMarks()
    {
        foreach (var (path, color, radius) in new[] { (HeroMarker, Color.Gold, HeroRadius), (PortalMarker, Color.Violet, PortalRadius) })
        {
            var names = path.Split('/');
            var pen = SceneObject.Make(names[1], SceneObject.Make(names[0], Object)).Add<DebugPen>();
            pen.Circle(color, Vector2.Zero, radius);
            pen.Cross(color, Vector2.Zero, radius);
            pen.Object.SetActive(false);
        }
    }

    private void ShowMarks(RoomConfig design)
    {
        playerIniCoord = design.playerIniCoord;
        portalCoord = design.portalCoord;
        ToggleDisplayPlayerIniCoord(design.setPlayerCoord);
        ToggleDisplayPortalCoord(design.setPortalCoord);
    }
}
