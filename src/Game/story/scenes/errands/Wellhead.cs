/// <summary>A dry well with ninety feet of rope. Each of three turns of the winch costs some mind, and the last brings up the bucket.</summary>
internal static class Wellhead
{
    private const int Turns = 3;
    private const float Winding = 1.2f, Rising = 4.6f;              // seconds
    private const float GlowRadius = 4.5f, BeforeRope = .01f;       // units
    private const float GlowByTurn = .35f;

    [Template("Scenes/Wellhead")]
    private static SceneObject Scene() => StagedScene.Plan("Wellhead", scene =>
    {
        var winch = scene.Usable<QuestDialogObject>("Props/Wellhead/Well");
        var drum = winch.Get<Animator>()!;
        var rope = scene.Add(new QuestChangeSprite
        {
            spriteRenderer = Overlay(winch, "Props/Wellhead/Rope 1"), sprites = PropPicture.Frames("Props/Wellhead/Rope", Turns + 1),
        });
        var glow = winch.Object.Child("Glow", shaft => ShortVisual.Shine(shaft, ShortVisual.Violet, GlowRadius, intensity: 0)).Get<LightSource>()!;
        var strain = scene.Runs("Strain", at: winch.Object);
        int made = 0;
        QuestStatusHelper[] early = [.. Enumerable.Range(1, Turns - 1).Select(turn => scene.Step($"Turn{turn}", showDone: () => Show(turn)))];
        var haul = TheBucketComesUp(scene, winch, showDone: () => Show(Turns));

        winch.events = [new("Turn", Turn)];
        drum.Raised += _ => drum.SetFlag("Turn", false);
        Show(0);

        void Turn()
        {
            strain.Run();
            drum.SetFlag("Turn", true);
            if (made < early.Length) early[made].ActivateQuest();
            else haul();
        }

        void Show(int turns)
        {
            made = Math.Max(made, turns);
            rope.ChangeSprite(made);
            glow.intensity = made * GlowByTurn;
            if (made < Turns) winch.dialogue = scene.Event($"Winch{made + 1}");
            else winch.Disabled();
        }
    });

    /// <returns>What starts the scene of the last turn.</returns>
    private static Action TheBucketComesUp(StagedScene scene, QuestDialogObject winch, Action showDone)
    {
        var bucket = Overlay(winch, "Props/Wellhead/Bucket").Object.Add(new QuestCloseObject { events = [scene.Event("Reward")] });
        var errand = bucket.Object.Add(new MiniQuestHelper { miniQuestKey = "g4" });
        var hero = scene.Add(new QuestInputHeroControl { isDuplicateDisableInput = true });
        var shelter = scene.Add(new QuestPlayerInvisibility { setInvisibility = true, setInvulnerability = true });
        var camera = scene.Add(new QuestCameraFocusHelper { target = winch.Object, speed = 2 });
        var shudder = scene.Add(new QuestVibration { vibrationSetting = new(.5f, Winding) });
        var tug = scene.Delay(Winding);
        var rise = scene.Delay(Rising);
        var clip = bucket.Get<Animator>()!;
        bucket.Get<SpriteView>()!.nearer += BeforeRope;
        clip.Sounded += sound => SoundManager.PlayAt(bucket.position, SoundClip.Takes(sound));

        tug.OnWait += () => { showDone(); shudder.OnVibration(); clip.SetTrigger("Rise"); winch.Get<Animator>()!.SetFlag("Turn", true); };
        rise.OnWait += () => { camera.ReturnToPlayerFocus(); shelter.ReturnOldValues(); hero.EnableInput(); clip.SetTrigger("Up"); bucket.Open(); };
        errand.OnOpen += () => { showDone(); clip.SetTrigger("Up"); };
        return () => { winch.Disabled(); hero.DisableInput(); shelter.SetValues(); camera.FocusOnTarget(); tug.StartWait(); rise.StartWait(); };
    }

    private static SpriteView Overlay(Component well, string picture)
    {
        var view = PropPicture.Show(well.Object.Child(Resources.NameOf(picture)), picture, "Player");
        view.Join(well.Get<SpriteView>()!);
        return view;
    }
}
