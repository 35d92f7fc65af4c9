using GamePlayEvents;

/// <summary>Six spectators sit still through any fight, until one of them is hit.</summary>
internal static class Stalls
{
    private static readonly Vector2 IntoSeat = new(0, -.42f);       // units

    /// <summary>He stands up before his row, so only his picture is in the seat.</summary>
    [Template("Figures/Spectator")]
    private static SceneObject Spectator()
    {
        var figure = EnemyNPC.Build("Figures/Spectator", Template.Get("Enemies/NewCultistMelee"));
        figure.Find("Picture")!.localPosition += IntoSeat;
        figure.Get<BoxCollider>()!.offset = IntoSeat;
        return figure;
    }

    [Template("Scenes/Stalls")]
    private static SceneObject Scene() => StagedScene.Plan("Stalls", scene =>
    {
        var spectators = scene.FindAll("Figures/Spectator");
        var audience = SceneObject.Make("Audience", spectators[0].parent).Add<HetterHelper>();
        var woken = scene.Step("Woken", showDone: () => Array.ForEach(spectators, seated => seated.SetActive(false)));
        var first = spectators[0].Get<EnemyNPC>()!;

        scene.Add<EnterToRoomEventTrigger>().OnEnterRoom += audience.StartEnterHeroInRoo;
        first.OnSpawnEnemy += woken.ActivateQuest;
        first.OnSpawnEnemy += scene.Runs("Hush", at: scene.Find("Objects/Stalls/Beam")).Run;
        foreach (var (number, seated) in spectators.Index()) seated.GetBelow<Animator>()!.SetFlag("Stares", number % 2 == 1);
    });
}
