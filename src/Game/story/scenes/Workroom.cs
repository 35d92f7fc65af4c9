/// <summary>The Seamstress among her dress forms. When she has made her bow, they return it.</summary>
internal static class Workroom
{
    [Template("Scenes/Workroom")]
    private static SceneObject Scene() => StagedScene.Plan("Workroom", scene =>
    {
        var floor = scene.Find("Marks/Area");
        var forms = scene.FindAll("Props/Workroom/DressForm");
        floor.Add(new SpiderBossEntrance { bossCamSpeed = 3, back2PlayerCamSpeed = 4 });
        scene.HelpersDieWithBoss();
        scene.AfterBoss(() =>
        {
            floor.SetActive(false);
            foreach (var form in forms) form.Get<Animator>()!.SetFlag("Bow", true);
        });
    });
}
