using static Forge.Canvas;

namespace Forge;

/// <summary>Mosaic and pigeonholes of the court for urns.</summary>
public sealed class UrnCourtGround() : Furnishing("UrnCourt")
{
    private const int Foot = 58;                                    // pixels from the top, where the wall is dark

    private protected override void Furnish()
    {
        Floor(() => Picture.Of(Floors.Size, Floors.Size, Scales));
        Wall(() => Picture.Of(Faces.Width, Faces.Height, Niches), left => Faces.BrickEnd("bone", left));
        Flat("Dial", Rounds.Of(150, 108, Dial));
        Strewn("Plate", "344443", "324223", "344443");
        Strewn("Ash", "..4...", ".3434.", "343343", ".3..3.");
        Strewn("Glasses", ".33...33.", "3..333..3", ".33...33.");
    }

    /// <summary>A mosaic of scales, each of small stones around the middle of its rim.</summary>
    private static uint Scales(int x, int y)
    {
        const int Half = 16, Down = 8, Front = 2;                   // pixels; rows that may cover a point
        int row = y / Down + Front, across = Across(row);
        while (float.Hypot(across + .5f, y - row * Down) > Half && row > y / Down + 1) across = Across(--row);
        float away = float.Hypot(across + .5f, y - row * Down);
        string ramp = row % 4 < 2 ? "coat" : "stone";
        return Tone(ramp, away > Half - 1.4f ? .6f : away % 4 < .9f ? .9f : (int)(away / 4) % 2 == 0 ? 1.75f : 1.25f);

        int Across(int of) => (x + of % 2 * Half) % (2 * Half) - Half;
    }

    /// <summary>Marble pigeonholes for ashes, some of them closed with a plate.</summary>
    private static uint Niches(int x, int y)
    {
        const int Wide = 16, High = 17, Cornice = 8;
        if (y < Cornice || y > Foot) return Tone("bone", (y < Cornice ? y : y - Foot) switch { 0 => 2.9f, 1 => .7f, 7 => .5f, 5 => 1.2f, _ => 2.1f });
        int column = x / Wide, row = (y - Cornice) / High, i = x % Wide, up = High - 1 - (y - Cornice) % High;
        float across = MathF.Abs(i - 7.5f), chance = Noise.At(column, row, 7);
        if (up == 0 || i == Wide - 1) return Tone("bone", .6f);
        if (float.Hypot(across, Math.Max(0, up - 9)) > 6) return Tone("bone", i == 0 || up == High - 1 ? 2.6f : 1.9f);
        if (chance > .66f) return Tone("stone", up % 3 == 1 && across < 4 && up is > 4 and < 12 ? 1.5f : 2.9f);
        bool isUrn = up < 12 && across < (up > 9 ? 1 : up == 8 ? 3.4f : 1.6f + MathF.Sin(up / 8f * MathF.PI) * 2.6f);
        if (!isUrn || chance < .08f) return Tone("wood", .25f);
        return Tone(chance < .25f ? "gold" : chance < .45f ? "sea" : "ghoul", i > 7 ? 1.4f : chance < .25f ? 1.9f : 2.4f);
    }

    private static uint Dial(Rounds.Spot at)
    {
        if (at.Away is > .94f or > .7f and < .74f or < .1f || at.Away > .74f && at.Turn * 12 % 1 < .08f) return Tone("wood", 1.9f);
        return at.Away < .7f && at.Turn * 16 % 1 < .5f ? Tone("stone", 1) : Tone("coat", 1.8f);
    }
}
