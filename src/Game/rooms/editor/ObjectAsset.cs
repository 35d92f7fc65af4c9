/// <summary>A placed template as a designer's tool lists it.</summary>
[Established]
public sealed record ObjectAsset(string TemplateName, string Directory, Vector2 Position, Vector2 Scale, float Rotation);
