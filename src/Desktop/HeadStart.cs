using System.Runtime.Loader;
using Engine;

namespace Desktop;

/// <summary>Lets idle cores prepare what the first picture needs while the files are checked and the window opens.</summary>
internal static class HeadStart
{
    public static void Begin(string userFolder)
    {
        // The runtime notes in this file which methods a start has needed, and compiles them ahead at the next one.
        AssemblyLoadContext.Default.SetProfileOptimizationRoot(userFolder);
        AssemblyLoadContext.Default.StartProfileOptimization("start.cache");

        // Whatever fails here fails again when the game asks for it, and is reported then.
        if (File.Exists(Sprites.indexFile)) Task.Run(() => Sprites.sheets);
    }
}
