using static System.MathF;

namespace Forge.Sound;

/// <summary>A single sound of an <see cref="Ambience"/>. No foe and no door may sound like it.</summary>
/// <param name="Level">Its loudest eighth of a second in dB.</param>
/// <param name="Side">From -1 for left to 1 for right.</param>
/// <param name="Far">From 0 for the same room to 1 for the end of the street: duller, and in the end nothing but echo.</param>
/// <param name="At">The seconds of the loop at which it is heard, each time a little different.</param>
internal sealed record PassingSound(string Name, float Level, float Side, float Far, float Seconds, Func<Signal> Sound, params int[] At)
{
    private const float Bright = 9000, Dull = .07f;                 // Hz that are heard beside it, and the share of them that comes from afar
    private const float BetweenEars = .0006f;                       // seconds by which the far ear hears it later

    private Effect Effect => new(Name, Level, Seconds, () => Sound().Low(Bright * Pow(Dull, Far)));

    /// <summary>Adds it to both sides of a loop, and to what echoes.</summary>
    public void AddTo(float[][] sides, float[] room)
    {
        float angle = (Side + 1) * PI / 4, near = 1 - Far * .6f;
        int late = (int)(BetweenEars * Side * Signal.Rate);
        for (int take = 0; take < At.Length; take++)
        {
            var sound = Effect.Make(take);
            for (int i = 0, at = At[take] * Signal.Rate; i < sound.Length; i++, at++)
            {
                sides[0][(at + Math.Max(0, late)) % room.Length] += sound[i] * near * Cos(angle);
                sides[1][(at + Math.Max(0, -late)) % room.Length] += sound[i] * near * Sin(angle);
                room[at % room.Length] += sound[i] * Far;
            }
        }
    }
}
