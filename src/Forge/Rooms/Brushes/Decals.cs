using System.Numerics;

namespace Forge;

/// <summary>Flat things that break up a floor or a wall: patches, cracks, pebbles, puddles, circles.</summary>
internal static class Decals
{
    /// <summary>A ragged patch, thickest in the middle; the tones go from its rim inwards.</summary>
    /// <param name="holes">0 for a closed patch, 1 for scattered tufts.</param>
    public static Picture Patch(int width, int height, int seed, float holes, params uint[] tones) => Picture.Of(width, height, (x, y) =>
    {
        float dx = (x + .5f) / width * 2 - 1, dy = (y + .5f) / height * 2 - 1, inside = 1 - MathF.Sqrt(dx * dx + dy * dy);
        float thick = inside + (Noise.Cloud(x / 7f + 50, y / 6f + 50, seed) - .5f) * 1.5f;
        if (inside <= 0 || thick <= .12f || Noise.Cloud(x / 3f, y / 3f, seed + 5) < holes * .58f) return 0;
        return Picture.Solid | tones[Math.Min(tones.Length - 1, (int)(thick * 1.5f * tones.Length))];
    });

    /// <summary>A crack with short forks. The floor shows through it, so that it is a little darker than any floor.</summary>
    /// <param name="ramp">Of the light on its lower lip.</param>
    public static Picture Crack(int width, int height, int seed, string ramp)
    {
        const uint Deep = 0x90000000 | Palette.Ink, Thin = 0x58000000 | Palette.Ink;
        uint lip = 0x50000000 | Palette.Of(ramp, 3);
        var crack = new Picture(width, height);
        void Run(float x, float y, float heading, float length, int fork)
        {
            int way = Noise.At(fork, 2, seed) > .5f ? 1 : -1, knee = 4;
            float angle = heading + way * .4f;
            for (int i = 0; i < length; i++)
            {
                if (i == knee)
                {
                    way = -way;
                    if (fork == 0 && Noise.At(i, 3, seed) > .35f) Run(x, y, angle - way * .15f, 4 + Noise.At(i, 4, seed) * length * .3f, i);
                    angle = heading + way * (.25f + Noise.At(i, fork, seed) * .55f);
                    knee += 3 + (int)(Noise.At(i, 1, seed) * 5);
                }
                (x, y) = (x + MathF.Cos(angle), y + MathF.Sin(angle) * .8f);
                if (crack[(int)x, (int)y + 1] == 0) crack[(int)x, (int)y + 1] = lip;
                if (crack[(int)x, (int)y] != Deep) crack[(int)x, (int)y] = fork == 0 && i < length * .75f ? Deep : Thin;
            }
        }
        Run(1, height * (.35f + .3f * Noise.At(0, 0, seed)), (Noise.At(0, 1, seed) - .5f) * .5f, width - 2, 0);
        return crack;
    }

    /// <summary>Pebbles of two pixels, each with its shadow.</summary>
    public static Picture Pebbles(int width, int height, int seed, int count, string ramp)
    {
        var pebbles = new Picture(width, height);
        for (int i = 0; i < count; i++)
        {
            float angle = Noise.At(i, 1, seed) * MathF.Tau, away = MathF.Sqrt(Noise.At(i, 2, seed));
            int x = (int)((MathF.Cos(angle) * away + 1) * (width - 4) / 2);
            int y = (int)((MathF.Sin(angle) * away + 1) * (height - 4) / 2);
            int size = Noise.At(i, 3, seed) > .7f ? 3 : 2;
            for (int row = 0; row <= size; row++)
                for (int column = 0; column < size; column++)
                    pebbles[x + column, y + row] = Floors.Tone(ramp, row == size ? 0 : row + column == 0 ? 3 : row == size - 1 ? 1 : 2);
        }
        return pebbles;
    }

