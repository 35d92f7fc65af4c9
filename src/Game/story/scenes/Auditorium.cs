/// <summary>The Usher waits in the spotlight, which goes out with him. Then the lecturer is at his desk, and ends the evening when he is asked.</summary>
internal static class Auditorium
{
    private static readonly Vector2 Reach = new(1.6f, 1.6f), BehindDesk = new(0, .15f);      // units
    private const float AboveLecturer = 2;                          // units

    [Template("Scenes/Auditorium")]
    private static SceneObject Scene() => StagedScene.Plan("Auditorium", scene =>
    {
        AvatarEntrance.Stage(scene, nameof(NyarlathotepAvatarBoss), showDone: () => scene.Find("Objects/Auditorium/Spot").SetActive(false));
        TheLectureEnds(scene);
    });

    private static void TheLectureEnds(StagedScene scene)
    {
        var desk = scene.Find("Props/Auditorium/Desk");
        var lecturer = SceneObject.Make("Lecturer", desk, BehindDesk).Looking("Figures/Lecturer");
        desk.Child("Remarks", anchor => anchor.Add(new AnchorInView(AboveLecturer)));
        var pharaoh = scene.Add<BlackPharaohHelper>();
        var house = lecturer.Add(new HouseLights
        {
            rows =
            [
                [.. scene.FindAll("Props/Auditorium/Column"), scene.Find("Props/Auditorium/Lantern")],
                [.. scene.FindAll("Walls/Stalls/Loge"), .. scene.FindAll("Props/Footlight")],
                [scene.Find("Walls/Auditorium/Screen")],
            ],
        });
        var question = scene.WayOutAt(desk, Reach, calls: ["Questions", "Hand", "Silence"], dialogue: "Lecturer", then: house.PutOut);

        house.OnCue += () => lecturer.Get<Animator>()!.SetTrigger("Cue");
        house.OnCue += scene.Says(desk, "Lights").PlayRandomMessage;
        house.OnSwitch += scene.Runs("Switch", at: desk).Run;
        house.OnDark += pharaoh.InFade;
        house.OnDark += scene.Runs("Applause", at: desk).Run;
        house.OnEnd += pharaoh.FinishedZone;
        scene.OpenAfterBoss(lecturer, question);
    }
}
