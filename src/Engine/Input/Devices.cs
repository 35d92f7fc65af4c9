namespace Engine;

public static class Devices
{
    internal static void Begin() { }
}
