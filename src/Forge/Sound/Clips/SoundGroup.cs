namespace Forge.Sound;

/// <summary>Effects that are described in one file and made again only when their code has changed. Every class derived from this is found by itself.</summary>
internal abstract class SoundGroup
{
    public static readonly SoundGroup[] All = Subclasses.Create<SoundGroup>();

    public string Name => GetType().Name;

    public abstract Effect[] Effects { get; }
}
