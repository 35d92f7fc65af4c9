using Microsoft.Xna.Framework.Graphics;

namespace Desktop;

internal static class TextureSlots
{
    /// <summary>Creating a texture binds it without the device's knowledge. This makes the device bind both slots again when it next draws.</summary>
    public static void ForgetTextures(this GraphicsDevice device)
    {
        device.Textures[0] = null;
        device.Textures[1] = null;
    }
}
