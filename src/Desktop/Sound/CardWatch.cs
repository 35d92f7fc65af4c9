using System.Runtime.InteropServices;
using Engine;

namespace Desktop;

/// <summary>Notices that the sound card was pulled out or has yet to come, and goes on with whatever card there is as soon as there is one.</summary>
internal sealed class CardWatch
{
    private const float Pause = 1;                                  // seconds between two looks
    private const int Connected = 0x313, StopWhenGone = 0x19AB;
    private const string Library = "openal";
    private Reopen? reopen;
    private float next;
    private bool isGone, isMissing;

    /// <summary>There each look would write ten lines to the console.</summary>
    private static bool IsLinuxWithoutCards => OperatingSystem.IsLinux() && !Directory.Exists("/dev/snd");

    /// <summary>Looks for a first card. The library above this one must not: once it has found none, it never looks again.</summary>
    public bool Finds()
    {
        if (!TakeTurn() || isMissing && IsLinuxWithoutCards) return false;
        nint card = alcOpenDevice(0);
        isMissing = card == 0;
        return !isMissing && alcCloseDevice(card) != 0;
    }

    public void Look()
    {
        if (!TakeTurn()) return;
        nint card = alcGetContextsDevice(alcGetCurrentContext());
        if (reopen == null)
        {
            reopen = Marshal.GetDelegateForFunctionPointer<Reopen>(alcGetProcAddress(card, "alcReopenDeviceSOFT"));
            alDisable(StopWhenGone);                                // loops and songs go on where the next card begins
        }
        alcGetIntegerv(card, Connected, 1, out int isConnected);
        if (isConnected != 0) return;
        if (!isGone) Log.Warning("The sound card is gone");
        isGone = reopen(card, 0, 0) == 0;
        if (!isGone) Log.Info("There is sound again");
    }

    /// <summary>True once in each pause.</summary>
    private bool TakeTurn()
    {
        if (Clock.realNow < next) return false;
        next = Clock.realNow + Pause;
        return true;
    }

    [UnmanagedFunctionPointer(CallingConvention.Cdecl)]
    private delegate byte Reopen(nint card, nint name, nint attributes);

    [DllImport(Library, CallingConvention = CallingConvention.Cdecl)] private static extern nint alcOpenDevice(nint name);
    [DllImport(Library, CallingConvention = CallingConvention.Cdecl)] private static extern byte alcCloseDevice(nint card);
    [DllImport(Library, CallingConvention = CallingConvention.Cdecl)] private static extern nint alcGetCurrentContext();
    [DllImport(Library, CallingConvention = CallingConvention.Cdecl)] private static extern nint alcGetContextsDevice(nint context);
    [DllImport(Library, CallingConvention = CallingConvention.Cdecl)] private static extern void alcGetIntegerv(nint card, int what, int size, out int value);
    [DllImport(Library, CallingConvention = CallingConvention.Cdecl)] private static extern nint alcGetProcAddress(nint card, string name);
    [DllImport(Library, CallingConvention = CallingConvention.Cdecl)] private static extern void alDisable(int what);
}
