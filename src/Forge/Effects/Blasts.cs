namespace Forge;

/// <summary>Muzzle flashes, impacts, and jets of flame and acid.</summary>
[InEveryZone]
internal sealed class Blasts() : Family(Page.Scene)
{
    private static readonly (string Name, Brush.Heat Heat)[] Colours =
    [
        ("Gold", Brush.Heat.Gold), ("Red", Brush.Heat.Fire), ("Blue", Brush.Heat.Cold),
        ("Violet", Brush.Heat.Eldritch), ("Sea", Brush.Heat.Deep), ("Green", Brush.Heat.Acid),
    ];

    public override void Fill(Sketchbook book)
    {
        foreach (var (name, heat) in Colours)
        {
            var muzzle = new Film("Muzzle" + name, 4, 35, 40, 40, 50) { Events = [(2, "OnFlashOver")], End = ["OnAnimationOver"] };
            book.Add(muzzle, frame => Muzzle(heat, frame), (1, MuzzleHeight / 2));
            book.Add(new Film("Impact" + name, 5, 45) { End = ["OnAnimationEnd"] }, frame => Brush.Burst(heat, 8, (frame + .6f) / 5));
        }
        book.Add(new Film("ImpactDust", 5, 50) { End = ["OnAnimationEnd"] }, frame => Brush.Burst(Brush.Heat.Dust, 7, (frame + .6f) / 5, glows: false));

        // shown five times as fast
        book.Add(new Film("GunfireRed", 4, 175, 200, 200, 250) { Like = "MuzzleRed", End = ["OnGunFireLastFrame"] });

        book.Add(new Film("FlameJet", 6, 50) { End = ["ReturnToPool"] }, Jet, (0, JetWidth / 2));
        book.Add(new Film("AcidJet", 6, 40) { End = ["ReturnToPool"] }, Spray, (0, JetWidth / 2));
    }

    private const int MuzzleLength = 18, MuzzleHeight = 13, JetLength = 92, JetWidth = 34;

    /// <summary>
    /// Draws a muzzle flash: a flame to the right with a short one to each side, then a wisp of smoke.
    /// It is largest at once, because the gun jumps up right after the shot.
    /// </summary>
    private static Picture Muzzle(Brush.Heat heat, int frame)
    {
        float length = new[] { 17f, 12, 9, 7 }[frame], thick = new[] { 4.8f, 3, 2, 1.2f }[frame];
        return Picture.Of(MuzzleLength, MuzzleHeight, (x, y) =>
        {
            float along = x / length, off = MathF.Abs(y + .5f - MuzzleHeight / 2f);
            float tongue = 1 - off / (thick * MathF.Sqrt(MathF.Max(0, 1 - along)) * MathF.Min(1, .45f + along * 2.5f) + .01f);
            float beside = frame == 0 ? 1 - MathF.Abs(x - 2.5f) / 1.8f - off / 6.5f : 0;
            float glow = MathF.Max(tongue, beside * .6f) - (frame == 3 ? Noise.At(x, y) * 1.1f : 0);
            if (along >= 1 || glow <= 0) return 0;
            var (ramp, step) = heat.Colours[Math.Clamp((int)((glow * .75f + .45f - frame * .12f) * heat.Colours.Length), 0, heat.Colours.Length - 1)];
            return Picture.Glowing | Palette.Of(ramp, step);
        });
    }

    /// <summary>A spray of acid: a thin stream that breaks up into a cone of drops, which are drawn out along their flight.</summary>
    private static Picture Spray(int frame)
    {
        float front = new[] { .45f, .8f, 1, 1, 1, 1 }[frame], back = new[] { 0, 0, 0, .2f, .5f, .75f }[frame];
        var colours = Brush.Heat.Acid.Colours;
        return Picture.Of(JetLength, JetWidth, (x, y) =>
        {
            float along = (x + .5f) / JetLength, half = 1.5f + along * (JetWidth / 2f - 3), across = (y + .5f - JetWidth / 2f) / half;
            float drops = Noise.Cloud((x - frame * 11) / 4f + 40, across * 5 + 20, 5);
            float edges = across * across * .5f + MathF.Max(0, along - front + .12f) * 3 + MathF.Max(0, back - along) * 4;
            float glow = drops - .15f - MathF.Sqrt(along) * .38f - edges * .5f;
            if (glow <= 0 || MathF.Abs(across) > 1) return 0;
            var (ramp, step) = colours[Math.Clamp((int)((.3f + glow * 1.6f) * colours.Length), 0, colours.Length - 1)];
            return Picture.Glowing | Palette.Of(ramp, step);
        });
    }

    /// <summary>Draws a flame thrower's jet: a cone of fire that leaves the pipe and burns out.</summary>
    private static Picture Jet(int frame)
    {
        float front = new[] { .35f, .7f, 1, 1, 1, 1 }[frame], back = new[] { 0, 0, 0, .1f, .4f, .7f }[frame];
        var colours = Brush.Heat.Fire.Colours;
        return Picture.Of(JetLength, JetWidth, (x, y) =>
        {
            float along = (x + .5f) / JetLength, half = 2 + along * (JetWidth / 2f - 3), off = MathF.Abs(y + .5f - JetWidth / 2f) / half;
            float noise = Noise.Cloud((x - frame * 13) / 9f + 40, y / 6f, 9);
            float glow = 1.15f - off - along * .35f + (noise - .5f) * 1.3f - MathF.Max(0, along - front + .1f) * 6 - MathF.Max(0, back - along + .1f) * 6;
            if (glow <= 0) return 0;
            var (ramp, step) = colours[Math.Clamp((int)(glow * 6), 0, colours.Length - 1)];
            return Picture.Glowing | Palette.Of(ramp, step);
        });
    }
}
