using System.Runtime.InteropServices;
using Engine;
using Microsoft.Xna.Framework;
using Microsoft.Xna.Framework.Graphics;

namespace Desktop;

/// <summary>The atlas textures, each loaded when first drawn from and kept until the scene ends.</summary>
internal sealed class Pages(GraphicsDevice device)
{
    private const int RowsAtOnce = 64;

    private readonly Dictionary<SheetData, byte[]> pixels = [];
    private readonly Dictionary<SheetData, Texture2D> textures = [];
    private SceneLoad? scene;

    public Texture2D this[SheetData sheet] => textures.TryGetValue(sheet, out var known) ? known : textures[sheet] = Load(sheet);

    public long Bytes => pixels.Keys.Concat(textures.Keys).Sum(sheet => (long)sheet.bytes);

    /// <summary>For painting on the processor; only pages that were asked for here have a copy outside their texture.</summary>
    public ReadOnlySpan<Color> PixelsOf(SheetData sheet) =>
        MemoryMarshal.Cast<byte, Color>(pixels.TryGetValue(sheet, out var known) ? known : pixels[sheet] = PackedFile.Read(sheet.pixelFile, sheet.bytes));

    /// <summary>Once a scene has ended, frees all but the main pages. Call it between frames.</summary>
    public void ForgetOldScene()
    {
        if (scene == Scenes.lastLoad) return;
        scene = Scenes.lastLoad;
        pixels.Clear();
        foreach (var (sheet, texture) in textures)
            if (!Sprites.MainPages.Contains(sheet.page) && textures.Remove(sheet)) texture.Dispose();
    }

    /// <summary>A method of its own: its lambda would cost each lookup an object.</summary>
    private Texture2D Load(SheetData sheet)
    {
        var texture = new Texture2D(device, sheet.width, sheet.height);
        PackedFile.Read(sheet.pixelFile, from => Fill(texture, from));
        device.ForgetTextures();
        return texture;
    }

    private static void Fill(Texture2D texture, Stream from)
    {
        int row = texture.Width * SheetData.PixelBytes;
        var rows = new byte[row * RowsAtOnce];
        for (int y = 0; y < texture.Height; y += RowsAtOnce)
        {
            int height = Math.Min(RowsAtOnce, texture.Height - y);
            from.ReadExactly(rows, 0, row * height);
            texture.SetData(0, new(0, y, texture.Width, height), rows, 0, row * height);
        }
    }
}
