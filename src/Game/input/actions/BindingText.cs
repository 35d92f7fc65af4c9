using System.Text;

/// <summary>Bindings as they stand in the settings file: Base64 of a tag, a version, and a record for each action.</summary>
public static class BindingText
{
    private const ushort Version = 2;
    private const int MostActions = 30;
    private static readonly byte[] Tag = "BIND"u8.ToArray();

    private enum Kind { Control = 1, Key = 2, Mouse = 3, UnknownControl = 4 }

    public static string Write(IReadOnlyList<InputAction> actions)
    {
        using var stream = new MemoryStream();
        using var writer = new BinaryWriter(stream, Encoding.UTF8);
        writer.Write(Tag);
        writer.Write(Version);
        writer.Write(actions.Count);
        foreach (var action in actions)
        {
            writer.Write(action.name);
            writer.Write(action.Bindings.Count);
            foreach (var binding in action.Bindings) Write(writer, binding);
        }
        writer.Flush();
        return Convert.ToBase64String(stream.ToArray());
    }

    /// <summary>The bindings of each action by its name.</summary>
    /// <exception cref="FormatException">The text is malformed.</exception>
    public static Dictionary<string, List<Binding>> Read(string text)
    {
        var stream = new MemoryStream(Convert.FromBase64String(text));
        using var reader = new BinaryReader(stream, Encoding.UTF8);
        try
        {
            if (!reader.ReadBytes(Tag.Length).SequenceEqual(Tag)) throw new FormatException("Unknown data format.");
            int version = reader.ReadUInt16();
            if (version != Version) throw new FormatException($"Unknown data format version: {version}");
            var found = new Dictionary<string, List<Binding>>(StringComparer.Ordinal);
            for (int count = Count(reader, MostActions); count > 0; count--)
            {
                var name = reader.ReadString();
                var bindings = found[name] = [];
                for (int left = Count(reader, (int)stream.Length); left > 0; left--) bindings.Add(Read(reader));
            }
            return stream.Position == stream.Length ? found : throw new FormatException("There is more text than bindings.");
        }
        catch (IOException fault) { throw new FormatException("The text is cut off.", fault); }
    }

    private static void Write(BinaryWriter writer, Binding binding)
    {
        switch (binding)
        {
            case ControlBinding control:
                writer.Write((int)Kind.Control);
                writer.Write((int)control.Control);
                break;
            case KeyBinding keys:
                writer.Write((int)Kind.Key);
                writer.Write(keys.IncludeCount);
                writer.Write(keys.Include);
                writer.Write(keys.ExcludeCount);
                writer.Write(keys.Exclude);
                break;
            case MouseBinding mouse:
                writer.Write((int)Kind.Mouse);
                writer.Write((int)mouse.Control);
                break;
            case UnknownControlBinding unknown:
                writer.Write((int)Kind.UnknownControl);
                writer.Write((int)unknown.Control);
                writer.Write(unknown.Range);
                break;
        }
    }

    private static Binding Read(BinaryReader reader)
    {
        int kind = reader.ReadInt32();
        return (Kind)kind switch
        {
            Kind.Control => new ControlBinding(Code<PadControl>(reader)),
            Kind.Key => ReadKeys(reader),
            Kind.Mouse => new MouseBinding(Code<MouseControl>(reader)),
            Kind.UnknownControl => new UnknownControlBinding(Code<PadControl>(reader), Count(reader, UnknownControlBinding.LastRange)),
            _ => throw new FormatException($"Don't know how to load BindingSourceType: {kind}"),
        };
    }

    private static KeyBinding ReadKeys(BinaryReader reader)
    {
        var (includeCount, include) = ReadKeyList(reader);
        var (excludeCount, exclude) = ReadKeyList(reader);
        return includeCount > 0 ? new(includeCount, include, excludeCount, exclude) : throw new FormatException("A binding has no key.");
    }

    private static (int Count, ulong Keys) ReadKeyList(BinaryReader reader)
    {
        int count = Count(reader, KeyBinding.MostKeys);
        ulong keys = reader.ReadUInt64();
        for (int i = 0; i < KeyBinding.MostKeys; i++)
        {
            var key = KeyBinding.KeyAt(keys, i);
            if (i < count ? key == Key.None || !Enum.IsDefined(key) : key != Key.None) throw new FormatException($"There is no key {(int)key}.");
        }
        return (count, keys);
    }

    private static int Count(BinaryReader reader, int most) =>
        reader.ReadInt32() is var count && count >= 0 && count <= most ? count : throw new FormatException($"{count} is no possible number here.");

    private static T Code<T>(BinaryReader reader) where T : struct, Enum
    {
        int code = reader.ReadInt32();
        return code != 0 && Enum.IsDefined(typeof(T), code)
            ? (T)Enum.ToObject(typeof(T), code)
            : throw new FormatException($"There is no {typeof(T).Name} {code}.");
    }
}
