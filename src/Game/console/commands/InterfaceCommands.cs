namespace Console;

/// <summary>Commands for what is shown over the game: health bars, the system's pointer and the whole map.</summary>
public sealed class InterfaceCommands : CommandSet
{
    protected override void Register()
    {
        Talvex.AddCommand("i_health_bars", "Show or hide health bars on objects ", ToggleHealthBars);
        Talvex.AddCommand("show_cursor", "Show or hide mouse cursor", ToggleMouseCursor);
    }

    protected override void CheckHotkeys()
    {
        if (Devices.WasPressed(Key.F5)) ToggleHealthBars("");
        else if (Devices.WasPressed(Key.Insert) && MiniMap.Instance is { exists: true } map) map.ToggleShowAll(debugMode: true);
    }

    /// <summary>The option counts only in a room that is tried out; elsewhere it always reads false.</summary>
    private static string ToggleHealthBars(string param)
    {
        Config.debug.HealthBarsOn = !Config.debug.HealthBarsOn;
        return "Show health bars: " + Config.debug.HealthBarsOn;
    }

    private static string ToggleMouseCursor(string param)
    {
        Devices.isPointerHidden = !Devices.isPointerHidden;
        return "Mouse cursor: " + (Devices.isPointerHidden ? "Hide" : "Show");
    }
}
