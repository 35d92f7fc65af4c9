namespace Forge;

/// <summary>A kind of rock: its colour, and the crags and stones that its walls are built of.</summary>
/// <param name="Tinge">A second ramp, mixed into the first by <paramref name="Share"/>.</param>
/// <param name="IsRounded">It has grown in bulges, like dripstone; other rock has split into facets.</param>
/// <param name="Bed">Pixels between two of its layers.</param>
internal sealed record Rock(string Name, string Ramp, string Tinge, float Share, bool IsRounded, int Bed)
{
    public const int CragWidth = 44, CragHeight = 90, CragFoot = 84, StoneWidth = 36, StoneHeight = 30;
    private const float FootStep = .3f, TopStep = 2.55f, CapStep = 3.05f;
    private const int CapDepth = 9;                                 // pixels

    public static readonly Rock
        Green = new("Greenstone", "ghoul", "sea", .36f, IsRounded: false, Bed: 27),
        Ochre = new("Sandstone", "ghoul", "wood", .62f, IsRounded: false, Bed: 11),
        Basalt = new("Basalt", "stone", "blue", .45f, IsRounded: false, Bed: 44),
        Chalk = new("Dripstone", "ghoul", "bone", .3f, IsRounded: true, Bed: 24),
        Flesh = new("Flesh", "coat", "red", .36f, IsRounded: true, Bed: 13);

    public static readonly Rock[] All = [Green, Ochre, Basalt, Chalk, Flesh];

    /// <summary>Steps are rounded to thirds, so that surfaces stay flat.</summary>
    public uint Tone(float step)
    {
        step = MathF.Round(step * 3) / 3;
        return Picture.Mix(Floors.Tone(Ramp, step), Floors.Tone(Tinge, step), Share);
    }

    /// <summary>A pillar as high as a wall, dark at its foot and lit on top.</summary>
    public Picture Crag(int seed)
    {
        float half = 12 + Noise.At(seed, 1) * 5, height = 54 + Noise.At(seed, 2) * 14, ridgeShift = (Noise.At(seed, 3) - .6f) * 12;
        return Picture.Of(CragWidth, CragHeight, (x, y) =>
        {
            float up = CragFoot - y, across = x - CragWidth / 2f - (Noise.At(seed, 4) - .5f) * up * .1f;
            float fromRidge = across - ridgeShift - (Noise.Smooth(up / 14, 0, seed) - .5f) * 6;
            float sag = IsRounded ? across * across / (half * 2.6f) : MathF.Abs(fromRidge) * .3f, level = up - sag;
            float beds = level / Bed + Noise.At(seed, 5) + Noise.Smooth(x / 9f, level / 15, seed) * .25f, inBed = beds - MathF.Floor(beds);
            float swell = IsRounded ? (1 - inBed) * 2.5f - level * .03f : Noise.At((int)beds, across < 0 ? 0 : 1, seed) * 4 - 2;
            float inside = half + swell - MathF.Abs(across), above = level - height;
            if (inside < 0 || level < 0 || above > 0 && above + 2 * sag > CapDepth + 1) return 0;
            if (above > 0) return Tone(above < 1.3f ? CapStep + .45f : CapStep - (Noise.Smooth(x / 4f, y / 2f, seed) > .62f ? .35f : 0));

            float step = float.Lerp(FootStep, TopStep, MathF.Pow(level / height, .85f)) + ((x + y) % 2 - .5f) * .07f;
            float form = IsRounded ? -across / half * .5f + (Noise.Smooth(x / 1.6f, level / 26, seed) - .5f) * .6f
                : (fromRidge < -1 ? .22f : fromRidge < 0 ? .55f : -.4f) + (Noise.At((int)beds, fromRidge < 0 ? 2 : 3, seed) - .5f) * .35f;
            if (inside < 1) return Tone(step * (across < 0 ? .6f : .3f));
            if (inBed * Bed < 1.1f) return Tone(step * .55f);
            return Tone(step + (form + (inBed * Bed > Bed - 1.2f && !IsRounded ? .45f : 0)) * MathF.Min(1, .4f + level / 30));
        });
    }

    /// <summary>A block seen from above, with a lit top and a dark front.</summary>
    public Picture Stone(int seed)
    {
        const int Front = 7, Corners = 6;
        float wide = 10 + Noise.At(seed, 1, 9) * 6, deep = 7 + Noise.At(seed, 2, 9) * 3;
        float Out(int x, int y)
        {
            float dx = (x - StoneWidth / 2f) / wide, dy = (y - 11) / deep, farthest = IsRounded ? MathF.Sqrt(dx * dx + dy * dy) : 0;
            for (int i = 0; i < Corners; i++)
            {
                var (sin, cos) = MathF.SinCos((i + Noise.At(seed, i, 4) * .7f) * MathF.Tau / Corners);
                farthest = MathF.Max(farthest, (dx * cos + dy * sin) * (1.05f + Noise.At(seed, i, 5) * .2f));
            }
            return farthest;
        }
        return Picture.Of(StoneWidth, StoneHeight, (x, y) =>
        {
            float top = 2.45f + Noise.At(seed, 3, 9) * .4f
                + (IsRounded ? .35f - Out(x + 3, y + 2) * .8f : Noise.Smooth(x / 5f, y / 3f, seed) > .64f ? -.3f : 0);
            if (Out(x, y) < 1) return Tone(Out(x - 1, y + 1) >= 1 && !IsRounded ? top + .5f : top);
            for (int down = 1; down <= Front; down++)
                if (Out(x, y - down) < 1) return Tone((x < StoneWidth / 2 + 2 ? 1.75f : 1.25f) - down * .12f);
            return 0;
        }).Outlined(Tone(.2f) & 0xffffff);
    }
}
