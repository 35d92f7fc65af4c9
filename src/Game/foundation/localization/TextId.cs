/// <summary>Marks a number that names a text, so that a missing text is found before anyone misses it.</summary>
[AttributeUsage(AttributeTargets.Field | AttributeTargets.Property)]
public sealed class TextIdAttribute : Attribute;
