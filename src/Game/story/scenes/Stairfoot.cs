/// <summary>The Caretaker's room. The lodgers whom it has called in die with it.</summary>
internal static class Stairfoot
{
    [Template("Scenes/Stairfoot")]
    private static SceneObject Scene() => StagedScene.Plan("Stairfoot", scene =>
    {
        var entrance = scene.Find("Marks/Area");
        entrance.Add(new ShoggothBossRoomEnter { bossCamSpeed = 2.5f, back2PlayerCamSpeed = 4 });
        scene.HelpersDieWithBoss();
        scene.AfterBoss(() => entrance.SetActive(false));
    });
}
