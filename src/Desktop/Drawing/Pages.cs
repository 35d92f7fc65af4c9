using Engine;
using Microsoft.Xna.Framework;
using Microsoft.Xna.Framework.Graphics;
using StbImageSharp;

namespace Desktop;

/// <summary>The pages of the forge, read when first drawn from. Colours are multiplied by their opacity; alpha 254 stays the mark of glowing pixels.</summary>
internal sealed class Pages(GraphicsDevice device)
{
    private readonly Dictionary<SheetData, Color[]> pixels = [];
    private readonly Dictionary<SheetData, Texture2D> textures = [];

    public Texture2D this[SheetData sheet]
    {
        get
        {
            if (textures.TryGetValue(sheet, out var known)) return known;
            var texture = textures[sheet] = new(device, sheet.width, sheet.height);
            texture.SetData(PixelsOf(sheet));
            device.ForgetTextures();
            return texture;
        }
    }

    public Color[] PixelsOf(SheetData sheet) => pixels.TryGetValue(sheet, out var known) ? known : pixels[sheet] = Read(sheet);

    private static Color[] Read(SheetData sheet)
    {
        using var stream = File.OpenRead(Path.Combine(Resources.MadeFolder, "Pictures", sheet.page + ".png"));
        var bytes = ImageResult.FromStream(stream, ColorComponents.RedGreenBlueAlpha).Data;
        var read = new Color[bytes.Length / 4];
        for (int i = 0; i < read.Length; i++)
        {
            var (r, g, b, a) = (bytes[i * 4], bytes[i * 4 + 1], bytes[i * 4 + 2], bytes[i * 4 + 3]);
            read[i] = a is 0 or >= 254 ? new(r, g, b, a) : Color.FromNonPremultiplied(r, g, b, a);
        }
        return read;
    }
}
