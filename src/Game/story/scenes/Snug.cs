/// <summary>A sitting room built into the ice, almost right. The Uncle invites the hero over until he is spoken to, and gets up when he is found out.</summary>
internal static class Snug
{
    private const float RemarkPause = 5;                            // seconds
    private const float HintReach = 2.4f;                           // units
    private static readonly Vector2 Seat = new(0, -.1f);            // units from the middle of the chair to his slippers

    [Template("Scenes/Snug")]
    private static SceneObject Scene() => StagedScene.Plan("Snug", scene =>
    {
        var chair = scene.Find("Props/Snug/Chair");
        var upholstery = chair.Get<SpriteView>()!;
        var sitter = chair.Child("Uncle", figure =>
        {
            figure.localPosition = Seat;
            PropPicture.Show(figure, "Figures/Uncle", "Player");
        });
        sitter.Get<Animator>()!.Sounded += sound => SoundManager.PlayAt(chair.position, SoundClip.Takes(sound));
        chair.Get<RoomItem>()!.isQuestObject = true;
        var uncle = chair.Add(new MiGoInDisguise
        {
            mainSprite = upholstery,
            outline = chair.Add(new SpriteOutline { color = PickableObject.Gold }),
            gameEvent = scene.Event("Uncle"),
            animator = sitter.Get<Animator>()!,
            emptyChair = "Props/Snug/EmptyChair 1",
            migoBossTemplate = Template.Get("Enemies/MigoBoss"),
            migoBossSpawnPos = scene.Find("Marks/Spawn"),
        });
        var invitations = scene.Says(chair, "ComeIn", "Grown", "Draught");
        int said = 0;
        var hint = Template.Get("Hints/Talk").Make(scene.room.objectsContainer, chair.position);
        hint.localScale = new(HintReach);
        scene.Every(RemarkPause).OnWait += () =>
        {
            if (!uncle.isOpen) invitations.PlayMessages(said++ % invitations.messages.Length);
        };
        scene.LockUntilBossDown();
        scene.AfterBoss(() =>
        {
            uncle.ShowGone();
            hint.SetActive(false);
        });
    });
}
