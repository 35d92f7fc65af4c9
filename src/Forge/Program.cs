using System.Diagnostics;
using Engine;
using Forge;
using Soundworks;

// Makes all pictures and sounds of the game below the folder given, and only those whose description has changed.
// With --measure it then prints whether the sounds keep to their limits, and fails if they don't.
var folder = args.FirstOrDefault(a => !a.StartsWith('-')) ?? "made";
var clock = Stopwatch.StartNew();
Directory.CreateDirectory(folder);
Pictures(folder);
SoundForge.Make(folder);
Console.WriteLine($"Forge: done after {clock.Elapsed.TotalSeconds:F1} s");
return !args.Contains("--measure") || Report.Print(folder) ? 0 : 1;

static void Pictures(string folder)
{
    var families = Subclasses.Create<Family>();
    var shelf = new Shelf(Path.Combine(folder, "shelf"));
    foreach (var page in families.GroupBy(f => f.Page))
    {
        var sketches = new List<Sketch>();
        var looks = new Dictionary<string, LookData>();
        foreach (var family in page)
        {
            var fingerprint = Shelf.Fingerprint(family.Sources());
            if (!shelf.TryTake(family.Name, fingerprint, out var drawn, out var moves))
            {
                var clock = Stopwatch.StartNew();
                var book = new Sketchbook();
                family.Fill(book);
                (drawn, moves) = ([.. book.Draw()], book.Looks);
                shelf.Put(family.Name, fingerprint, drawn, moves);
                Console.WriteLine($"Forge: {family.Name}, {drawn.Count} pictures, {clock.Elapsed.TotalSeconds:F1} s");
            }
            sketches.AddRange(drawn);
            foreach (var (name, look) in moves) looks.Add(name, look);
        }
        Packer.Write(Path.Combine(folder, "Pictures"), page.Key, sketches, looks);
    }
}
