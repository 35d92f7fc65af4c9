using System.Globalization;
using Desktop;
using Engine;

CultureInfo.DefaultThreadCurrentCulture = CultureInfo.CurrentCulture = CultureInfo.InvariantCulture;

if (!Switches.TryRead(args, out var switches, out var fault))
{
    Console.Error.WriteLine(fault);
    return 2;
}
if (global::Game.Refusal(switches.Game) is { } refusal)
{
    Console.Error.WriteLine(refusal);
    return 2;
}
Storage.Folder = switches.Save ?? UserFolder.Default;
using var log = new LogFile(Storage.Folder);
if (OperatingSystem.IsLinux() && switches.Shot == null && !UserFolder.HasScreen)
{
    Console.Error.WriteLine("There is no screen to open a window on; --shot FILE saves a picture without one.");
    return 1;
}
using var window = new GameWindow(switches);
window.Run();
return 0;
