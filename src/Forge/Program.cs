using System.Diagnostics;
using Forge;
using Forge.Sound;

// Puts all pictures and sounds of the game, and its icon, below the folder given, and makes those that the cache doesn't hold yet.
// With --measure it then prints whether the sounds keep to their limits, and fails if they don't.
const long MostCacheBytes = 1L << 30;
const int ThreadsPerCore = 4;

var folder = args.FirstOrDefault(a => !a.StartsWith('-')) ?? "made";
var clock = Stopwatch.StartNew();
var cache = ArtCache.Open(fallback: Path.Combine(folder, "cache"));

// Most work is shared out in parts that their owner waits for, which keeps a thread of the pool busy.
ThreadPool.SetMinThreads(Environment.ProcessorCount * ThreadsPerCore, Environment.ProcessorCount);
try
{
    Parallel.Invoke(
        () => SoundForge.Make(Path.Combine(folder, "Audio"), cache),
        () => PictureForge.Make(folder, cache),
        () => ProgramIcon.Save(folder));
}
catch (AggregateException faults)
{
    foreach (var fault in faults.Flatten().InnerExceptions)
    {
        if (!IsSlip(fault)) Console.WriteLine(fault);
        Console.Error.WriteLine($"{PlaceOf(fault)}: error: {fault.Message}");
    }
    return 1;
}
Disk.Flush(folder);
cache.Trim(MostCacheBytes);
Console.WriteLine($"Forge: done after {clock.Elapsed.TotalSeconds:F1} s");
return !args.Contains("--measure") || Report.Print(Path.Combine(folder, "Audio")) ? 0 : 1;

// A score or a drawing breaks a rule. The message says which and where, so a trace of calls would not help.
static bool IsSlip(Exception fault) => fault.GetBaseException() is InvalidDataException;

// A quiet build repeats only lines that begin with a place or a name, and "error".
static string PlaceOf(Exception fault) =>
    !IsSlip(fault)
    && new StackTrace(fault.GetBaseException(), fNeedFileInfo: true).GetFrames().FirstOrDefault(frame => frame.GetFileName() != null) is { } frame
        ? $"{frame.GetFileName()}({frame.GetFileLineNumber()})"
        : "Forge";
