namespace Forge;

/// <summary>The models of some items, by the items' keys. Every class derived from this is found by itself.</summary>
internal abstract class IconTable
{
    public static readonly IconTable[] All = Subclasses.Create<IconTable>();

    public virtual Dictionary<string, Thing> Things => [];

    /// <summary>Weapons have a second, wide picture for the HUD. In a slot the long ones stand at a steeper slant.</summary>
    public virtual Dictionary<string, Thing> ShortWeapons => [];

    /// <inheritdoc cref="ShortWeapons"/>
    public virtual Dictionary<string, Thing> LongWeapons => [];
}
