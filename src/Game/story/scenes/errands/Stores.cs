using GamePlayEvents;

/// <summary>Where spare parts are kept on ice. Three blocks can be broken, and each holds one that the <see cref="Opinion"/> wants.</summary>
internal static class Stores
{
    private const int BlockHealth = 6;

    private static readonly string[] Spares = ["Lens", "Cylinder", "Horn"];

    [Templates]
    private static IEnumerable<Template> Blocks() => Spares.Select(spare => new Template($"Props/Stores/{spare}", () =>
        RoomProperty.Build($"Stores/Frozen{spare}", BlockHealth, block =>
        {
            block.canBurn = false;
            block.remnants = "Decor/Stores/Shards";
            block.impactParticles = Template.Get("HitParticles/Ice");
            block.impactSound = "Stores/Chip";
            block.breakSound = "Props/Glass";
            block.Get<RoomItem>()!.isQuestObject = true;
            ShortVisual.Shine(block.Object, ShortVisual.Gold, radius: 2.6f, intensity: .6f);
        })));

    [Template("Scenes/Stores")]
    private static SceneObject Scene() => StagedScene.Plan("Stores", scene =>
    {
        var arrival = scene.Add(new EnterToRoomEventTrigger { gamePlayEvents = [scene.Event("Brass")] });
        foreach (string spare in Spares)
        {
            var block = scene.Find($"Props/Stores/{spare}").Get<RoomProperty>()!;
            var thawed = scene.Step(spare, showDone: () => { ShowBroken(block); arrival.isStarted = true; });
            var watch = scene.Add(new QuestRoomItemStateHelper { roomItem = block });
            watch.OnPropDestroyed += scene.Runs(spare, at: block.Object).Run;
            watch.OnPropDestroyed += thawed.ActivateFlag;
        }
    });

    private static void ShowBroken(RoomProperty block)
    {
        block.ShowRemnants();
        block.Object.SetActive(false);
        block.Get<RoomItem>()!.ResetQuestObject();
    }
}
