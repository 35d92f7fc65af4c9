using System.Runtime.InteropServices;
using Engine;

namespace Desktop;

/// <summary>Short presses on a controller. MonoGame only tells what is held when it is asked.</summary>
internal static partial class Sdl
{
    private const int EventWithPadControl = 12, EventWithPadValue = 16;     // offsets in bytes
    private const int HalfWay = short.MaxValue / 2;

    /// <summary>By SDL's numbers.</summary>
    private static readonly PadControl[] padButtons =
    [
        PadControl.Action1, PadControl.Action2, PadControl.Action3, PadControl.Action4, PadControl.Back, PadControl.Home, PadControl.Start,
        PadControl.LeftStickButton, PadControl.RightStickButton, PadControl.LeftBumper, PadControl.RightBumper,
        PadControl.DPadUp, PadControl.DPadDown, PadControl.DPadLeft, PadControl.DPadRight,
    ];

    /// <summary>By SDL's numbers, below and above the middle. Nobody walks by taps.</summary>
    private static readonly (PadControl Below, PadControl Above)[] padAxes =
    [
        default, default, (PadControl.RightStickLeft, PadControl.RightStickRight), (PadControl.RightStickUp, PadControl.RightStickDown),
        (PadControl.None, PadControl.LeftTrigger), (PadControl.None, PadControl.RightTrigger),
    ];

    /// <summary>What was pushed at least half-way on any controller since this was last read.</summary>
    public static readonly HashSet<PadControl> PushedControls = [];

    private static void FollowController(EventKind kind, nint notice)
    {
        int number = Marshal.ReadByte(notice, EventWithPadControl), value = Marshal.ReadInt16(notice, EventWithPadValue);
        if (kind == EventKind.PadButtonDown) PushedControls.Add(padButtons.ElementAtOrDefault(number));
        else if (Math.Abs(value) > HalfWay && number < padAxes.Length) PushedControls.Add(value < 0 ? padAxes[number].Below : padAxes[number].Above);
    }
}
