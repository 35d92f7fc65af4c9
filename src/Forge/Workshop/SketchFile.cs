using System.Runtime.InteropServices;
using System.Text.Json;
using Engine;

namespace Forge;

/// <summary>The pictures and looks of one family, as the cache keeps them until they are packed.</summary>
internal static class SketchFile
{
    private const string Name = "sketches";
    private static readonly JsonSerializerOptions Options = new() { IncludeFields = true };

    public static void Write(string folder, Family family)
    {
        var book = new Sketchbook();
        family.Fill(book);
        var sketches = book.Draw().ToList();
        using var writer = new BinaryWriter(File.Create(Path.Combine(folder, Name)));
        writer.Write(JsonSerializer.Serialize(book.Looks, Options));
        writer.Write(sketches.Count);
        foreach (var sketch in sketches)
        {
            writer.Write(sketch.Name);
            writer.Write(sketch.Picture.Width);
            writer.Write(sketch.Picture.Height);
            writer.Write(MemoryMarshal.AsBytes(sketch.Picture.Pixels.AsSpan()));
            writer.Write(sketch.PivotX);
            writer.Write(sketch.PivotY);
            writer.Write(sketch.Margin);
            writer.Write(sketch.Halo ?? "");
        }
    }

    /// <summary>Adds what the file holds to both collections.</summary>
    public static void Read(string folder, List<Sketch> sketches, Dictionary<string, LookData> looks)
    {
        using var reader = new BinaryReader(File.OpenRead(Path.Combine(folder, Name)));
        foreach (var (name, look) in JsonSerializer.Deserialize<Dictionary<string, LookData>>(reader.ReadString(), Options)!) looks.Add(name, look);
        for (int count = reader.ReadInt32(); count > 0; count--)
        {
            string name = reader.ReadString();
            var picture = new Picture(reader.ReadInt32(), reader.ReadInt32());
            reader.BaseStream.ReadExactly(MemoryMarshal.AsBytes(picture.Pixels.AsSpan()));
            var sketch = new Sketch(name, picture, PivotX: reader.ReadInt32(), PivotY: reader.ReadInt32(), Margin: reader.ReadInt32());
            sketches.Add(reader.ReadString() is { Length: > 0 } halo ? sketch with { Halo = halo } : sketch);
        }
    }
}
