using GamePlayEvents;

/// <summary>The midwife has lent out a hand and a foot. Two small graves give them back, and for one of each her chest gives up the parish book.</summary>
internal static class Registry
{
    [Template("Scenes/Registry")]
    private static SceneObject Scene() => StagedScene.Plan("Registry", scene =>
    {
        var chest = scene.Usable<QuestCloseObject>("Props/Registry/Chest");
        chest.closeEvent = scene.Event("Midwife");
        chest.events = [scene.Event("Reward")];
        chest.OnOpen += RaiseLid;
        chest.Object.Add(new MiniQuestHelper { miniQuestKey = "w1" }).OnOpen += RaiseLid;
        Bury(scene, chest, "Hand");
        Bury(scene, chest, "Foot");

        void RaiseLid() => chest.Get<Animator>()!.SetFlag("Open", true);
    });

    /// <summary>The Witch may throw all her bones away; then the grave finds one more.</summary>
    private static void Bury(StagedScene scene, QuestCloseObject chest, string limb)
    {
        var grave = scene.Usable<UseRoomObjectEventTrigger>($"Props/Registry/{limb}Grave");
        grave.gamePlayEvents = [scene.Event("Three" + limb)];
        grave.OnUse += scene.Step(limb, showDone: grave.Open).ActivateQuest;
        scene.Spare("Bone" + limb, "Spare" + limb, at: grave.Object, isDue: () => grave.isUsed && !chest.isOpen);
    }
}
