/// <summary>Effects that are drawn in several sizes, which stand behind their names in pixels.</summary>
internal static class SizedLook
{
    private const int Smallest = 18, Largest = 90;

    /// <summary>Returns the look whose size comes nearest.</summary>
    /// <param name="name">One of "Effects", without its size.</param>
    /// <param name="size">Units.</param>
    public static LookData Nearest(string name, float size) => Enumerable.Range(Smallest, Largest - Smallest + 1)
        .OrderBy(pixels => MathF.Abs(pixels - size * PixelGrid.PixelsPerUnit))
        .Select(pixels => Sprites.FindLook($"Effects/{name}_{pixels}")).First(look => look != null)!;
}
