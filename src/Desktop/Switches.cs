using System.Globalization;
using Microsoft.Xna.Framework;

namespace Desktop;

/// <summary>The command line: what concerns the window, and what is passed on to the game.</summary>
public sealed record Switches
{
    public const string Usage =
        "play [--scene NAME | --screen NAME | --room NAME | --zone NAME --seed N [--map [--steps]] | --gallery] [--hero NAME] "
        + "[--language German] [--save DIR] [--touch] [--size 1280x720] [--shot FILE --at SECONDS]";

    private const int LongestSide = 8192;                           // pixels; many graphics cards draw no larger picture

    public StartOptions Game { get; init; } = new();

    /// <summary>Folder for saves, settings and the log, instead of the user's.</summary>
    public string? Save { get; init; }

    /// <summary>Size of a plain window; without it the settings choose.</summary>
    public Point? Size { get; init; }

    /// <summary>A picture file to write; then the program ends.</summary>
    public string? Shot { get; init; }

    /// <summary>Seconds of play before the picture is taken.</summary>
    public float At { get; init; } = 1;

    public static bool TryRead(string[] arguments, out Switches switches, out string fault)
    {
        switches = new();
        fault = "";
        for (int i = 0; i < arguments.Length; i++)
        {
            var name = arguments[i];
            if (Flag(switches, name) is { } flagged)
            {
                switches = flagged;
                continue;
            }
            if (i + 1 == arguments.Length || Value(switches, name, arguments[i + 1]) is not { } set)
            {
                fault = $"{string.Join(' ', arguments.Skip(i).Take(2))} is not understood. Usage: {Usage}";
                return false;
            }
            switches = set;
            i++;
        }
        return true;
    }

    private static Switches? Flag(Switches old, string name) => name switch
    {
        "--map" => old with { Game = old.Game with { map = true } },
        "--steps" => old with { Game = old.Game with { map = true, steps = true } },
        "--gallery" => old with { Game = old.Game with { gallery = true } },
        "--touch" => old with { Game = old.Game with { touch = true } },
        _ => null,
    };

    private static Switches? Value(Switches old, string name, string value) => name switch
    {
        "--scene" => old with { Game = old.Game with { scene = value } },
        "--screen" => old with { Game = old.Game with { screen = value } },
        "--language" when Enum.TryParse(value, ignoreCase: true, out Localization.GameLanguage language) =>
            old with { Game = old.Game with { language = language } },
        "--room" => old with { Game = old.Game with { room = value } },
        "--zone" => old with { Game = old.Game with { zone = value } },
        "--hero" => old with { Game = old.Game with { hero = value } },
        "--seed" when int.TryParse(value, CultureInfo.InvariantCulture, out int seed) => old with { Game = old.Game with { seed = seed } },
        "--save" when !string.IsNullOrWhiteSpace(value) => old with { Save = value },
        "--shot" when !string.IsNullOrWhiteSpace(value) => old with { Shot = value },
        "--at" when float.TryParse(value, CultureInfo.InvariantCulture, out float at) && at >= 0 && float.IsFinite(at) => old with { At = at },
        "--size" when ReadSize(value) is { } size => old with { Size = size },
        _ => null,
    };

    private static Point? ReadSize(string text) =>
        text.Split('x') is [var across, var down] && ReadSide(across) is { } width && ReadSide(down) is { } height ? new(width, height) : null;

    private static int? ReadSide(string text) => int.TryParse(text, CultureInfo.InvariantCulture, out int side) && side is > 0 and <= LongestSide ? side : null;
}
