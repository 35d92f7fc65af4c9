using System.Numerics;

namespace Forge;

/// <summary>The skin of a tiger on the floor, with its stuffed head towards the viewer.</summary>
internal static class TigerRug
{
    private const int Width = 74, Height = 100, SpineX = 37, RumpY = 24, HeadY = 70;
    private const float Squash = .84f;                              // the floor is seen from a slant
    private const int Back = 64;                                    // pixels from rump to neck, before it is squashed

    private readonly record struct Leg(Vector2 Hip, Vector2 Paw, float Thick, float Thin);

    private static readonly Leg[] Legs = [new(new(7, 6), new(27, -5), 8, 4.2f), new(new(8, 52), new(29, 62), 8.5f, 4.4f)];

    /// <summary>The left half.</summary>
    private static readonly string[] Face =
    [
        "...####......",
        "..#uvvu#.....",
        "..#uqqvu#####",
        "..#uqqvvvvvua",
        "..##uvvvaavva",
        "...#avvvvvvva",
        "..#vaavvvaavv",
        "..#vvvvv##vvv",
        ".#vaav##ED#vv",
        ".#vvvv#EDD#vu",
        "#mmaavv###vuu",
        "#mmmvvvvmmuuu",
        "#maammmmmm##q",
        ".#mmmmmommm##",
        ".#maamo######",
        "..#mm##oq#qqq",
        "..#mm#qooqrrr",
        "...#mm#qqqrrs",
        "...#mmm#oqqrr",
        "....#mmmmmmmm",
        ".....########",
    ];

    public static Picture Draw()
    {
        var rug = Picture.Of(Width, Height, (x, y) =>
        {
            var at = new Vector2(x - SpineX + .5f, (y - RumpY) / Squash);
            float edge = Edge(at);
            if (edge > 0) return Edge(at - new Vector2(2, 3)) < 0 ? CaveParts.Veil(Palette.Ink, .4f) : 0;
            return edge > -1.2f ? Floors.Tone("wood", .3f) : Fur(at, edge);
        });
        for (int side = 0; side < 2; side++) rug.Blit(Picture.Map(Face), side == 0 ? SpineX - 13 : SpineX, HeadY, flip: side == 1);
        return rug;
    }

    private static uint Fur(Vector2 at, float edge)
    {
        float across = MathF.Abs(at.X), nap = Noise.At((int)at.X, (int)at.Y / 3, 7) * .25f;
        foreach (var leg in Legs)
        {
            var (along, away) = Beside(leg, at);
            if (along <= .3f || away >= leg.Thick) continue;
            return edge > -2.6f ? Floors.Tone("bone", 2.1f) : along * 5 % 1 < .36f && along < .95f ? Floors.Tone("wood", .5f) : Floors.Tone("gold", 1.9f);
        }
        if (at.Y < 0) return (int)(at.Y + 99) / 3 % 2 == 0 ? Floors.Tone("wood", .5f) : Floors.Tone("gold", 1.8f);

        // Stripes are broad at the spine and end in a point; shorter ones come from the flanks between them.
        float bent = at.Y + across * across * .026f + (at.X < 0 ? 1.6f : 0), row = bent / 8.5f, place = MathF.Abs(row % 1 - .5f) * 8.5f;
        if (place < 2.1f - across * .13f || 4.25f - place < (across - 7) * .3f) return Floors.Tone("wood", .5f);
        return edge > -3.4f ? Floors.Tone("bone", 2 + nap) : Floors.Tone("gold", (across < 5 ? 1.5f : 1.95f) + nap);
    }

    /// <summary>Pixels from the skin's edge; below 0 inside.</summary>
    private static float Edge(Vector2 at)
    {
        float across = MathF.Abs(at.X), half = 10.5f + 4 * Hump(at.Y - 8, 11) + 5 * Hump(at.Y - 51, 11);
        float edge = MathF.Max(across - half, MathF.Max(-at.Y - 1 + across * .3f, at.Y - Back));
        foreach (var leg in Legs)
        {
            var (along, away) = Beside(leg, at);
            edge = MathF.Min(edge, away - float.Lerp(leg.Thick, leg.Thin, along));
            edge = MathF.Min(edge, Vector2.Distance(at with { X = across }, leg.Paw) - 5.4f);
        }
        float sway = 4 - 4 * MathF.Cos(at.Y * .14f);
        return at.Y is < 0 and > -27 ? MathF.Min(edge, MathF.Abs(at.X - sway) - 2.8f) : edge;
    }

    private static float Hump(float from, float wide) => MathF.Exp(-from * from / (wide * wide));

    private static (float Along, float Away) Beside(Leg leg, Vector2 at)
    {
        at.X = MathF.Abs(at.X);
        var way = leg.Paw - leg.Hip;
        float along = Math.Clamp(Vector2.Dot(at - leg.Hip, way) / way.LengthSquared(), 0, 1);
        return (along, Vector2.Distance(at, leg.Hip + way * along));
    }
}
