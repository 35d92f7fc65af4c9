/// <summary>The Usher waits in the spotlight, which goes out with him.</summary>
internal static class Auditorium
{
    [Template("Scenes/Auditorium")]
    private static SceneObject Scene() => StagedScene.Plan("Auditorium", scene =>
        AvatarEntrance.Stage(scene, nameof(NyarlathotepAvatarBoss), showDone: () => scene.Find("Objects/Spot").SetActive(false)));
}
