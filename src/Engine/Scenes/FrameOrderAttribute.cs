namespace Engine;

/// <summary>When a type's frame hooks run among all others: lower numbers first, types without one have 0. Derived types inherit it.</summary>
[AttributeUsage(AttributeTargets.Class)]
public sealed class FrameOrderAttribute(int frame = 0, int late = 0) : Attribute
{
    public readonly int frame = frame, late = late;
}
