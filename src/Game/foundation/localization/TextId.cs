/// <summary>Marks a number as a text id, so that the content tests check that the text exists.</summary>
[AttributeUsage(AttributeTargets.Field | AttributeTargets.Property)]
public sealed class TextIdAttribute : Attribute;
