using static Forge.Canvas;

namespace Forge;

/// <summary>A drive for the hearse. It has been round often since the gate was chained.</summary>
public sealed class LychgateGround() : Furnishing("Lychgate")
{
    private protected override void Furnish() => Flat("Drive", Rounds.Of(356, 196, Drive));

    private static uint Drive(Rounds.Spot at)
    {
        const float Inner = .72f;
        float fray = Noise.At(at.X / 2, at.Y / 2, 4) * .025f;
        if (at.Away < Inner + fray || at.Away > 1 - fray) return 0;
        float wobble = MathF.Sin(at.Turn * MathF.Tau * 3) * .012f, rut = MathF.Min(MathF.Abs(at.Away + wobble - .81f), MathF.Abs(at.Away - wobble - .92f));
        uint gravel = Picture.Mix(Greenery.Gravel(at.X, at.Y), Tone("bone", 1.4f), .4f);
        if (rut < .014f) return Picture.Mix(gravel, Palette.Ink, .35f);
        return at.Away < Inner + .035f ? Tone("ghoul", at.Turn * 60 % 1 < .15f ? .7f : 1.9f) : gravel;
    }
}
