/*
 * Builds the queue scene around one window, whose isUsed flag decides whether the clerk still
 * calls. A repeating pause drives his calls, and both entering the room and stepping off the line
 * start that pause afresh. The areas beside the line send the hero back until the window shuts,
 * which switches them off.
 */
using GamePlayEvents;

/// <summary>A painted line winds through an empty hall to the only open window. A step beside it puts the hero back at its start.</summary>
internal static class CustomsQueue
{
    private const float CallPause = 7;                              // seconds

    [Template("Scenes/Queue")]
    private static SceneObject Scene() => StagedScene.Plan("Queue", scene =>
    {
        var window = scene.Usable<RoomObjectTrigger>("Props/Queue/Window");
        var offTheLine = scene.FindAll("Marks/Area");
        var errand = window.Object.Add(new MiniQuestHelper { miniQuestKey = "t1" });
        window.gamePlayEvents = [scene.Event("Clerk")];
        TheClerkKeepsOrder(scene, window, offTheLine);

        scene.Key("Queue.Served").OnActivate += CloseForTheDay;
        errand.OnOpen += CloseForTheDay;

        // Reached from the served key and from the errand helper, so either one leaves the window
        // shut and the hall free to cross.
        void CloseForTheDay()
        {
            window.Get<Animator>()!.SetFlag("Shut", true);
            foreach (var area in offTheLine) area.SetActive(false);
        }
    });

    private static void TheClerkKeepsOrder(StagedScene scene, RoomObjectTrigger window, SceneObject[] offTheLine)
    {
        var calls = scene.Says(window.Object, "KeepToTheLine", "Next", "Shoes", "Number");
        var rebuke = scene.Says(window.Object, "Back");
        var bell = scene.Runs("Bell", at: scene.Find("Marks/Spawn"));
        var start = scene.Add(new QuestChangePlayerPosition { points = scene.FindAll("Marks/Spawn") });
        var pause = scene.Every(CallPause);
        int call = 0;

        scene.Add<EnterToRoomEventTrigger>().OnEnterRoom += () =>
        {
            pause.Restart();
            if (!window.isUsed) calls.PlayMessages(0);
        };
        // Entry plays message 0, so the timed calls begin at 1: the order is 1, 2, 3, then 4 % 4 =
        // 0 again. The count is kept when the room is entered again.
        pause.OnWait += () => { if (!window.isUsed) calls.PlayMessages(++call % calls.messages.Length); };
        foreach (var area in offTheLine)
            area.Add<QuestTriggerHelper>().OnEnter += () =>
            {
                start.SetPosition(0);
                rebuke.PlayMessages(0);
                bell.Run();
                // Gives the rebuke a full seven seconds before the next call.
                pause.Restart();
            };
    }
}
