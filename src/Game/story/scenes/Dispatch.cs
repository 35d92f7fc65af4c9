/// <summary>The packing machine has a jar in the hero's size. When the mount is dead it posts him to the Station.</summary>
internal static class Dispatch
{
    private const float JarHeight = 1.5f;                           // units above the plate
    private static readonly Vector2 Reach = new(2, 1.4f);           // units

    [Template("Scenes/Dispatch")]
    private static SceneObject Scene() => StagedScene.Plan("Dispatch", scene =>
    {
        var packer = scene.Find("Props/Dispatch/Packer");
        var plate = scene.Find("Objects/Dispatch/Plate");
        var jar = plate.Child("Jar", hook => hook.localPosition = new(0, JarHeight));
        PropPicture.Show(jar, "Props/Dispatch/Jar", "Effects");
        var lift = plate.Add(new JarLift { jar = jar });
        var machine = scene.Add<BrainMachineController>();
        var dark = scene.Delay(UIFade.TransitionTime);
        var counter = scene.WayOutAt(packer, Reach, calls: ["Next"], dialogue: "Offer", then: lift.Collect);

        lift.OnLower += scene.Runs("Lower", at: plate).Run;
        lift.OnSeal += scene.Runs("Seal", at: plate).Run;
        lift.OnSeal += scene.Says(packer, "ThisSideUp").PlayRandomMessage;
        lift.OnLift += scene.Runs("Lift", at: plate).Run;
        lift.OnGone += () => { machine.FadeScreen(); dark.StartWait(); };
        dark.OnWait += machine.LoadNextZone;
        scene.CountsAsBoss(scene.Find("Spawn/TwistedMount").Get<MonsterSpawnPoint>()!);
        scene.OpenAfterBoss(counter);
        scene.AfterBoss(showDone: () => packer.Get<Animator>()!.SetFlag("Open", true));
    });
}
