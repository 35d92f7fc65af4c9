using System.Runtime.InteropServices;
using Engine;

namespace Desktop;

/// <summary>Screen queries to SDL.</summary>
internal static partial class Sdl
{
    private const int FirstScreen = 0;

    /// <summary>Returns the first screen's display modes, largest first; empty when it reports none.</summary>
    public static List<ScreenMode> ScreenModes()
    {
        var modes = new List<ScreenMode>();
        int count = SDL_GetNumDisplayModes(FirstScreen);
        for (int i = 0; i < count; i++)
            if (SDL_GetDisplayMode(FirstScreen, i, out var mode) == 0) modes.Add(new(mode.Width, mode.Height, mode.RefreshRate));
        return modes;
    }

    /// <summary>True when SDL found no screen and fell back on an invisible video driver.</summary>
    public static bool IsUnseen => Marshal.PtrToStringUTF8(SDL_GetCurrentVideoDriver()) is "offscreen" or "dummy";

    public static float? DotsPerInch => SDL_GetDisplayDPI(FirstScreen, out float diagonal, out _, out _) == 0 ? diagonal : null;

    public static void SetLeastSize(nint window, int width, int height) => SDL_SetWindowMinimumSize(window, width, height);

    [StructLayout(LayoutKind.Sequential)]
    private readonly struct NativeMode
    {
        private readonly uint format;
        public readonly int Width, Height, RefreshRate;
        private readonly nint driver;
    }

    [DllImport(Library, CallingConvention = CallingConvention.Cdecl)] private static extern nint SDL_GetCurrentVideoDriver();
    [DllImport(Library, CallingConvention = CallingConvention.Cdecl)] private static extern void SDL_SetWindowMinimumSize(nint window, int width, int height);
    [DllImport(Library, CallingConvention = CallingConvention.Cdecl)] private static extern int SDL_GetNumDisplayModes(int screen);
    [DllImport(Library, CallingConvention = CallingConvention.Cdecl)] private static extern int SDL_GetDisplayMode(int screen, int index, out NativeMode mode);
    [DllImport(Library, CallingConvention = CallingConvention.Cdecl)]
    private static extern int SDL_GetDisplayDPI(int screen, out float diagonal, out float across, out float down);
}
