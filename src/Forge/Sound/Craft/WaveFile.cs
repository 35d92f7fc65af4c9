/*
 * Turns float samples into 16-bit integers behind a 44-byte header, and back. Both directions rely
 * on the same header size and scale, so change them together.
 */
using System.Runtime.InteropServices;
using static System.MathF;

namespace Forge.Sound;

/// <summary>Effects as files: one channel, 16 bit.</summary>
internal static class WaveFile
{
    private const int HeaderSize = 44, SampleSize = 2;              // bytes

    public static void Write(string file, float[] sound)
    {
        var samples = new short[sound.Length];
        // Clamped before scaling, since the cast can't hold larger values: 1 becomes 32767, -1
        // becomes -32767.
        for (int i = 0; i < sound.Length; i++) samples[i] = (short)Round(Math.Clamp(sound[i], -1, 1) * short.MaxValue);

        using var to = new BinaryWriter(File.Create(file));
        int size = samples.Length * SampleSize;
        to.Write("RIFF"u8);
        // Counts the bytes after this field: one second has 64000 bytes of samples, which gives
        // 64036.
        to.Write(HeaderSize - 8 + size);
        to.Write("WAVEfmt "u8);
        to.Write(16);                                               // bytes of the description that follows
        to.Write((short)1);                                         // plain samples
        to.Write((short)1);                                         // channel
        to.Write(Signal.Rate);
        to.Write(Signal.Rate * SampleSize);
        to.Write((short)SampleSize);
        to.Write((short)(SampleSize * 8));
        to.Write("data"u8);
        to.Write(size);
        to.Write(MemoryMarshal.AsBytes<short>(samples));
    }

    /// <summary>Reads what <see cref="Write"/> has written.</summary>
    public static float[] Read(string file)
    {
        // Skips the header unread, so rate and channels are taken for granted; a file under 44
        // bytes throws.
        var samples = MemoryMarshal.Cast<byte, short>(File.ReadAllBytes(file).AsSpan(HeaderSize));
        var sound = new float[samples.Length];
        for (int i = 0; i < sound.Length; i++) sound[i] = samples[i] / (float)short.MaxValue;
        return sound;
    }
}
