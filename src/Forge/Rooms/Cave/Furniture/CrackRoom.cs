using System.Numerics;

namespace Forge;

/// <summary>The rock has split here, down to the embers.</summary>
public sealed class CrackRoom() : Furnishing("Crack")
{
    private protected override void Furnish()
    {
        Flat("Rift", CaveParts.Fissure(270, 190, 4, .56f, "red"), CaveLights.Embers);
        Hung("Split", c => c.Mural(Split()), CaveLights.Embers);
        Tall("Halves", 1, 1, c => c.Sculpt(Halves));
        Low("Splinters", 1, 1, c => c.Sculpt(Splinters));
    }

    private static Picture Split()
    {
        var lying = CaveParts.Fissure(72, 34, 9, 0, "red");
        return Picture.Of(lying.Height, lying.Width, (x, y) => lying[y, x]);
    }

    private static void Halves(Model m)
    {
        for (int side = -1; side <= 1; side += 2)
            m.Box("stone", new(side * 9.5f, 16, 0), new(6, 18, 9), 2, 0, CaveParts.Turn(0, 0, -side * .22f)).Textured(.1f, .2f);
        m.Limb("red", new(0, 2, 4), new(0, 14, 2), 2.6f, 1).Glowing(.9f);
    }

    private static void Splinters(Model m)
    {
        for (int i = -2; i <= 2; i++) m.Lump(new(i * 5, 6, (i & 1) * 5), new(2.6f, 13 - Math.Abs(i) * 3, 3), -i * .5f, "stone", 0);
        m.Ball("red", new(0, 1, 9), new Vector3(4, 1.4f, 2)).Glowing(.8f);
    }
}
