/// <summary>The Keeper waits under his lens. Its beam goes round the floor for as long as he lives.</summary>
internal static class Lamproom
{
    [Template("Scenes/Lamproom")]
    private static SceneObject Scene() => StagedScene.Plan("Lamproom", scene =>
    {
        var beam = scene.Find("Objects/Lamproom/Beam");
        beam.Add<Spinner>();
        var painted = beam.Get<FloorPicture>()!;
        painted.enabled = false;                                    // a picture that is painted into the floor can't turn
        beam.Add(new SpriteView(painted.sprite, "FloorStains") { isLit = false });
        AvatarEntrance.Stage(scene, nameof(DagonAvatarBoss), showDone: () => beam.SetActive(false));
    });
}
