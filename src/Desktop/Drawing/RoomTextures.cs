using System.Runtime.CompilerServices;
using Engine;
using Microsoft.Xna.Framework;
using Microsoft.Xna.Framework.Graphics;

namespace Desktop;

/// <summary>Blends each room's picture once, on the processor, into a texture whose alpha says how much the floor mirrors.</summary>
internal sealed class RoomTextures(GraphicsDevice device, Pages pages)
{
    private const byte Water = 180;                                 // a floor that mirrors this much is water

    private sealed class Painted
    {
        public Texture2D? Texture;
        public int Version = -1;

        /// <summary>The alpha of each pixel; empty when nothing in the room mirrors.</summary>
        public byte[] Mirror = [];
    }

    private readonly Dictionary<RoomPicture, Painted> rooms = [];
    private readonly List<RoomPicture> shown = [];

    /// <summary>The room that is being blended, kept as large as the largest so far.</summary>
    private Color[] canvas = [];

    /// <summary>Returns the visible rooms and creates their textures, which must not happen in the middle of a pass.</summary>
    public List<RoomPicture> Read(Rectangle view)
    {
        ForgetGone();
        shown.Clear();
        World.FindAll(shown);
        for (int i = shown.Count - 1; i >= 0; i--)
        {
            if (!shown[i].isRunning || shown[i].bounds.IsEmpty || !shown[i].bounds.Intersects(view)) shown.RemoveAt(i);
            else TextureOf(shown[i]);
        }
        return shown;
    }

    public Texture2D TextureOf(RoomPicture room)
    {
        if (!rooms.TryGetValue(room, out var painted)) rooms[room] = painted = new();
        if (painted.Version == room.version) return painted.Texture!;
        painted.Version = room.version;
        if (painted.Texture is { } old && (old.Width != room.bounds.Width || old.Height != room.bounds.Height))
        {
            old.Dispose();
            painted.Texture = null;
        }
        painted.Texture ??= new(device, room.bounds.Width, room.bounds.Height);
        var pixels = Blend(room);
        painted.Texture.SetData(canvas, 0, pixels.Length);
        painted.Mirror = room.pieces.Any(piece => piece.mirror > 0) ? AlphaOf(pixels) : [];
        return painted.Texture;
    }

    public bool IsWater(Point pixel) => MirrorAt(pixel) >= Water;

    /// <summary>How much a pixel of the world mirrors, in the rooms that are seen.</summary>
    public byte MirrorAt(Point pixel)
    {
        foreach (var room in shown)
            if (room.bounds.Contains(pixel) && rooms[room].Mirror is { Length: > 0 } mirror)
                return mirror[(pixel.Y - room.bounds.Y) * room.bounds.Width + pixel.X - room.bounds.X];
        return 0;
    }

    private void ForgetGone()
    {
        foreach (var (room, painted) in rooms)
            if (!room.exists && rooms.Remove(room)) painted.Texture?.Dispose();
    }

    private Span<Color> Blend(RoomPicture room)
    {
        var bounds = room.bounds;
        int length = bounds.Width * bounds.Height;
        if (canvas.Length < length) canvas = new Color[length];
        var pixels = canvas.AsSpan(0, length);
        pixels.Clear();
        foreach (var piece in room.pieces)
        {
            var picture = pages.PixelsOf(piece.sprite);
            for (int y = piece.target.Top; y < piece.target.Bottom; y++)
                CoverRow(pixels.Slice((y - bounds.Y) * bounds.Width + piece.target.X - bounds.X, piece.target.Width), picture, piece, y);
        }
        return pixels;
    }

    private static byte[] AlphaOf(ReadOnlySpan<Color> pixels)
    {
        var alpha = new byte[pixels.Length];
        for (int i = 0; i < alpha.Length; i++) alpha[i] = pixels[i].A;
        return alpha;
    }

    /// <summary>Walks along a row of the sprite, or a column if it is transposed, and starts over at its end.</summary>
    [MethodImpl(MethodImplOptions.AggressiveOptimization)]
    private static void CoverRow(Span<Color> row, ReadOnlySpan<Color> picture, in RoomPicture.Piece piece, int y)
    {
        var (sprite, posture) = (piece.sprite, piece.posture);
        var first = posture.Source(sprite, piece.target.X - piece.origin.X, y - piece.origin.Y);
        var (along, length, stride) = posture.transposed ? (first.Y, sprite.height, sprite.width) : (first.X, sprite.width, 1);
        int start = first.Y * sprite.width + first.X - along * stride, step = posture.flipX ? -1 : 1;
        foreach (ref var pixel in row)
        {
            Cover(ref pixel, picture[start + along * stride], piece);
            along += step;
            if (along == length) along = 0;
            else if (along < 0) along = length - 1;
        }
    }

    /// <summary>The sheet's colours are already multiplied by their opacity.</summary>
    [MethodImpl(MethodImplOptions.AggressiveInlining)]
    private static void Cover(ref Color below, Color source, in RoomPicture.Piece piece)
    {
        int opacity = source.A * piece.color.A / 255;
        if (opacity == 0) return;
        byte mirror = piece.mirror < 0 ? below.A : (byte)(piece.mirror * 255);
        var (tint, under) = (piece.color, 255 - opacity);
        if (under == 0 && tint == Color.White) below = source with { A = mirror };
        else below = new(Mix(below.R, under, source.R * tint.R, tint.A), Mix(below.G, under, source.G * tint.G, tint.A),
            Mix(below.B, under, source.B * tint.B, tint.A), mirror);
    }

    private static byte Mix(byte below, int share, int over, byte opacity) => (byte)((below * share + over / 255 * opacity) / 255);
}
