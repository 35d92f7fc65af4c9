/// <summary>Marks an object whose pictures have relief.</summary>
public sealed class AtlasBumpHelper : Component;
