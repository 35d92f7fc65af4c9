using Engine;

namespace Forge;

/// <summary>What the caves' own pieces shine with. Their pictures stand still, so the flicker stays below that of an open flame.</summary>
internal static class CaveLights
{
    private const float Breath = .04f;

    public static readonly PieceLight
        Day = new(5, 0xc8e1ff, .9f),
        Lantern = new(3.8f, 0xffb464, 1, Breath),
        Candles = new(3, 0xffaa5a, .9f, Breath),
        Embers = new(4, 0xff643c, 1),
        Amber = new(3.8f, 0xffbe50, .8f),
        Acid = new(3.2f, 0xaaff5a, .7f),
        Ghost = new(3.4f, 0x6effd2, .8f);
}
