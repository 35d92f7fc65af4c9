/// <summary>The Postman is loading up under the oak.</summary>
internal static class SortingOffice
{
    [Template("Scenes/SortingOffice")]
    private static SceneObject Scene() => StagedScene.Plan("SortingOffice", scene => AvatarEntrance.Stage(scene, nameof(ShubNiggurathAvatarBoss)));
}
