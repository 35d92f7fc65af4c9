/*
 * Builds the outro in code and then plays it from one routine. Build stacks the pictures in one
 * view, adds texts and a button to the screen, and hands them to an OutroController, whose steps
 * Timeline calls after fixed waits. Clouds and view are moved by animators from Glide, whose
 * frames report a share from 0 to 1 that a callback turns into a position.
 */
using System.Collections;

/// <summary>Morning over Lullmouth. The hill behind the town opens its small eyes, and the view rises to the large ones.</summary>
internal static class OutroScene
{
    [TextId] private const int OneVoiceLessText = 9120, NoSongText = 9123, GoodMorningText = 9121, MenuText = 9122;
    private const float CloudSeconds = 16, RiseSeconds = 8, StepsPerSecond = 60;

    // Pixels
    private const int Rise = 290, CloudWay = 330, SentenceFoot = 24, TextWidth = 400, GreetingTop = 92, ButtonTop = 128, ButtonWidth = 148;

    /// <summary>
    /// True while at least one god's death flag is 0. With all of them set it is false, and the
    /// sentence becomes NoSongText.
    /// </summary>
    private static bool IsAnybodyLeftToSing =>
        GodFlags.Gods.Any(god => GameAchievemntsController.data.GetIntValue(GodFlags.DeathOf(god)) == 0);

    [Scene(SceneLoader.Outro)]
    private static void Build()
    {
        SceneObject.Make("GlobalTime").Add<GlobalTime>();
        GameInitializer.InitGame();
        var screen = Widgets.Screen(SceneLoader.Outro, SceneInterface.Make()).Object;
        screen.siblingIndex = 0;
        Widgets.Cover(screen, Theme.Ink);
        // Every layer hangs in this view, so moving its rect moves the whole picture, while the
        // texts belong to the screen and stay put.
        var view = screen.Element("View", rect => rect.Put(0, -Rise, 0, 0, Spot.Middle));
        Layer("Outro/Sky");
        Layer("Outro/Sleeper");
        var eyes = Layer("").Object.Add(new Animator { look = Sprites.GetLook("Outro/Eyes") });
        eyes.Sounded += sound => SoundManager.PlayAt(default, SoundClip.Get(sound));
        UiRect left = Layer("Outro/Cloud0").rect, right = Layer("Outro/Cloud2").rect;
        Layer("Outro/Town");

        var ending = screen.Element<GroupOpacity>("Ending", group => group.rect.Span());
        var greeting = Widgets.Text(ending.Object, -TextWidth / 2, GreetingTop, TextWidth, "", Theme.Strong, Spot.Upper, TextStyle.Outline, Spot.Middle);
        greeting.Says(GoodMorningText).textSize = 2;
        var sentence = Widgets.Label(screen, 0, -SentenceFoot, "", from: Spot.Lower).Says(IsAnybodyLeftToSing ? OneVoiceLessText : NoSongText);
        // The label's parent carries the image behind the text; the controller fades both
        // together.
        var ground = sentence.Object.parent!.Get<Image>()!;
        ground.rect.pivot = Spot.Lower;
        var outro = screen.Add(new OutroController
        {
            cthulhu = eyes,
            cloud = Glide(screen, trigger: null, CloudSeconds, share =>
            {
                // The right cloud ends 330 pixels from its start, and the left one mirrors it.
                right.anchoredPosition = new(share * CloudWay * Ui.UnitsPerPixel, 0);
                left.anchoredPosition = -right.anchoredPosition;
            }),
            cam = Glide(screen, "MoveToEnd", RiseSeconds, share => view.Get<UiRect>()!.anchoredPosition = new(0, (1 - share) * Rise * Ui.UnitsPerPixel)),
            firstMessage = sentence,
            firstGround = ground,
            secondMessage = ending,
            groupButtons = screen.Add<UISelectionInputGroup>(group => group.isE = true),
        });
        // The button comes after the controller because it calls its LoadMainMenu, which ignores
        // presses until the second message has faded in.
        outro.groupButtons.InitSelectGroup(
            Widgets.Button(ending.Object, -ButtonWidth / 2, ButtonTop, ButtonWidth, "", outro.LoadMainMenu, from: Spot.Middle).Says(MenuText));
        Template.Get("Audio/SoundManager").Make();
        outro.StartRoutine(Timeline(outro));

        Image Layer(string sprite) => Widgets.Mark(view, sprite, 0, 0, Spot.Middle);
    }

    private static IEnumerator Timeline(OutroController outro)
    {
        yield return null;                                          // the sound manager has started by then
        SoundManager.Instance!.StartMusic(SoundClip.Get("Music/Outro"));
        SoundManager.Instance.PlayAmbience(SoundClip.Get("Ambience/Quay"));
        // Counted from the music, the eyes open at 4 seconds, the first message starts at 5 and
        // the view rises at 8. With the controller's default times the message is gone at about
        // 13, and the second starts at 18.
        yield return Wait.Seconds(4);
        outro.ActivateCthulhu();
        yield return Wait.Seconds(1);
        outro.ShowFirstMessage();
        yield return Wait.Seconds(3);
        outro.MoveToEnd();
        yield return Wait.Seconds(RiseSeconds + 2);
        outro.ShowSecondMessage();
    }

    /// <summary>An animator without pictures that reports an eased share of its way. Without a trigger it starts when it is enabled.</summary>
    private static Animator Glide(SceneObject screen, string? trigger, float seconds, Action<float> move)
    {
        // For 8 seconds this gives 480 steps and 481 frames, so the step runs from 0 to 480 and
        // the last frame reports exactly 1.
        int steps = (int)(seconds * StepsPerSecond);
        var look = new LookData
        {
            rows = { new() { kind = trigger == null ? ParameterKind.Always : ParameterKind.Trigger, parameter = trigger ?? "", clip = "Move" } },
            clips = { ["Move"] = new() { frames = [.. Enumerable.Range(0, steps + 1).Select(_ => new FrameData { seconds = 1 / StepsPerSecond })] } },
        };
        var animator = SceneObject.Make("Glide", screen).Add(new Animator { look = look, enabled = trigger != null });
        // The cast avoids integer division, which would give 0 until the last step. Step 120 of
        // 480 is 0.25, eased to about 0.16.
        animator.Showed += (_, step) => move(Microsoft.Xna.Framework.MathHelper.SmoothStep(0, 1, step / (float)steps));
        return animator;
    }
}
