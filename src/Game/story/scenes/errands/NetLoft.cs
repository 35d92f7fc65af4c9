/// <summary>The boy from the <see cref="Doorstep"/> has set out a seat for each house of his street. Given his coat, he runs off behind the nets.</summary>
internal static class NetLoft
{
    public const string BoyPath = "Props/NetLoft/Boy";

    private const float CallHeight = .9f;                           // units

    [Template(BoyPath)]
    private static SceneObject Boy()
    {
        var made = new SceneObject("Boy").Looking("Figures/Boy").Approachable().Solid();
        return made.Add(new LostBoy
        {
            sourceKey = "NetLoft.Boy", outline = made.Get<SpriteOutline>(), spriteRenderer = made.Get<SpriteView>()!, animator = made.Get<Animator>()!,
            boxCollider = made.Get<BoxCollider>()!, capsuleCillider = made.Get<CapsuleCollider>()!,
            messageAnchor = made.Child("Remarks", anchor => anchor.Add(new AnchorInView(CallHeight))),
        }).Object;
    }

    [Template("Scenes/NetLoft")]
    private static SceneObject Scene() => StagedScene.Plan("NetLoft", scene =>
    {
        var boy = scene.Find(BoyPath).Get<LostBoy>()!;
        boy.mother = Template.Get(Doorstep.MotherPath).Get<FranticMother>()!;
        boy.gameEvent = scene.Event("Boy");
        boy.messages = scene.Remarks("Here", "Seats", "Cold");
        boy.colorMessage = scene.Event<GamePlayEvents.ShowPlayerTextEvent>("Here").color;
        boy.qHelper = scene.Step("Found", showDone: () =>
        {
            boy.isActiveBoy = false;
            boy.Deactivate();
            foreach (var room in ZoneManager.Instance!.roomCatalog) room.Object.GetBelow<FranticMother>(inactive: true)?.Activate();
        });
    });
}
