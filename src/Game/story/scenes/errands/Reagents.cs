using GamePlayEvents;

/// <summary>The dispensary. Its machine fills the syringe for the body in <see cref="Slab"/>.</summary>
internal static class Reagents
{
    private const string Syringe = "Props/Reagents/Syringe";

    [Template("Scenes/Reagents")]
    private static SceneObject Scene() => StagedScene.Plan("Reagents", scene =>
    {
        var still = StagedScene.MarkAsGoal(scene.Find("Props/Reagents/Machine"));
        var clamp = PropPicture.Show(still.Child("Syringe"), Syringe + " 1", "Player");
        var machine = still.Add(new ReagentFillMachine
        {
            spriteRenderer = clamp, syringeFilling = Syringe + " 3", syringeFilled = Syringe + " 1",       // once full it drops
            gameEvent = scene.Event("Directions"), dropFilledSyringe = scene.Event("Filled"),
        });
        clamp.Join(still.Get<SpriteView>()!);

        machine.questStatusHelper = scene.Step("Filled", showDone: machine.Activated);
        var pump = still.Add(new AnimationBoolKeySetter { animator = still.Get<Animator>() });
        machine.OnFilling += () => { clamp.sprite = Syringe + " 2"; pump.SetTrueKey("Pump"); };
        machine.OnFilled += () => pump.SetFalseKey("Pump");
        machine.OnFilled += scene.Runs("OnTheFloor").Run;
        NoSaveLosesTheSyringe(scene, machine);
    });

    /// <summary>A checkpoint in the middle of the filling has taken the empty syringe, so the continued zone still owes the full one.</summary>
    private static void NoSaveLosesTheSyringe(StagedScene scene, ReagentFillMachine machine)
    {
        var delivered = scene.Add(new QuestStatusHelper { questKey = "Reagents.Delivered" });
        machine.OnFilled += delivered.ActivateFlag;
        scene.Add<EnterToRoomEventTrigger>().OnEnterRoom += () =>
        {
            if (machine.canBeInteracted || delivered.isActivate) return;
            machine.dropFilledSyringe!.Run(machine);
            delivered.ActivateFlag();
        };
    }
}
