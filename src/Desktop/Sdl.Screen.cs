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

    /// <summary>Makes a window smaller that, with its frame, is larger than what panels leave of its screen: its foot would be out of sight.</summary>
    public static void KeepOnScreen(nint window)
    {
        if (SDL_GetDisplayUsableBounds(SDL_GetWindowDisplayIndex(window), out var free) != 0) return;
        if (SDL_GetWindowBordersSize(window, out int top, out int left, out int bottom, out int right) != 0) return;
        SDL_GetWindowSize(window, out int width, out int height);
        var (widest, highest) = (free.Width - left - right, free.Height - top - bottom);
        if (width > widest || height > highest) SDL_SetWindowSize(window, Math.Min(width, widest), Math.Min(height, highest));
    }

    [StructLayout(LayoutKind.Sequential)]
    private readonly struct NativeMode
    {
        private readonly uint format;
        public readonly int Width, Height, RefreshRate;
        private readonly nint driver;
    }

    [DllImport(Library, CallingConvention = CallingConvention.Cdecl)] private static extern nint SDL_GetCurrentVideoDriver();
    [DllImport(Library, CallingConvention = CallingConvention.Cdecl)] private static extern void SDL_SetWindowMinimumSize(nint window, int width, int height);
    [DllImport(Library, CallingConvention = CallingConvention.Cdecl)] private static extern int SDL_GetWindowDisplayIndex(nint window);
    [DllImport(Library, CallingConvention = CallingConvention.Cdecl)]
    private static extern int SDL_GetDisplayUsableBounds(int screen, out Microsoft.Xna.Framework.Rectangle free);
    [DllImport(Library, CallingConvention = CallingConvention.Cdecl)]
    private static extern int SDL_GetWindowBordersSize(nint window, out int top, out int left, out int bottom, out int right);
    [DllImport(Library, CallingConvention = CallingConvention.Cdecl)] private static extern void SDL_GetWindowSize(nint window, out int width, out int height);
    [DllImport(Library, CallingConvention = CallingConvention.Cdecl)] private static extern void SDL_SetWindowSize(nint window, int width, int height);
    [DllImport(Library, CallingConvention = CallingConvention.Cdecl)] private static extern int SDL_GetNumDisplayModes(int screen);
    [DllImport(Library, CallingConvention = CallingConvention.Cdecl)] private static extern int SDL_GetDisplayMode(int screen, int index, out NativeMode mode);
    [DllImport(Library, CallingConvention = CallingConvention.Cdecl)]
    private static extern int SDL_GetDisplayDPI(int screen, out float diagonal, out float across, out float down);
}
