namespace Forge;

/// <summary>A carpet of state that runs towards the viewer: gold braid along its sides, a fringe at its near end, and worn patches.</summary>
internal static class Runner
{
    public static Picture Of(int width, int height, string ramp) => Picture.Of(width, height, (x, y) =>
    {
        int edge = Math.Min(x, width - 1 - x), fromEnd = height - y;
        if (fromEnd < 10 && (x % 3 == 0 || fromEnd < 4 - x % 4)) return 0;
        float wear = Noise.Cloud(x / 16f, y / 12f, 5) + y / 700f > .85f ? -.3f : 0;
        bool isBraid = edge is 4 or 5 || edge is > 7 and < 13 && Math.Abs(y % 10 - 5) == edge - 8;
        return Floors.Tone(isBraid ? "gold" : ramp, (edge == 0 ? .4f : 1.1f) + wear);
    });
}
