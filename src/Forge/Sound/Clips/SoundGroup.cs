using System.Runtime.CompilerServices;
using Forge;

namespace Soundworks;

/// <summary>Effects that are described in one file and made again only when it has changed. Every class derived from this is found by itself.</summary>
internal abstract class SoundGroup([CallerFilePath] string source = "")
{
    public static readonly SoundGroup[] All = Subclasses.Create<SoundGroup>();

    /// <summary>The file that describes the effects.</summary>
    public readonly string Source = source;

    public string Name => GetType().Name;

    public abstract Effect[] Effects { get; }
}
