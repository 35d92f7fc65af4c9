using System.Runtime.InteropServices;
using Engine;
using Microsoft.Xna.Framework;
using Microsoft.Xna.Framework.Graphics;

namespace Desktop;

/// <summary>
/// The atlas textures, each loaded when first drawn from and kept until the scene ends. Of what is painted on the processor, it keeps single sprites:
/// rooms need few of each page.
/// </summary>
internal sealed class Pages(GraphicsDevice device)
{
    private const int RowsAtOnce = 64;

    private readonly Dictionary<SheetData, Texture2D> textures = [];
    private readonly Dictionary<SpriteData, Color[]> painted = [];
    private SceneLoad? scene;

    public Texture2D this[SheetData sheet] => textures.TryGetValue(sheet, out var known) ? known : textures[sheet] = Load(sheet);

    public long Bytes => textures.Keys.Sum(sheet => (long)sheet.bytes) + painted.Values.Sum(pixels => (long)pixels.Length * SheetData.PixelBytes);

    /// <summary>The pixels of a sprite in a <see cref="RoomPicture"/>, row by row.</summary>
    public Color[] PixelsOf(SpriteData sprite)
    {
        if (!painted.ContainsKey(sprite)) CutFrom(sprite.sheet);
        return painted[sprite];
    }

    /// <summary>Once a scene has ended, frees all but the main pages. Call it between frames.</summary>
    public void ForgetOldScene()
    {
        if (scene == Scenes.lastLoad) return;
        scene = Scenes.lastLoad;
        painted.Clear();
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

    /// <summary>Cuts out what any room of the scene needs, even one not seen yet, because unpacking the page takes the most time.</summary>
    private void CutFrom(SheetData sheet)
    {
        var wanted = World.FindAll<RoomPicture>(inactive: true).SelectMany(room => room.pieces).Select(piece => piece.sprite)
            .Where(sprite => sprite.sheet == sheet).Distinct().ToDictionary(sprite => sprite, sprite => new Color[sprite.width * sprite.height]);
        int end = wanted.Keys.Max(sprite => sprite.y + sprite.height);
        var row = new Color[sheet.width];
        PackedFile.Read(sheet.pixelFile, from =>
        {
            for (int y = 0; y < end; y++)
            {
                from.ReadExactly(MemoryMarshal.AsBytes(row.AsSpan()));
                foreach (var (sprite, pixels) in wanted)
                    if (y >= sprite.y && y < sprite.y + sprite.height) row.AsSpan(sprite.x, sprite.width).CopyTo(pixels.AsSpan((y - sprite.y) * sprite.width));
            }
        });
        foreach (var (sprite, pixels) in wanted) painted[sprite] = pixels;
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
