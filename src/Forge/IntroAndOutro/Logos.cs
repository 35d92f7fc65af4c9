using static Forge.Palette;

namespace Forge;

/// <summary>The two plates that open the program. They have a small page to themselves, so that the first picture loads little.</summary>
internal sealed class Logos() : Family(new Page("Logos"))
{
    private static readonly Lighting Light = new(new(-80, 200, 160), 420, Of("gold", 4), Of("sea", 4)) { Face = new(0, 100) };

    public override void Fill(Sketchbook book)
    {
        book.Add("Opening/Seal", Colossus.FootX, Colossus.FootY - 100, () => Colossus.Draw(Seal, Light).Flat());
        book.Add("Opening/Bar", Colossus.FootX, Colossus.FootY - 100, () => Colossus.Draw(Bar, Light).Flat());
    }

    /// <summary>A brass medal: the lighthouse stands on a closed eye, whose lashes are the waves.</summary>
    private static void Seal(Model m)
    {
        m.Ball("sea fine", new(0, 100, -8), new System.Numerics.Vector3(62, 62, 6), -.12f);
        m.Hoop("gold", new(0, 100, 0), 64, 4.5f, .1f).Glossy(.5f);
        m.Hoop("gold", new(0, 100, 0), 54, 1.3f, .1f);
        for (int i = 0; i < 44; i++) m.Ball("gold", new(Anatomy.Towards(i * MathF.Tau / 44) * 70 + new System.Numerics.Vector2(0, 100), -2), 3.4f, .05f);
        m.Strand("gold", .15f, new(-40, 88, 2, 1.5f), new(-20, 77, 4, 3), new(0, 74, 5, 3.6f), new(20, 77, 4, 3), new(40, 88, 2, 1.5f));
        for (int i = -3; i <= 3; i++)
        {
            m.Limb("gold", new(i * 10, 74 + i * i * .8f, 3), new(i * 12.5f, 58 + i * i * 1.5f, 2), 2.2f, .7f, .1f);
            if (i != 0) m.Limb("gold", new(Math.Sign(i) * 13, 127, 1), new(Math.Sign(i) * 40, 105 + Math.Abs(i) * 9, 1), .6f, 1.5f, .3f);
        }
        m.Lathe("bone", 0, 4, .12f, (78, 13), (84, 10), (120, 6));
        foreach (int y in new[] { 92, 108 }) m.Cone("red", new(0, y, 4), 4, 20 - y * .11f, 19.2f - y * .11f, lit: .1f);
        m.Cone("gold", new(0, 121, 4), 1.2f, 10, 10);
        m.Cone("gold", new(0, 127, 4), 5, 5.5f, 5.5f).Glowing(1.1f);
        m.Cone("gold", new(0, 137, 4), 5, 9, .6f, lit: .1f);
    }

    /// <summary>The four notes of the lullaby between repeat signs, in brass wire.</summary>
    private static void Bar(Model m)
    {
        for (int line = -2; line <= 2; line++) m.Limb("gold", new(-120, 100.5f + line * 12, 0), new(120, 100.5f + line * 12, 0), 1.1f, 1.1f, -.05f);
        foreach (int side in Growths.Sides)
        {
            m.Box("gold", new(side * 120, 100, 2), new(3, 26, 2), 1, .15f);
            m.Box("gold", new(side * 111, 100, 2), new(1.2f, 25, 2), .5f, .15f);
            foreach (int y in new[] { 94, 106 }) m.Ball("gold", new(side * 102, y, 2), 3, .2f).Glossy(.5f);
        }
        foreach (var (x, y) in new[] { (-72, 70), (-14, 76), (22, 94), (70, 88) })
        {
            m.About(new(x, y, 6), 0, 0, .4f, () => m.Ball("bone", new(x, y, 6), new System.Numerics.Vector3(9, 6.4f, 5), .25f).Glossy(.5f));
            m.Limb("bone", new(x + 7.5f, y + 2, 6), new(x + 7.5f, y + 42, 6), 1.3f, 1.3f, .3f);
        }
        m.Ball("bone", new(-55, 70, 6), 2.6f, .3f);
        m.Strand("bone", .3f, new(-6, 118, 6, 1.6f), new(0, 108, 6, 2.6f), new(6, 100, 6, 1.6f), new(3, 90, 6, .7f));
    }
}
