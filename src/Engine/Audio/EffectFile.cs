namespace Engine;

/// <summary>
/// An effect as a file: one channel of 16 bits. It holds how much the wave bends at each sample, which is a small number and packs well,
/// first all low bytes, then all high ones.
/// </summary>
public static class EffectFile
{
    public const string Ending = ".effect";

    public static void Write(string file, ReadOnlySpan<short> wave)
    {
        var bytes = new byte[wave.Length * 2];
        for (int i = 0, last = 0, before = 0; i < wave.Length; i++)
        {
            int bend = wave[i] - 2 * last + before;
            bytes[i] = (byte)bend;
            bytes[wave.Length + i] = (byte)(bend - (sbyte)bend >> 8);
            (before, last) = (last, wave[i]);
        }
        PackedFile.Write(file, bytes);
    }

    /// <param name="length">Its samples.</param>
    public static short[] Read(string file, int length)
    {
        var bytes = PackedFile.Read(file, length * 2);
        var wave = new short[length];
        for (int i = 0, last = 0, before = 0; i < wave.Length; i++)
        {
            int bend = (sbyte)bytes[i] + (bytes[wave.Length + i] << 8);
            wave[i] = (short)(bend + 2 * last - before);
            (before, last) = (last, wave[i]);
        }
        return wave;
    }
}
