using Engine;
using Microsoft.Xna.Framework;
using Microsoft.Xna.Framework.Graphics;
using StbImageSharp;

namespace Desktop;

/// <summary>The textures of the forge's pages, loaded when first drawn from.</summary>
public sealed class Pages(GraphicsDevice device) : IDisposable
{
    private readonly Dictionary<SheetData, Texture2D> textures = [];

    public Texture2D this[SheetData sheet] => textures.TryGetValue(sheet, out var known) ? known : textures[sheet] = Load(sheet);

    public static Color[] Pixels(SheetData sheet)
    {
        using var stream = File.OpenRead(Path.Combine(Resources.MadeFolder, "Pictures", sheet.page + ".png"));
        var image = ImageResult.FromStream(stream, ColorComponents.RedGreenBlueAlpha);
        return [.. image.Data.Chunk(4).Select(p => new Color(p[0], p[1], p[2], p[3]))];
    }

    public void Dispose()
    {
        foreach (var texture in textures.Values) texture.Dispose();
    }

    private Texture2D Load(SheetData sheet)
    {
        var texture = new Texture2D(device, sheet.width, sheet.height);
        texture.SetData(Array.ConvertAll(Pixels(sheet), p => p.A is 0 or >= 254 ? p : Color.FromNonPremultiplied(p.R, p.G, p.B, p.A)));
        return texture;
    }
}
