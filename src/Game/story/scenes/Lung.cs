/// <summary>The Transfer's room. The stone hears of no death of the first form, so it is put out with the second.</summary>
internal static class Lung
{
    [Template("Scenes/Lung")]
    private static SceneObject Scene() => StagedScene.Plan("Lung", scene =>
    {
        var entrance = scene.Find("Marks/Area");
        var stone = scene.Find("Props/BossStone").Get<BossRoomStone>()!;
        entrance.Add(new TransferEntrance { bossCamSpeed = 2.5f, back2PlayerCamSpeed = 4, timeToShowBoss = 1.5f });
        scene.AfterBoss(() =>
        {
            entrance.SetActive(false);
            stone.OnBossDies();
        });
    });
}