    /// <summary>Scatters small pictures, drawing those in front last.</summary>
    public static Picture Strewn(int width, int height, int seed, int count, params Picture[] pieces)
    {
        var heap = new Picture(width, height);
        for (int i = 0; i < count; i++)
        {
            var piece = pieces[i % pieces.Length];
            float angle = Noise.At(i, 1, seed) * MathF.Tau, away = Noise.At(i, 2, seed), down = (i + .5f) / count * 2 - 1;
            int x = (int)((width - piece.Width) / 2f * (1 + MathF.Cos(angle) * away)), y = (int)((height - piece.Height) / 2f * (1 + down));
            heap.Blit(piece, x, y, flip: Noise.At(i, 3, seed) > .5f);
        }
        return heap;
    }

    /// <summary>
    /// Water. Its alpha, <see cref="Mirror"/>, is no opacity: the room's picture mixes the floor with 40 % of the
    /// colour below it and takes the alpha over as its share of mirror.
    /// The rim is one step brighter.
    /// </summary>
    public static Picture Puddle(int width, int height, int seed)
    {
        float Depth(int x, int y)
        {
            float dx = (x + .5f) / width * 2 - 1, dy = (y + .5f) / height * 2 - 1;
            return 1 - MathF.Sqrt(dx * dx + dy * dy) + (Noise.Smooth(x / 12f + 9, y / 9f + 9, seed) - .5f) * .55f - .22f;
        }
        return Picture.Of(width, height, (x, y) => Depth(x, y) <= 0 ? 0
            : Mirror | Palette.Of("blue", MathF.Min(MathF.Min(Depth(x - 1, y), Depth(x + 1, y)), MathF.Min(Depth(x, y - 1), Depth(x, y + 1))) <= 0 ? 1 : 0));
    }

    /// <summary>Alpha of water: three quarters.</summary>
    public const uint Mirror = 0xbf000000;

    /// <summary>Two rings, a star and marks between them, squeezed as the floor is.</summary>
    /// <param name="skip">How many points the star's lines jump over.</param>
    public static Picture Circle(int radius, int points, int skip, uint colour, uint bright, bool glows)
    {
        const float squash = .8f;
        int width = radius * 2 + 3, height = (int)(radius * 2 * squash) + 3;
        var circle = new Picture(width, height);
        void Dot(Vector2 at)
        {
            int x = (int)MathF.Round(width / 2 + at.X), y = (int)MathF.Round(height / 2 + at.Y * squash);
            if (Noise.At(x / 2, y / 2, 3) > .1f)
                circle[x, y] = (glows ? Picture.Glowing : Picture.Solid) | (Noise.Smooth(x / 6f, y / 6f, 9) > .55f ? bright : colour);
        }
        static Vector2 At(float turn, float away) => new(MathF.Sin(turn * MathF.Tau) * away, -MathF.Cos(turn * MathF.Tau) * away);
        float inner = radius * .78f;
        for (int i = 0; i < radius * 8; i++)
        {
            Dot(At(i / (radius * 8f), radius));
            if (i % 3 != 0) Dot(At(i / (radius * 8f), inner));
        }
        for (int i = 0; i < points; i++)
            for (int k = 0; k <= radius * 2; k++) Dot(Vector2.Lerp(At((float)i / points, inner), At((float)(i + skip) / points, inner), k / (radius * 2f)));
        for (int i = 0; i < points * 2; i++)
            for (int k = 0; k < 3; k++) Dot(At((i + .5f) / (points * 2) + (k - 1) * .006f * (i % 3), radius * .85f + k * 1.6f));
        return circle;
    }

    /// <summary>A small thing lying on the floor: seen steeply, dull and without an outline, so that nobody takes it for loot.</summary>
    public static Picture Dropped(Action<Model> build)
    {
        const int size = 48;
        const float steep = .95f, dull = .17f;
        var model = new Model();
        build(model);
        foreach (var part in model.Parts) part.Lit -= dull;
        return Caster.Draw(model, size, size, size / 2, size / 2, 0, steep, outline: false);
    }

    /// <summary>Adds a flat sprite with its pivot at the centre.</summary>
    public static void Flat(this Sketchbook book, string name, Picture picture, int lift = 0) =>
        book.Add(name, picture, picture.Width / 2, picture.Height / 2 + lift);
}
