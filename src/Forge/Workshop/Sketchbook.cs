using Engine;

namespace Forge;

/// <summary>Collects a family's sprites and looks. Sprites are drawn in parallel, so a drawing must not change shared state.</summary>
public sealed class Sketchbook
{
    private readonly List<(string Name, Func<Picture> Draw, int FootX, int FootY, int Margin)> jobs = [];

    public Dictionary<string, LookData> Looks { get; } = [];

    /// <summary>Adds a sprite; the foot is its pivot, counted before cropping.</summary>
    public void Add(string name, int footX, int footY, Func<Picture> draw) => jobs.Add((name, draw, footX, footY, 0));

    public void Add(string name, Picture picture, int footX = 0, int footY = 0) => Add(name, footX, footY, () => picture);

    /// <summary>Adds a nine-slice sprite with borders of <paramref name="margin"/> pixels. It is never cropped.</summary>
    public void AddFrame(string name, int margin, Picture picture) => jobs.Add((name, () => picture, 0, 0, margin));

    public void Look(string name, LookData look) => Looks.Add(name, look);

    /// <summary>Draws one of the sprites into another picture, with its pivot at the given pixel.</summary>
    internal void DrawOn(Picture target, string name, int x, int y)
    {
        var job = jobs.Single(job => job.Name == name);
        target.Blit(job.Draw(), x - job.FootX, y - job.FootY);
    }

    internal IEnumerable<Sketch> Draw() => jobs.AsParallel().AsOrdered().SelectMany(job => Sketch.Cut(job.Name, job.Draw(), job.FootX, job.FootY, job.Margin));
}

/// <summary>A finished picture, cropped, with its pivot.</summary>
internal sealed record Sketch(string Name, Picture Picture, int PivotX, int PivotY, int Margin = 0, string? Halo = null)
{
    private const int HaloReach = 6;                                // pixels
    private const float HaloStrength = .02f;                        // of its colour, from each glowing pixel

    public static IEnumerable<Sketch> Cut(string name, Picture picture, int footX, int footY, int margin)
    {
        bool glows = margin == 0 && picture.Pixels.Any(p => p >> 24 == 254);
        var (x, y, width, height) = margin > 0 ? (0, 0, picture.Width, picture.Height) : picture.Bounds();
        yield return new(name, picture.Crop(x, y, width, height), footX - x, footY - y, margin, glows ? name + " halo" : null);
        if (glows) yield return Shine(name + " halo", picture, footX, footY);
    }

    private static Sketch Shine(string name, Picture picture, int footX, int footY)
    {
        var light = new (float R, float G, float B)[picture.Height + 2 * HaloReach, picture.Width + 2 * HaloReach];
        for (int y = 0; y < picture.Height; y++)
            for (int x = 0; x < picture.Width; x++)
            {
                uint p = picture[x, y];
                if (p >> 24 != 254 || (p & 0xffffff) == Palette.Ink) continue;
                for (int j = -HaloReach; j <= HaloReach; j++)
                    for (int i = -HaloReach; i <= HaloReach; i++)
                    {
                        float near = 1 - MathF.Sqrt(i * i + j * j) / (HaloReach + .5f);
                        if (near <= 0) continue;
                        float share = HaloStrength * near * near;
                        ref var at = ref light[y + j + HaloReach, x + i + HaloReach];
                        at = (at.R + (p >> 16 & 255) * share, at.G + (p >> 8 & 255) * share, at.B + (p & 255) * share);
                    }
            }
        var halo = Picture.Of(light.GetLength(1), light.GetLength(0), (x, y) =>
        {
            var (r, g, b) = light[y, x];
            uint colour = (uint)MathF.Min(r, 255) << 16 | (uint)MathF.Min(g, 255) << 8 | (uint)MathF.Min(b, 255);
            return colour == 0 ? 0 : Picture.Solid | colour;
        });
        var (left, top, width, height) = halo.Bounds();
        return new(name, halo.Crop(left, top, width, height), footX + HaloReach - left, footY + HaloReach - top);
    }
}
