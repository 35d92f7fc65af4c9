/// <summary>A lit room for the eye: what the picture layer can do, in one place.</summary>
internal static class RoomTest
{
    [Scene("RoomTest")]
    private static void Build()
    {
        SceneObject.Make("Pillar").Add<SpriteView>(v => v.sprite = "Props/Pillar");
    }
}
