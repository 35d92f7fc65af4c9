using System.Runtime.InteropServices;

namespace Desktop;

/// <summary>On Windows the program has no console of its own, or one would open beside the game. It writes to that of a terminal that has started it.</summary>
internal static class Terminal
{
    private const int Parent = -1;
    private const uint Fault = 0x10;

    /// <summary>Called before anything is written. Fails harmlessly when the game was started by its icon.</summary>
    public static void Attach()
    {
        if (OperatingSystem.IsWindows()) AttachConsole(Parent);
    }

    /// <summary>Shows a sentence in a window of Windows, which needs no library of the game's. Other systems have none, and show nothing.</summary>
    public static void ShowFault(string sentence)
    {
        if (OperatingSystem.IsWindows()) MessageBox(0, sentence, "What Sleeps Below", Fault);
    }

    [DllImport("kernel32")] private static extern bool AttachConsole(int process);
    [DllImport("user32", EntryPoint = "MessageBoxW", CharSet = CharSet.Unicode)]
    private static extern int MessageBox(nint window, string sentence, string title, uint kind);
}
