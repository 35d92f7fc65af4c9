namespace Engine;

public static class Ui
{
    internal static void Layout() { }
}
