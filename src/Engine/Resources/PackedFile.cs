using System.IO.Compression;

namespace Engine;

/// <summary>Files that the forge packs and the game unpacks.</summary>
public static class PackedFile
{
    public static void Write(string file, ReadOnlySpan<byte> bytes)
    {
        using var to = new ZLibStream(File.Create(file), CompressionLevel.SmallestSize);
        to.Write(bytes);
    }

    /// <param name="size">How many bytes it holds, unpacked.</param>
    public static byte[] Read(string file, int size)
    {
        var bytes = new byte[size];
        Read(file, from => from.ReadExactly(bytes));
        return bytes;
    }

    /// <summary>Unpacks piece by piece what need not be in memory as a whole.</summary>
    public static void Read(string file, Action<Stream> read)
    {
        using var from = new ZLibStream(File.OpenRead(file), CompressionMode.Decompress);
        try { read(from); }
        catch (Exception fault) when (fault is InvalidDataException or EndOfStreamException) { throw new ContentException(file, "is damaged", fault); }
    }
}
