/// <summary>The letter box of the wood reads all that it gets. For the bundle from the <see cref="PostRoad"/> it hands out a parcel nobody fetched.</summary>
internal static class LetterBox
{
    private const float CallPause = 9;                              // seconds

    [Template("Scenes/LetterBox")]
    private static SceneObject Scene() => StagedScene.Plan("LetterBox", scene =>
    {
        var box = scene.Usable<QuestCloseObject>("Props/LetterBox/Box");
        var calls = scene.Says(box.Object, "Collections", "AllRead");
        var beside = scene.Find("Marks/Spawn");
        box.closeEvent = scene.Event("Notice");
        box.events = [scene.Event("Reply")];
        box.OnOpen += scene.Runs("Reward", at: beside).Run;
        box.OnOpen += OpenHatch;
        box.Object.Add(new MiniQuestHelper { miniQuestKey = "w2" }).OnOpen += OpenHatch;
        scene.Every(CallPause).OnWait += () => { if (!box.isOpen) calls.PlayRandomMessage(); };
        scene.Spare("Love_Letters", "ThirdPost", at: beside, isDue: () => !box.isOpen);

        void OpenHatch() => box.Get<Animator>()!.SetFlag("Open", true);
    });
}
