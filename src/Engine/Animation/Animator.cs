namespace Engine;

public sealed class Animator : Component
{
    internal static void AdvanceAll() { }
}
