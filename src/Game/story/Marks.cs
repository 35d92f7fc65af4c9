/// <summary>Invisible anchors that a room's map places for its <see cref="StagedScene"/>.</summary>
internal static class Marks
{
    [Template("Marks/Camera")] private static SceneObject Camera() => new("Camera mark");
    [Template("Marks/Spawn")] private static SceneObject Spawn() => new("Spawn mark");
    [Template("Marks/Route")] private static SceneObject Route() => new("Route mark");

    /// <summary>A trigger of one tile, which the map scales.</summary>
    [Template("Marks/Area")]
    public static SceneObject Area()
    {
        var area = new SceneObject("Area mark") { layer = Layers.NoRaycast };
        area.Add<BoxCollider>(box =>
        {
            box.size = Vector2.One;
            box.isTrigger = true;
        });
        return area;
    }

    /// <summary>An area from which the view looks ahead, up into the room.</summary>
    [Template("Marks/LookAhead")]
    private static SceneObject LookAhead()
    {
        var area = Area();
        area.Add<CameraOffsetTrigger>(trigger => trigger.cameraOffset = new(0, 1.5f));
        return area;
    }
}
