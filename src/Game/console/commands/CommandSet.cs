using System.Globalization;

namespace Console;

/// <summary>
/// A group of console commands. The first component of a set registers them for the whole run; hotkeys work only while a component is in the scene.
/// A command gets the text behind its name and returns the answer.
/// </summary>
public abstract class CommandSet : Component
{
    protected const string Successful = "successful", Failed = "failed", NoNumber = "Press number in command.";
    protected const string OnlyInGameplay = "This command work in GamePlay scene.";

    private static readonly HashSet<Type> registered = [];

    protected static bool IsInGameplay => Scenes.Current == SceneLoader.GamePlay;

    private bool isInit => registered.Contains(GetType());

    /// <summary>Digits only, and no more than an int holds.</summary>
    protected static bool IsNumber(string text, out int number) => int.TryParse(text, NumberStyles.None, CultureInfo.InvariantCulture, out number);

    protected static string OnOrOff(bool isOn) => isOn ? "On" : "Off";

    /// <summary>Fails the command where what it works on is missing; the console shows the exception.</summary>
    protected static T Needed<T>(T? part) where T : Component =>
        part is { exists: true } ? part : throw new InvalidOperationException($"This scene has no {typeof(T).Name}.");

    protected abstract void Register();

    /// <summary>Runs in each frame while debug mode is on.</summary>
    protected virtual void CheckHotkeys() { }

    protected override void Started()
    {
        if (isInit) return;
        registered.Add(GetType());
        Register();
    }

    protected override void Frame()
    {
        if (Config.debug.debug) CheckHotkeys();
    }

    [SceneService(SceneLoader.MainMenu), SceneService(SceneLoader.GamePlay)]
    private static void MakeAll()
    {
        var own = SceneObject.Make("Commands");
        CommandSet[] sets =
        [
            new GameCommands(), new PlayerCommands(), new InterfaceCommands(), new RoomCommands(), new EnemiesCommands(),
            new MissionCommands(), new InvetoryCommands(), new SaveCommands(), new ShopCommands(),
        ];
        foreach (var set in sets) own.Add(set);
    }

    [Reset]
    private static void Reset() => registered.Clear();
}
