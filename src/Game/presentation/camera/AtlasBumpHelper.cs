/// <summary>Marks an object whose pictures have relief. For tools of designers; nothing here uses it.</summary>
[Established]
public sealed class AtlasBumpHelper : Component;
