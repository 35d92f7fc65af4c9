using System.Runtime.InteropServices;
using Microsoft.Xna.Framework;

namespace Desktop;

/// <summary>Fingers on a touch screen.</summary>
internal static partial class Sdl
{
    private const int TouchScreen = 0;                              // touchpads are other kinds, and move the mouse
    private const float SameThumb = .2f;                            // of the window: one that returns comes down so near
    private static readonly List<Touch> touches = [];
    private static int lastTouch;

    /// <summary>
    /// Usually SDL reports one finger as a mouse, too. It must not begin or end that during a touch: the mouse button would stay down for good.
    /// </summary>
    public static void MakeFingerMouse(bool isOn) => SDL_SetHint("SDL_TOUCH_MOUSE_EVENTS", isOn ? "1" : "0");

    public static bool IsTouched => touches.Count > 0;

    /// <summary>Fills in where the fingers are in a window of this size. Each touch has a number of its own and is seen once, however short it was.</summary>
    public static void ReadFingers(IDictionary<int, Vector2> places, Vector2 window)
    {
        places.Clear();
        foreach (var touch in touches)
        {
            touch.Read = touch.Read == null ? touch.Start : touch.Share;
            places[touch.Number] = touch.Read.Value * (window - Vector2.One);
        }
        touches.RemoveAll(static touch => touch.IsDone);
    }

    private static unsafe void FollowFinger(EventKind kind, nint notice)
    {
        var told = *(FingerNotice*)notice;
        if (kind == EventKind.FingerDown && SDL_GetTouchDeviceType(told.Device) == TouchScreen)
        {
            // a thumb that comes back at once finds its stick free
            touches.RemoveAll(touch => touch.IsOver && touch.Read != null && Vector2.Distance(touch.Share, told.Share) < SameThumb);
            touches.Add(new(told.Device, told.Finger, ++lastTouch, told.Share));
        }
        if (touches.Find(touch => touch.Device == told.Device && touch.Finger == told.Finger && !touch.IsOver) is not { } found) return;
        found.Share = told.Share;
        found.IsOver = kind == EventKind.FingerUp;
        if (found.IsDone) touches.Remove(found);
    }

    private sealed class Touch(long device, long finger, int number, Vector2 start)
    {
        public readonly long Device = device, Finger = finger;
        public readonly int Number = number;

        /// <summary>Where it came down, as a share of the window. It is seen there first: a quick swipe has left a thin bar within a frame.</summary>
        public readonly Vector2 Start = start;

        public Vector2 Share = start;                               // where it is now
        public Vector2? Read;                                       // where it was seen last
        public bool IsOver;

        /// <summary>It is also seen where it left, which may be far from its place a frame before.</summary>
        public bool IsDone => IsOver && Read == Share;
    }

    [StructLayout(LayoutKind.Sequential)]
    private readonly struct FingerNotice
    {
        private readonly uint kind, time;
        public readonly long Device, Finger;
        public readonly Vector2 Share;
    }

    [DllImport(Library, CallingConvention = CallingConvention.Cdecl)] private static extern int SDL_GetTouchDeviceType(long device);
    [DllImport(Library, CallingConvention = CallingConvention.Cdecl)]
    private static extern int SDL_SetHint([MarshalAs(UnmanagedType.LPUTF8Str)] string name, [MarshalAs(UnmanagedType.LPUTF8Str)] string value);
}
