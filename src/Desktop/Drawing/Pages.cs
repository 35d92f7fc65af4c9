using System.Runtime.InteropServices;
using Engine;
using Microsoft.Xna.Framework;
using Microsoft.Xna.Framework.Graphics;
using StbImageSharp;

namespace Desktop;

/// <summary>
/// The atlas textures, each loaded when first drawn from and kept until the scene ends. Colours are premultiplied; alpha 254 marks glowing pixels.
/// </summary>
internal sealed class Pages(GraphicsDevice device)
{
    private const int PixelBytes = 4;

    private static readonly Dictionary<string, Task<byte[]>> readAhead = [];

    private readonly Dictionary<SheetData, byte[]> pixels = [];
    private readonly Dictionary<SheetData, Texture2D> textures = [];
    private SceneLoad? scene;

    public Texture2D this[SheetData sheet]
    {
        get
        {
            if (textures.TryGetValue(sheet, out var known)) return known;
            var texture = textures[sheet] = new(device, sheet.width, sheet.height);
            texture.SetData(pixels.GetValueOrDefault(sheet) ?? Read(sheet));
            device.ForgetTextures();
            return texture;
        }
    }

    public long Bytes => pixels.Keys.Concat(textures.Keys).Sum(sheet => (long)sheet.width * sheet.height * PixelBytes);

    /// <summary>For painting on the processor; only pages that were asked for here have a copy outside their texture.</summary>
    public ReadOnlySpan<Color> PixelsOf(SheetData sheet) =>
        MemoryMarshal.Cast<byte, Color>(pixels.TryGetValue(sheet, out var known) ? known : pixels[sheet] = Read(sheet));

    /// <summary>Once a scene has ended, frees all but the main pages. Call it between frames.</summary>
    public void ForgetOldScene()
    {
        if (scene == Scenes.lastLoad) return;
        scene = Scenes.lastLoad;
        pixels.Clear();
        foreach (var (sheet, texture) in textures)
            if (!Sprites.MainPages.Contains(sheet.page) && textures.Remove(sheet)) texture.Dispose();
    }

    /// <summary>Begins to decode a page on another thread. A fault is thrown when the page is asked for.</summary>
    public static void ReadAhead(string page) => readAhead[page] = Task.Run(() => Read(page));

    private static byte[] Read(SheetData sheet) => readAhead.Remove(sheet.page, out var ahead) ? ahead.GetAwaiter().GetResult() : Read(sheet.page);

    private static byte[] Read(string page)
    {
        var bytes = Decode(Path.Combine(Resources.madeFolder, "Pictures", page + ".png"));
        foreach (ref var pixel in MemoryMarshal.Cast<byte, Color>(bytes.AsSpan()))
            if (pixel.A is > 0 and < 254) pixel = Color.FromNonPremultiplied(pixel.R, pixel.G, pixel.B, pixel.A);
        return bytes;
    }

    private static byte[] Decode(string file)
    {
        using var stream = File.OpenRead(file);
        try { return ImageResult.FromStream(stream, ColorComponents.RedGreenBlueAlpha).Data; }
        catch (InvalidOperationException fault) { throw new ContentException(file, "is damaged", fault); }
    }
}
