/*
 * Offers console commands that act on the running program rather than on the hero or the zone.
 * Register ties each name to a static method that takes the text behind the name and returns the
 * answer. F6 reaches the reload through the same method, with an empty text. Methods that return
 * an empty text have no answer of their own to show.
 */
using StorePlatfroms;

namespace Console;

/// <summary>Commands for the program as a whole: reloading, quitting, the frame rate and the store's achievements.</summary>
public sealed class GameCommands : CommandSet
{
    protected override void Register()
    {
        Talvex.AddCommand("reload_current_scene", "Reload game ", ReloadGame);
        Talvex.AddCommand("exit_game", "Exit game", ExitGame);
        Talvex.AddCommand("show_frame_rate", "Show FPS", ShowFrameRate);
        Talvex.AddCommand("set_frame_rate", "Set target frame rate", SetFrameRate);
        Talvex.AddCommand("reset_achivement", "Reset achivement progress", ResetAchievement);
        Talvex.AddCommand("activate_mini_quest_on_level", "add achivement progress mini quest", AnlockMiniQuest);
    }

    protected override void CheckHotkeys()
    {
        // Unlike the hotkeys for the hero and the rooms, this one doesn't ask whether the console
        // is open or a zone exists.
        if (Devices.WasPressed(Key.F6)) ReloadGame("");
    }

    /// <summary>Nobody is told of the change of scene, and no screen is hidden first.</summary>
    private static string ReloadGame(string param)
    {
        Scenes.Load(Scenes.Current);
        return "Reload scene successful";
    }

    private static string ExitGame(string param)
    {
        Game.Exit();
        return "exit successful";
    }

    private static string ShowFrameRate(string param)
    {
        UIFrameRate.Inst.SetActiveFrameView();
        return "";
    }

    /// <summary>0 means no limit.</summary>
    private static string SetFrameRate(string param)
    {
        // IsNumber takes digits only, so "60" sets a limit of 60, while "-1", "6.5" and an empty
        // text get the hint and leave the limit alone.
        if (!IsNumber(param, out int limit)) return NoNumber;
        Display.Current.frameLimit = limit;
        return "";
    }

    private static string ResetAchievement(string param)
    {
        StorePlatformManager.ResetAchivement();
        return "";
    }

    private static string AnlockMiniQuest(string param)
    {
        // Outside gameplay, or without a resolver, nothing happens, and the answer is the same
        // empty text.
        if (IsInGameplay) StorePlatformManager.achievementResolver?.AnlockMiniQuestOnLevel();
        return "";
    }
}
