/// <summary>Shelf Nine stands before the gap that it has left in the wall.</summary>
internal static class Bond
{
    [Template("Scenes/Bond")]
    private static SceneObject Scene() => StagedScene.Plan("Bond", scene => AvatarEntrance.Stage(scene, nameof(CthulhuAvatarBoss)));
}
