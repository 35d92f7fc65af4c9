using System.Runtime.CompilerServices;

namespace Engine;

/// <summary>The index of atlases as a file. Each record is described once, for reading and for writing.</summary>
public sealed class SheetFile
{
    // Tens of thousands of frames have no events, so they share this list.
    private static readonly List<string> none = [];

    private readonly BinaryReader? reader;
    private readonly BinaryWriter? writer;

    // A text stands in the file where it is first needed, and after that its place in this list.
    private readonly List<string> texts = [];
    private readonly Dictionary<string, int> places = [];

    private SheetFile(BinaryReader reader) => this.reader = reader;
    private SheetFile(BinaryWriter writer) => this.writer = writer;

    public static List<SheetData> Read(string file)
    {
        var sheets = new List<SheetData>();
        PackedFile.Read(file, from => new SheetFile(new BinaryReader(new BufferedStream(from))).Each(sheets, Sheet));
        return sheets;
    }

    public static void Write(string file, List<SheetData> sheets)
    {
        var bytes = new MemoryStream();
        new SheetFile(new BinaryWriter(bytes)).Each(sheets, Sheet);
        PackedFile.Write(file, bytes.ToArray());
    }

    private static void Sheet(SheetFile file, SheetData sheet)
    {
        file.Text(ref sheet.page);
        file.Number(ref sheet.width);
        file.Number(ref sheet.height);
        file.Each(sheet.sprites, Sprite);
        file.Each(sheet.looks, Look);
    }

    private static void Sprite(SheetFile file, SpriteData sprite)
    {
        file.Number(ref sprite.x);
        file.Number(ref sprite.y);
        file.Number(ref sprite.width);
        file.Number(ref sprite.height);
        file.Number(ref sprite.pivotX);
        file.Number(ref sprite.pivotY);
        file.Number(ref sprite.margin);
        file.Number(ref sprite.tip);
        file.Optional(ref sprite.halo);
    }

    private static void Look(SheetFile file, LookData look)
    {
        file.Each(look.rows, Row);
        file.Each(look.clips, Clip);
        if (file.Has(look.piece)) Piece(file, look.piece ??= new());
    }

    private static void Row(SheetFile file, AnimatorRow row)
    {
        file.Choice(ref row.kind);
        file.Text(ref row.parameter);
        file.Number(ref row.value);
        file.Optional(ref row.integer);
        file.Number(ref row.equals);
        file.Text(ref row.clip);
        file.Text(ref row.group);
        file.Optional(ref row.next);
    }

    private static void Clip(SheetFile file, ClipData clip)
    {
        file.Flag(ref clip.loop);
        file.Each(clip.frames, Frame);
    }

    private static void Frame(SheetFile file, FrameData frame)
    {
        file.Text(ref frame.sprite);
        file.Real(ref frame.seconds);
        file.Texts(ref frame.events);
        file.Texts(ref frame.endEvents);
        file.Optional(ref frame.sound);
    }

    private static void Piece(SheetFile file, PieceData piece)
    {
        file.Choice(ref piece.kind);
        file.Number(ref piece.wide);
        file.Number(ref piece.deep);
        file.Flag(ref piece.standsInWater);
        file.Flag(ref piece.isGlossy);
        file.Flag(ref piece.isAnyOf);
        if (!file.Has(piece.light)) return;
        var (radius, color, strength, flicker, isFire) = piece.light ?? new(0, 0, 0);
        file.Real(ref radius);
        file.Number(ref Unsafe.As<uint, int>(ref color));
        file.Real(ref strength);
        file.Real(ref flicker);
        file.Flag(ref isFire);
        piece.light = new(radius, color, strength, flicker, isFire);
    }

    private void Each<T>(List<T> list, Action<SheetFile, T> describe) where T : new()
    {
        int count = list.Count;
        Number(ref count);
        for (int i = 0; i < count; i++)
        {
            if (reader != null) list.Add(new());
            describe(this, list[i]);
        }
    }

    private void Each<T>(Dictionary<string, T> named, Action<SheetFile, T> describe) where T : new()
    {
        string[] names = [.. named.Keys];
        int count = names.Length;
        Number(ref count);
        for (int i = 0; i < count; i++)
        {
            string name = reader != null ? "" : names[i];
            Text(ref name);
            if (reader != null) named.Add(name, new());
            describe(this, named[name]);
        }
    }

    private void Texts(ref List<string> list)
    {
        int count = list.Count;
        Number(ref count);
        if (reader != null) list = count == 0 ? none : [.. Enumerable.Repeat("", count)];
        for (int i = 0; i < count; i++)
        {
            string text = list[i];
            Text(ref text);
            list[i] = text;
        }
    }

    private void Text(ref string text)
    {
        int place = writer != null ? places.GetValueOrDefault(text, texts.Count) : 0;
        Number(ref place);
        if (place == texts.Count)
        {
            if (reader != null) text = reader.ReadString();
            else writer!.Write(text);
            if (writer != null) places.Add(text, place);
            texts.Add(text);
        }
        text = texts[place];
    }

    /// <summary>No optional text is ever empty.</summary>
    private void Optional(ref string? text)
    {
        string known = text ?? "";
        Text(ref known);
        text = known == "" ? null : known;
    }

    private bool Has(object? part)
    {
        bool has = part != null;
        Flag(ref has);
        return has;
    }

    private void Choice<T>(ref T choice) where T : struct, Enum => Number(ref Unsafe.As<T, int>(ref choice));

    private void Number(ref int number)
    {
        if (reader != null) number = reader.Read7BitEncodedInt();
        writer?.Write7BitEncodedInt(number);
    }

    private void Real(ref float number)
    {
        if (reader != null) number = reader.ReadSingle();
        writer?.Write(number);
    }

    private void Flag(ref bool flag)
    {
        if (reader != null) flag = reader.ReadBoolean();
        writer?.Write(flag);
    }
}
