using System.Runtime.InteropServices;

namespace Desktop;

/// <summary>
/// A software renderer takes some megabytes for each frame and frees them after it. The C library of Linux would return them to the system at once,
/// and getting them back can take as long as the drawing.
/// </summary>
internal static class NativeHeap
{
    private const int TrimThreshold = -1, KeptBytes = 16 << 20;

    public static void KeepFreed()
    {
        if (OperatingSystem.IsLinux()) mallopt(TrimThreshold, KeptBytes);
    }

    [DllImport("libc")] private static extern int mallopt(int option, int value);
}
