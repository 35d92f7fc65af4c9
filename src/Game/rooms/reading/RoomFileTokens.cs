using System.Globalization;
using System.Reflection;
using System.Text.RegularExpressions;

/// <summary>The tokens of one line, read in order. An error names the file, the line and the column.</summary>
internal sealed partial class RoomFileTokens(string file, int line, string text)
{
    private readonly MatchCollection found = Word().Matches(text);
    private int next;

    public bool IsAtEnd => next >= found.Count;

    public string Take(string what) => IsAtEnd ? throw Fault($"{what} is missing") : found[next++].Value;

    public bool TryTake(string word)
    {
        if (IsAtEnd || found[next].Value != word) return false;
        next++;
        return true;
    }

    /// <summary>Steps back, so that the last token is read again.</summary>
    public void Back() => next--;

    /// <summary>Returns an error at the next token.</summary>
    public ContentException Unknown(string reason)
    {
        next++;
        return Fault(reason);
    }

    public float TakeNumber() =>
        float.TryParse(Take("a number"), NumberStyles.Float, CultureInfo.InvariantCulture, out float number) && float.IsFinite(number)
            ? number
            : throw Fault("is no number");

    public Vector2 TakePlace() => new(TakeNumber(), TakeNumber());

    /// <summary>Returns an error at the token that was read last.</summary>
    public ContentException Fault(string reason) =>
        At(file, line, next == 0 ? 1 : found[next - 1].Index + 1, next == 0 ? reason : $"\"{found[next - 1].Value}\": {reason}");

    public static ContentException At(string file, int line, int column, string reason) => new($"{file}({line},{column})", reason);

    /// <summary>Fills fields by their names: a flag stands alone, all others are followed by their value.</summary>
    /// <param name="other">Reads names that are no fields, or not plain ones.</param>
    public void Fill(object target, Func<string, bool> other)
    {
        while (!IsAtEnd)
        {
            var name = Take("a field");
            if (other(name)) continue;
            Fill(target, name);
        }
    }

    /// <summary>Reads the value of one field.</summary>
    public void Fill(object target, string name)
    {
        var field = target.GetType().GetField(name, BindingFlags.Instance | BindingFlags.Public) ?? throw Fault("there is no such field");
        field.SetValue(target, TakeValue(field.FieldType));
    }

    private object TakeValue(Type type)
    {
        if (type == typeof(bool)) return true;
        if (type == typeof(string)) return Take("a text");
        if (type == typeof(float)) return TakeNumber();
        if (type == typeof(int)) return int.TryParse(Take("a number"), CultureInfo.InvariantCulture, out int whole) ? whole : throw Fault("is no whole number");
        if (type == typeof(Color)) return Colors.TryParse(Take("a colour"), out var color) ? color : throw Fault("is no colour");
        if (type == typeof(RoomStyle)) return Resources.Load<RoomStyle>("RoomStyles/" + Take("a style")) ?? throw Fault("there is no such style");
        if (type.IsEnum) return Enum.TryParse(type, Take("a name"), out var value) && Enum.IsDefined(type, value) ? value : throw Fault($"is no {type.Name}");
        throw Fault("can't be set here");
    }

    [GeneratedRegex(@"\S+")]
    private static partial Regex Word();
}
