namespace Engine;

/// <summary>Marks a static method without parameters that puts static state back to what it was before start-up.</summary>
[AttributeUsage(AttributeTargets.Method)]
public sealed class ResetAttribute : Attribute;

/// <summary>Marks a static field that is not reset, because it is a cache or buffer whose contents can't change what the game does.</summary>
[AttributeUsage(AttributeTargets.Field)]
public sealed class SurvivesResetAttribute : Attribute;
