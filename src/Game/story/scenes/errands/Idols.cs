using GamePlayEvents;
using ZoneGeneration;

/// <summary>Five idols stand in shallow water. Four are real and cost mind; the one without a reflection fades at a touch, and its plinth opens.</summary>
internal static class Idols
{
    private const float Fades = 1.4f;                               // seconds

    private static readonly string[] Pieces = ["Nightcap", "Candle", "Clock", "Pillow", "Bear"];

    [Template("Scenes/Idols")]
    private static SceneObject Scene() => StagedScene.Plan("Idols", scene =>
    {
        var idols = Array.ConvertAll(Pieces, piece => scene.Usable<IdolOfCthulhu>("Props/Idols/" + piece));
        var dreamt = idols[(uint)(ZoneGenerator.Instance?.RandomSeed ?? 0) % idols.Length];         // the same in a continued zone
        dreamt.Object.GetBelow<SpriteReflection>(inactive: true)!.Object.SetActive(false);
        foreach (var idol in idols) idol.gameEvent = scene.Event("Riddle");

        var plinth = SceneObject.Make("Plinth", dreamt.Object).Add(new QuestCloseObject { events = [scene.Event("Reward")] });
        var errand = plinth.Object.Add(new MiniQuestHelper { miniQuestKey = "t4" });
        var fading = scene.Delay(Fades);
        var bite = scene.Runs("Real");
        var found = scene.Step("Found", showDone: Dispel);

        scene.Key("Idols.Heard").OnActivate += SayItShorter;
        scene.Key("Idols.Touch").OnActivate += SayItShorter;
        scene.Key("Idols.Touch").OnActivate += () => { if (EventDialogManager.currentSender == dreamt) found.ActivateQuest(); else bite.Run(); };
        found.OnActivate += fading.StartWait;
        fading.OnWait += () => { if (!plinth.isOpen) plinth.Open(); };
        errand.OnOpen += Dispel;

        void SayItShorter()
        {
            foreach (var idol in idols) idol.gameEvent = scene.Event("Again");
        }

        void Dispel()
        {
            dreamt.Get<Animator>()!.SetFlag("Open", true);
            foreach (var idol in idols)
            {
                idol.isActive = true;
                idol.SetRoomItemField(false);
            }
        }
    });
}
