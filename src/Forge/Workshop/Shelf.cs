using System.Security.Cryptography;
using System.Text.Json;
using Engine;

namespace Forge;

/// <summary>Keeps what was made with the fingerprint of all it was made from, so that only changed things are made again.</summary>
internal sealed class Shelf(string folder)
{
    private static readonly JsonSerializerOptions Options = new() { IncludeFields = true };

    /// <summary>One number for the contents of some files, in order of their names.</summary>
    public static string Fingerprint(IEnumerable<string> files)
    {
        using var hash = IncrementalHash.CreateHash(HashAlgorithmName.SHA256);
        foreach (var file in files.Order(StringComparer.Ordinal)) hash.AppendData(File.ReadAllBytes(file));
        return Convert.ToHexString(hash.GetHashAndReset())[..32];
    }

    public bool TryTake(string name, string fingerprint, out List<Sketch> sketches, out Dictionary<string, LookData> looks)
    {
        (sketches, looks) = ([], []);
        if (!File.Exists(FileOf(name))) return false;
        using var reader = new BinaryReader(File.OpenRead(FileOf(name)));
        if (reader.ReadString() != fingerprint) return false;
        looks = JsonSerializer.Deserialize<Dictionary<string, LookData>>(reader.ReadString(), Options)!;
        for (int count = reader.ReadInt32(); count > 0; count--)
        {
            var (title, x, y, margin, halo) = (reader.ReadString(), reader.ReadInt32(), reader.ReadInt32(), reader.ReadInt32(), reader.ReadString());
            var picture = new Picture(reader.ReadInt32(), reader.ReadInt32());
            reader.BaseStream.ReadExactly(System.Runtime.InteropServices.MemoryMarshal.AsBytes(picture.Pixels.AsSpan()));
            sketches.Add(new(title, picture, x, y, margin, halo == "" ? null : halo));
        }
        return true;
    }

    public void Put(string name, string fingerprint, List<Sketch> sketches, Dictionary<string, LookData> looks)
    {
        Directory.CreateDirectory(folder);
        var beside = FileOf(name) + ".new";                         // a run that is cut off leaves nothing that looks complete
        using (var writer = new BinaryWriter(File.Create(beside))) Write(writer, fingerprint, sketches, looks);
        File.Move(beside, FileOf(name), overwrite: true);
    }

    private static void Write(BinaryWriter writer, string fingerprint, List<Sketch> sketches, Dictionary<string, LookData> looks)
    {
        writer.Write(fingerprint);
        writer.Write(JsonSerializer.Serialize(looks, Options));
        writer.Write(sketches.Count);
        foreach (var sketch in sketches)
        {
            writer.Write(sketch.Name);
            writer.Write(sketch.PivotX);
            writer.Write(sketch.PivotY);
            writer.Write(sketch.Margin);
            writer.Write(sketch.Halo ?? "");
            writer.Write(sketch.Picture.Width);
            writer.Write(sketch.Picture.Height);
            writer.Write(System.Runtime.InteropServices.MemoryMarshal.AsBytes(sketch.Picture.Pixels.AsSpan()));
        }
    }

    private string FileOf(string name) => Path.Combine(folder, name + ".sketches");
}
