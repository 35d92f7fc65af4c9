/// <summary>A console command: its method gets the text typed after the name and returns the text to print.</summary>
public sealed record TalvexCommand(string description, Func<string, string> method, string? helpText);

/// <summary>A command that fits what has been typed so far.</summary>
public readonly record struct TalvexItem(string Raw, string Colored, string Description)
{
    public override string ToString() => $"{Colored} \t{Description}";
}

/// <summary>The table of commands, which outlives every scene.</summary>
public sealed partial class Talvex
{
    private static readonly SortedDictionary<string, TalvexCommand> commands = new(StringComparer.Ordinal);

    /// <returns>False when the name is empty or taken.</returns>
    public static bool AddCommand(string? command, string description, Func<string, string> method, string? helpText = null)
    {
        if (!string.IsNullOrEmpty(command) && commands.TryAdd(command, new(description, method, helpText))) return true;
        Log.Error($"Could not add ConsoleCommand \"{command}\" because it {(string.IsNullOrEmpty(command) ? "is empty!" : "already exists.")}");
        return false;
    }

    [Established] public bool RemoveCommand(string command) => commands.Remove(command);

    /// <summary>Echoes a line, runs it and prints the answer. The caller must catch what a command throws.</summary>
    public static string Eval(string? command)
    {
        Print("> " + Color(RichText.Escape(command ?? ""), Sky));
        if (string.IsNullOrEmpty(command)) return Print(INVALID_COMMAND_STRING);
        string root = command.Split(' ')[0];
        if (!commands.TryGetValue(root, out var known)) return Print(COMMAND_NOT_FOUND_STRING + RichText.Escape(root));
        return Print(known.method(command[root.Length..].Trim()) + (instance is { newlineAfterCommandOutput: true } ? "\n" : ""));
    }

    /// <summary>Returns the commands that begin with the text, the shortest first.</summary>
    public static List<TalvexItem> GetSuggestionItems(string inputSoFar) =>
    [
        .. from command in commands
           where command.Key.StartsWith(inputSoFar, StringComparison.Ordinal)
           orderby command.Key.Length
           select new TalvexItem(command.Key, Color(command.Key, Cyan), Color(command.Value.description, Silver)),
    ];

    /// <summary>Returns the suggestions as rich text, with the typed part highlighted.</summary>
    [Established]
    public static List<string> GetSuggestions(string inputSoFar, bool includeDescription) => GetSuggestionItems(inputSoFar)
        .ConvertAll(item => Color(inputSoFar, Cyan) + item.Raw[inputSoFar.Length..] + (includeDescription ? " \t" + item.Description : ""));

    private static void LoadBuiltInCommands() => AddCommand("help", "Show help on how to use the console", HelpConsoleCommand);

    private static string HelpConsoleCommand(string param) => param switch
    {
        "" => $"Type {Color("help list [description]", Green)} for a list of possible commands, "
            + $"or {Color("help <command>", Green)} for a description of a certain command.",
        "list" => GetHelpList(includeDescription: false),
        "list description" or "list [description]" => GetHelpList(includeDescription: true),
        _ when commands.TryGetValue(param, out var known) =>
            $"{Color(param, Green)} {known.description}\n{(known.helpText == null ? "" : Color(known.helpText, Pale))}",
        _ => "Help not found for " + Color(RichText.Escape(param), Green),
    };

    private static string GetHelpList(bool includeDescription) => includeDescription
        ? string.Concat(commands.Select(command => $"{command.Key} \t{Color(command.Value.description, Grey)}\n"))
        : string.Join('\n', commands.Keys);
}
