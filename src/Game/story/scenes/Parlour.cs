using GamePlayEvents;

/// <summary>A guest of an earlier dinner has taken his soup next door. He appears when the hero comes near, leaves a message, and goes.</summary>
internal static class Parlour
{
    private const float Near = 2.6f;                                // units
    private static readonly Vector2 BesideTable = new(1.1f, -.1f);

    [Template("Scenes/Parlour")]
    private static SceneObject Scene() => StagedScene.Plan("Parlour", scene =>
    {
        var table = scene.Find("Props/Parlour/Table");
        var near = table.Add(new PCDistanceTrigger { targetDistance = Near });
        var guest = SceneObject.Make("Spirit", table.parent, table.localPosition + BesideTable).Looking("Figures/Spirit").Approachable();
        guest.SetActive(false);
        guest.Get<GroundShadow>()!.enabled = false;
        guest.Get<RoomItem>()!.isQuestObject = false;
        guest.Add<SpriteInvisibilityHandler>();
        var spirit = guest.Add<Spirit>();
        var talk = guest.Add(new QuestDialogObject { dialogue = scene.Event("Guest") });
        var gone = scene.Step("Gone", showDone: () => { talk.Disabled(); spirit.appeared = spirit.disappeared = true; near.enabled = false; });
        var sigh = scene.Runs("Sigh", at: table);

        near.OnPCEnter += spirit.Appear;
        near.OnPCEnter += scene.Runs("Chime", at: table).Run;
        talk.events = [new(IAnswerCallback.Open, () => { talk.Disabled(); spirit.Disappear(); sigh.Run(); gone.ActivateFlag(); })];
    });
}
