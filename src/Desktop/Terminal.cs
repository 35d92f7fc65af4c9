using System.Runtime.InteropServices;

namespace Desktop;

/// <summary>On Windows the program has no console of its own, or one would open beside the game. It writes to that of a terminal that has started it.</summary>
internal static class Terminal
{
    private const int Parent = -1;

    /// <summary>Called before anything is written. Fails harmlessly when the game was started by its icon.</summary>
    public static void Attach()
    {
        if (OperatingSystem.IsWindows()) AttachConsole(Parent);
    }

    [DllImport("kernel32")] private static extern bool AttachConsole(int process);
}
