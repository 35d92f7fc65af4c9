using static Forge.Palette;
using static Forge.Shapes;

namespace Forge;

/// <summary>The HUD shows values as liquid in glass. A liquid uses steps of its ramp: 4 for light, 3 for the body and 2 for shade.</summary>
internal static class Liquids
{
    /// <summary>One column of a lying tube, to be drawn as wide as needed; without a liquid it is the empty glass.</summary>
    public static Picture Column(int height, string? liquid) => Picture.Of(1, height, (_, y) =>
    {
        if (y == 0 || y == height - 1) return Opaque | Ink;
        float down = (y - .5f) / (height - 2);
        return Opaque | (liquid == null ? Of("stone", down < .22f ? 2 : 0) : Of(liquid, down < .22f ? 4 : down < .62f ? 3 : 2));
    });
}
