namespace Engine;

/// <summary>Marks a static method without parameters that puts static state back to what it was before start-up.</summary>
[AttributeUsage(AttributeTargets.Method)]
public sealed class ResetAttribute : Attribute;

/// <summary>Marks a static field that is not reset, such as a cache, a buffer, or what every start sets anew.</summary>
[AttributeUsage(AttributeTargets.Field)]
public sealed class SurvivesResetAttribute : Attribute;
