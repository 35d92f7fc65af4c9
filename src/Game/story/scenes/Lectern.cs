/// <summary>The book from which the night lecture was read. Its ninth page can be read only in the dark.</summary>
internal static class Lectern
{
    [Template("Scenes/Lectern")]
    private static SceneObject Scene() => StagedScene.Plan("Lectern", scene =>
    {
        var book = scene.Find("Props/Lectern/Book");
        book.Add(new SpriteOutline { color = PickableObject.Gold });
        book.Add(new Necronomicon { startDialogue = scene.Event("ReadOn") });
    });
}
