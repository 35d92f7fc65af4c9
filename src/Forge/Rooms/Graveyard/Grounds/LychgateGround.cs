using static Forge.Canvas;

namespace Forge;

/// <summary>A paved court for the hearse, with a lawn to drive around. It has been round often since the gate was chained.</summary>
public sealed class LychgateGround() : Furnishing("Lychgate")
{
    private protected override void Furnish()
    {
        Floor(() => Picture.Of(Floors.Size, Floors.Size, Setts), isWhole: true);
        Flat("Lawn", Rounds.Of(350, 190, Lawn));
    }

    /// <summary>Small stones in bows, and moss between them.</summary>
    private static uint Setts(int x, int y)
    {
        const int Bow = 64, Stone = 8, High = 6;
        int i = x % Bow - Bow / 2, bent = (y + i * i / 64 + Floors.Size) % 126, row = bent / High, along = (x + row % 2 * Stone / 2) % Floors.Size;
        if (bent % High == 0 || along % Stone == 0)
            return Noise.Cloud(x / 16f, y / 16f, 3, 8, 8) > .52f ? Tone("green", 1) : Tone("stone", .6f);
        float step = 1.3f + Noise.At(along / Stone, row, 5) * .55f + (bent % High == 1 ? .25f : 0);
        return Picture.Mix(Tone("stone", step), Tone("ghoul", step), .5f);
    }

    private static uint Lawn(Rounds.Spot at)
    {
        const float Rim = .7f;
        if (at.Away < .26f)
        {
            float petal = float.Hypot((at.X + at.Y / 5 % 2 * 3) % 6 - 2.5f, at.Y % 5 - 2);
            return petal < 1.6f ? Tone(at.Away < .1f ? "gold" : at.Away < .19f ? "bone" : "vio", 2.7f - petal * .3f) : Greenery.Yew(at.X, at.Y, 1.5f);
        }
        if (at.Away < Rim - .05f) return Picture.Mix(Greenery.Turf(at.X, at.Y), Tone("green", 1.7f), .55f);
        if (at.Away < Rim) return Tone("ghoul", at.Turn * 60 % 1 < .15f ? .7f : 2.2f);
        float wobble = MathF.Sin(at.Turn * MathF.Tau * 3) * .012f, rut = MathF.Min(MathF.Abs(at.Away + wobble - .79f), MathF.Abs(at.Away - wobble - .93f));
        return rut < .02f ? CaveParts.Veil(Palette.Of("wood", 0), rut < .01f ? .6f : .35f) : 0;
    }
}
