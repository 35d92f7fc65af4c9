/// <summary>How each visual kind of effect looks and sounds on whomever it lies.</summary>
internal static class EffectLooks
{
    /// <param name="Look">One of "Effects"; none for kinds that show in other ways.</param>
    /// <param name="Sound">One of "Effects".</param>
    public readonly record struct Entry(string? Look, string? Sound);

    public static Entry Of(EffectVisualType kind) => kind switch
    {
        EffectVisualType.Freeze => new(null, "Freeze"),
        EffectVisualType.Stun => new(null, "Stun"),                 // its stars are its own
        EffectVisualType.Invisibility => new(null, "Invisible"),
        EffectVisualType.Invulnerability => new("Invulnerability", "Invulnerable"),
        EffectVisualType.Teleport => new("TeleportFlash", "Teleport"),
        EffectVisualType.None or EffectVisualType.OpenMap or EffectVisualType.Global or EffectVisualType.Push => default,
        _ => new(kind.ToString(), kind.ToString()),
    };
}
