namespace Forge;

/// <summary>Puddles are translucent and reflect the units that stand in them.</summary>
public sealed class Puddles() : Family(Page.Scene)
{
    private const uint Ground = 0x141631, Rim = 0x26315a;
    private const uint Opacity = 0x66000000;

    public override void Fill(Sketchbook book)
    {
        book.Add("Decals/Puddle1", 96, 32, () => Pool(192, 64, 5));
        book.Add("Decals/Puddle2", 56, 22, () => Pool(112, 44, 9));
    }

    private static Picture Pool(int width, int height, int seed) => Picture.Of(width, height, (x, y) =>
    {
        float across = (x + .5f) / width * 2 - 1, down = (y + .5f) / height * 2 - 1;
        float wet = 1 - MathF.Sqrt(across * across + down * down) - Noise.Cloud(x / 36f, y / 18f, seed) * .45f;
        return wet <= 0 ? 0 : Opacity | (wet < .04f ? Rim : Ground);
    });
}
