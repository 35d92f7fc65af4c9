namespace Forge;

/// <summary>Blows and what they leave: slashes, splashes and stains.</summary>
internal sealed class Wounds() : Family(Page.Scene, ["Effects/Brushes"])
{
    public override void Fill(Sketchbook book)
    {
        foreach (var (name, ramp) in new[] { ("Slash", "stone"), ("SlashRed", "red"), ("SlashGreen", "green"), ("SlashViolet", "vio") })
            book.Add(new Film(name, 4, 50, 60, 50, 40) { End = ["OnAnimationEnd", "ReturnToPool"] }, frame => Brush.Crescent(ramp, 38, 17, .5f, frame));
        book.Add(new Film("SlashBig", 4, 60, 70, 60, 50) { End = ["OnAnimationEnd", "ReturnToPool"] }, frame => Brush.Crescent("stone", 62, 29, .42f, frame));
        book.Add(new Film("Claws", 4, 50, 60, 50, 40) { End = ["OnAnimationEnd", "ReturnToPool"] }, Claws);

        foreach (var (name, ramp, glows) in new[]
            { ("HitBlood", "red", false), ("HitIchor", "sea", false), ("HitSlime", "green", false), ("HitViolet", "vio", false), ("HitBone", "bone", false), ("HitStone", "stone", false), ("HitSparks", "gold", true) })
            book.Add(new Film(name, 6, 45, 50, 55, 60, 65, 70) { End = ["OnHitEnd"] }, frame => Splash(ramp, frame, glows));

        foreach (var (name, ramp, dark) in new[] { ("Blood", "red", 0), ("Ichor", "sea", 0), ("Acid", "green", 1), ("Violet", "vio", 0), ("Ash", "coat", 0) })
            for (int i = 0; i < Stains; i++) book.Add($"Stains/{name}_{i}", Stain(ramp, dark, 6 + i % 3 * 4, i), 24, 14);
    }

    private const int Stains = 6;

    private static Picture Claws(int frame)
    {
        var picture = new Picture(38, 38);
        foreach (float radius in new[] { 17f, 12.5f, 8 }) picture.Blit(Brush.Crescent("bone", 38, radius, 3.2f / radius, frame), 0, 0);
        return picture;
    }

    /// <summary>Drops that fly apart and fall.</summary>
    private static Picture Splash(string ramp, int frame, bool glows)
    {
        const int size = 40, drops = 13;
        const float gravity = .95f;                                 // pixels a frame, each frame more
        var picture = new Picture(size, size);
        var colours = Palette.Ramps[ramp];
        uint light = glows ? Picture.Glowing : Picture.Solid;
        for (int i = 0; i < drops; i++)
        {
            float angle = i * MathF.Tau / drops + Noise.At(i, 1), speed = 2 + Noise.At(i, 2) * 2.8f, age = frame + .7f;
            int x = (int)(size / 2f + MathF.Cos(angle) * speed * age), y = (int)(size / 2f - 3 + MathF.Sin(angle) * speed * .8f * age - 1.4f * age + gravity * age * age * .5f);
            int thick = frame < 2 ? 3 : frame < 4 ? 2 : 1;
            if (Noise.At(i, 3) < frame * .13f - .2f) continue;
            for (int j = 0; j < thick; j++)
                for (int k = 0; k < thick; k++)
                    if (thick < 3 || (j != 1 || k != 1) || frame == 0)
                        picture[x + k, y + j] = light | colours[Math.Clamp(colours.Length - 1 - j - (i % 3 == 0 ? 1 : 0), 1, colours.Length - 1)];
        }
        return picture.Outlined();
    }

    /// <summary>A puddle on the floor with a few drops around it.</summary>
    private static Picture Stain(string ramp, int dark, float radius, int seed) => Picture.Of(48, 28, (x, y) =>
    {
        float dx = x - 24, dy = y - 14, distance = MathF.Sqrt(dx * dx + dy * dy * 1.9f) / radius, noise = Noise.Cloud((x + seed * 50) / 6f, y / 6f, seed);
        float edge = distance + noise * .9f;
        bool drop = distance is > 1 and < 1.9f && Noise.At((x + seed) / 2, y / 2, seed + 20) > .955f;
        return edge < 1.15f || drop ? Picture.Solid | Palette.Of(ramp, edge < .8f ? dark + 1 : dark) : 0;
    });
}
