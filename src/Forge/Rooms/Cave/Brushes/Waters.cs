namespace Forge;

/// <summary>Standing and running water. Its far bank is seen from the front, so it lies below the floor.</summary>
internal static class Waters
{
    /// <summary>A round bay of a pool, in shares of the picture.</summary>
    public readonly record struct Bay(float X, float Y, float Wide, float High);

    public static readonly Bay[]
        Round = [new(.5f, .5f, .46f, .44f)],
        Kidney = [new(.3f, .42f, .27f, .36f), new(.52f, .66f, .28f, .26f), new(.76f, .5f, .2f, .3f)],
        Twins = [new(.25f, .6f, .22f, .34f), new(.5f, .48f, .2f, .12f), new(.74f, .38f, .23f, .32f)],
        Tailed = [new(.34f, .46f, .31f, .4f), new(.66f, .62f, .22f, .17f), new(.86f, .76f, .11f, .13f)];

    public static Picture Pool(int width, int height, int seed, Bay[] bays, string ramp = "blue") => Of(width, height, seed, ramp, (x, y) =>
        bays.Max(bay => (1 - float.Hypot((x / width - bay.X) / bay.Wide, (y / height - bay.Y) / bay.High)) * MathF.Min(bay.Wide * width, bay.High * height)));

    /// <param name="shape">Pixels from the shore; below 0 on land.</param>
    public static Picture Of(int width, int height, int seed, string ramp, Func<float, float, float> shape)
    {
        const int Bank = 3;
        float Depth(int x, int y) => shape(x, y) + (Noise.Smooth(x / 11f, y / 8f, seed) - .65f) * 5;
        return Picture.Of(width, height, (x, y) =>
        {
            float depth = Depth(x, y);
            if (depth < 0) return 0;
            if (Depth(x, y - Bank) < 0) return Floors.Tone("coat", Depth(x, y - 1) < 0 ? 2.3f : .4f);
            bool isRipple = Noise.Smooth(x / 8f, y * 1.1f, seed + 9) > .9f;
            float step = (depth < 1.2f ? 2.5f : depth < 5 ? 1.8f : depth < 12 + (x + y) % 2 * 2 ? 1.55f : 1.3f) + (isRipple ? .7f : 0);
            return Picture.Mix(Floors.Tone(ramp, step), Floors.Tone("sea", step), .3f);
        });
    }
}
