using System.Runtime.InteropServices;
using Engine;

namespace Desktop;

/// <summary>
/// Notices that the sound card was pulled out or has yet to come, and goes on with whatever card there is as soon as there is one. When the system
/// prefers another card, as headphones that were just switched on, the sound moves there.
/// </summary>
internal sealed class CardWatch
{
    private const float Pause = 1;                                  // seconds between two looks
    private const int Connected = 0x313, StopWhenGone = 0x19AB, Output = 0x19D4, AnotherPreferred = 0x19D6;
    private const string Library = "openal";
    private static readonly Notice notice = Hear;                  // kept, or the collector would take it
    private static bool isAnotherPreferred;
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
            reopen = Function<Reopen>(card, "alcReopenDeviceSOFT");
            alDisable(StopWhenGone);                                // loops and songs go on where the next card begins
            if (!OperatingSystem.IsLinux()) HearOfOthers(card);     // Linux itself takes a running sound along
        }
        bool isMoving = Interlocked.Exchange(ref isAnotherPreferred, false);
        alcGetIntegerv(card, Connected, 1, out int isConnected);
        if (isConnected != 0)
        {
            // where the other card can't be opened, this one goes on
            if (isMoving && reopen(card, 0, 0) != 0) Log.Info("The sound moves to the card that the system now prefers");
            return;
        }
        if (!isGone) Log.Warning("The sound card is gone");
        isGone = reopen(card, 0, 0) == 0;
        if (!isGone) Log.Info("There is sound again");
    }

    private static void HearOfOthers(nint card)
    {
        Function<SetNotice>(card, "alcEventCallbackSOFT")(notice, 0);
        Function<Choose>(card, "alcEventControlSOFT")(1, AnotherPreferred, 1);
    }

    /// <summary>Called by threads of the sound library.</summary>
    private static void Hear(int what, int kind, nint card, int length, nint sentence, nint data)
    {
        if (kind == Output) isAnotherPreferred = true;
    }

    private static T Function<T>(nint card, string name) => Marshal.GetDelegateForFunctionPointer<T>(alcGetProcAddress(card, name));

    /// <summary>True once in each pause.</summary>
    private bool TakeTurn()
    {
        if (Clock.realNow < next) return false;
        next = Clock.realNow + Pause;
        return true;
    }

    [UnmanagedFunctionPointer(CallingConvention.Cdecl)]
    private delegate byte Reopen(nint card, nint name, nint attributes);

    [UnmanagedFunctionPointer(CallingConvention.Cdecl)]
    private delegate void Notice(int what, int kind, nint card, int length, nint sentence, nint data);

    [UnmanagedFunctionPointer(CallingConvention.Cdecl)]
    private delegate void SetNotice(Notice notice, nint data);

    [UnmanagedFunctionPointer(CallingConvention.Cdecl)]
    private delegate byte Choose(int count, in int what, byte isOn);

    [DllImport(Library, CallingConvention = CallingConvention.Cdecl)] private static extern nint alcOpenDevice(nint name);
    [DllImport(Library, CallingConvention = CallingConvention.Cdecl)] private static extern byte alcCloseDevice(nint card);
    [DllImport(Library, CallingConvention = CallingConvention.Cdecl)] private static extern nint alcGetCurrentContext();
    [DllImport(Library, CallingConvention = CallingConvention.Cdecl)] private static extern nint alcGetContextsDevice(nint context);
    [DllImport(Library, CallingConvention = CallingConvention.Cdecl)] private static extern void alcGetIntegerv(nint card, int what, int size, out int value);
    [DllImport(Library, CallingConvention = CallingConvention.Cdecl)] private static extern nint alcGetProcAddress(nint card, string name);
    [DllImport(Library, CallingConvention = CallingConvention.Cdecl)] private static extern void alDisable(int what);
}
