/// <summary>Receives one printed text.</summary>
public delegate void TalvexListener(string line);

/// <summary>What the console prints. All of it is rich text: escape what comes from outside.</summary>
public sealed partial class Talvex
{
    private const string Red = "FF0000", Orange = "EEAA00", Ochre = "CCAA00", Green = "33EE33", Cyan = "00CCCC", Sky = "AADDFF",
        Grey = "AAAAAA", Silver = "CCCCCC", Pale = "DDDDDD", Blue = "0000FF";

    public static event TalvexListener? OnOutput;

    /// <summary>Gives a text a colour, written as six hexadecimal digits.</summary>
    public static Func<string, string, string> Color { get; set; } = Tagged;

    public static string INVALID_COMMAND_STRING => Color("Invalid Command!", Red);
    public static string COMMAND_NOT_FOUND_STRING => Color("Unrecognized command: ", Red);
    public static string ERROR_STRING => Color("Error: ", Orange);
    public static string WARNING_STRING => Color("Warning: ", Ochre);
    public static string LOG_STRING => Color("Log: ", Grey);
    public static string EXCEPTION_STRING => Color("Exception: ", Red);
    [Established] public static string ASSERT_STRING => Color("Assert: ", Blue);

    /// <returns>What was printed.</returns>
    public static string Print(string? text)
    {
        if (text == null || (text == "" && instance is { allowEmptyOutput: true })) return "";
        OnOutput?.Invoke(text);
        return text;
    }

    [Established] public static string print(string? text) => Print(text);

    private static string Tagged(string text, string colour) => $"<color=#{colour}>{text}</color>";
}
