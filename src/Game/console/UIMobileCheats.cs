/*
 * Puts a hidden row of cheat buttons on the pause screen, with a transparent click area over the
 * hero's photograph that counts taps and finally shows the row. Make wires up both; the buttons
 * then call the static shortcuts, which act straight on the game's managers and the command sets
 * without passing through the console. Shortcuts that leave the room or zone are joined to the
 * resume action, which runs first.
 */
using Console;

/// <summary>Shortcuts for testers on a touch screen. Twenty taps on the hero's photograph in the pause bring them up.</summary>
public sealed class UIMobileCheats : Component
{
    private const int Taps = 20;
    private const int ButtonWidth = 100, Pitch = 104, Top = 24;     // pixels

    /// <summary>
    /// Isn't set back, so after the twentieth tap each further one shows the panel again.
    /// </summary>
    private int counter;

    /// <param name="resume">Closes the pause, for the shortcuts that move the hero.</param>
    public static void Make(SceneObject screen, SceneObject photograph, Action resume)
    {
        var panel = screen.Element("Cheats", rect => rect.Span());
        panel.SetActive(false);
        var cheats = panel.Add<UIMobileCheats>();
        (string Name, Action Act)[] shortcuts =
        [
            ("Unlock all", resume + OpenLevelsAndHeroes), ("God mode", GodeMode), ("Finish zone", resume + CompleteLevel),
            ("Whole map", OpenMap), ("To the boss", resume + ToBossRoom),
        ];
        // Centres the row on the middle button. With five shortcuts, place 0 starts at (0 - 2) *
        // 104 - 50 = -258 pixels, place 2 at -50 and place 4 at 158, which leaves gaps of 4
        // pixels.
        foreach (var (place, (name, act)) in shortcuts.Index())
            Widgets.Button(panel, (place - shortcuts.Length / 2) * Pitch - ButtonWidth / 2, Top, ButtonWidth, name, act, from: Spot.Upper)
                .isSelectedByPointing = false;

        var trigger = Widgets.Cover(photograph, Color.Transparent).Object;
        trigger.Add<EventTrigger>().triggers.Add(new(EventTriggerType.PointerClick) { callback = cheats.OpennCheats });
        UITouchModeCheker.ShowOnTouch(trigger);
    }

    /// <summary>
    /// Needs a loaded user profile, because UnlockAllHeros reads it without a test. The zone is
    /// completed last, after everything is unlocked.
    /// </summary>
    public static void OpenLevelsAndHeroes()
    {
        GamePlayStateManager.Inst!.SetPause(false);
        PlayerCommands.UnlockAllHeros();
        MissionCommands.UnlockAllZone();
        CompleteLevel();
    }

    /// <summary>
    /// Only switches the protection on; a second tap changes nothing. The console's p_godmode can
    /// switch it off.
    /// </summary>
    public static void GodeMode() => UnitPlayer.debugInvulnerability = true;

    public static void CompleteLevel() => GamePlayStateManager.Inst!.ZoneCompleted(NextZoneType.Save);

    public static void OpenMap() => MiniMap.Instance!.ShowAll(true, false);

    public static void ToBossRoom() => Room.JumpToBossRoom();

    public void OpennCheats()
    {
        if (++counter < Taps) return;
        Log.Info("The cheat panel is open");
        Object.SetActive(true);
    }

    protected override void Created()
    {
        if (GlobalInputManager.currentInputDeviceType != InputDeviceType.Touch) Object.SetActive(false);
    }
}
