using Engine;
using Microsoft.Xna.Framework.Graphics;
using Microsoft.Xna.Framework.Input;

namespace Desktop;

/// <summary>
/// The desktop's own pointer, which is out of sight while the game draws one. XWayland locks a hidden pointer in its place once a program holds
/// or moves it, and then a device that reports places, such as a remote desktop, can't steer it. So there it is a dot that nobody sees.
/// </summary>
internal sealed class SystemPointer(Microsoft.Xna.Framework.Game window)
{
    private readonly MouseCursor? dot = Sdl.IsXWayland ? MakeDot(window.GraphicsDevice) : null;

    /// <summary>
    /// Under XWayland the pointer is only held if there is another screen, and hidden as long as it is:
    /// at a lower resolution some desktops would keep a held dot in one part of the picture.
    /// </summary>
    public void Update()
    {
        bool isHeld = Devices.isPointerHeld && Display.Current.isFullScreen && (dot == null || Sdl.ScreenCount > 1);
        Sdl.HoldPointer(window.Window.Handle, isHeld);
        if (dot != null) Mouse.SetCursor(Devices.isPointerHidden ? dot : MouseCursor.Arrow);
        window.IsMouseVisible = !Devices.isPointerHidden || dot != null && !isHeld;
    }

    /// <summary>It is almost clear. XWayland would take a clear one to be hidden.</summary>
    private static MouseCursor MakeDot(GraphicsDevice device)
    {
        using var picture = new Texture2D(device, 1, 1);
        picture.SetData([new Microsoft.Xna.Framework.Color(0, 0, 0, alpha: 1)]);
        return MouseCursor.FromTexture2D(picture, 0, 0);
    }
}
