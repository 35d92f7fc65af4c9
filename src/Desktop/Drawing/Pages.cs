using Engine;
using Microsoft.Xna.Framework;
using Microsoft.Xna.Framework.Graphics;
using StbImageSharp;

namespace Desktop;

/// <summary>The atlas textures, each loaded when first drawn from. Colours are premultiplied; alpha 254 marks glowing pixels.</summary>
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
        var bytes = Decode(Path.Combine(Resources.MadeFolder, "Pictures", sheet.page + ".png"));
        var read = new Color[bytes.Length / 4];
        for (int i = 0; i < read.Length; i++)
        {
            var (r, g, b, a) = (bytes[i * 4], bytes[i * 4 + 1], bytes[i * 4 + 2], bytes[i * 4 + 3]);
            read[i] = a is 0 or >= 254 ? new(r, g, b, a) : Color.FromNonPremultiplied(r, g, b, a);
        }
        return read;
    }

    private static byte[] Decode(string file)
    {
        using var stream = File.OpenRead(file);
        try { return ImageResult.FromStream(stream, ColorComponents.RedGreenBlueAlpha).Data; }
        catch (InvalidOperationException fault) { throw new ContentException(file, "is damaged", fault); }
    }
}
