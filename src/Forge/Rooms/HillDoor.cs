using System.Numerics;

namespace Forge;

/// <summary>A front door on three swept steps, with no house behind it. When it is open, stairs climb into moonlight.</summary>
public sealed class HillDoor() : Family(Page.Scene)
{
    private const int Width = 72, Height = 100;
    private const float Sill = 6, Lintel = 50, Half = 11;           // pixels

    public override void Fill(Sketchbook book)
    {
        book.Prop("Props/HillDoor", m => Build(m, isOpen: false), Width, Height);
        book.Prop("Props/HillDoor_Open", m => Build(m, isOpen: true), Width, Height);
    }

    private static void Build(Model m, bool isOpen)
    {
        for (int step = 0; step < 3; step++)
            m.Box("stone", new(0, 1 + step * 2, 3 - step * 2), new(21 - step * 2, 1.1f, 10 - step * 2), .3f, .06f).Textured(.06f);
        foreach (int side in Growths.Sides)
        {
            m.Box("stone", new(side * (Half + 3), (Sill + Lintel) / 2, -2), new(3, (Lintel - Sill) / 2, 3), .5f).Textured(.1f);
            m.Box("stone", new(side * (Half + 3), Sill + 2, -2), new(4, 2, 4), .4f, .04f);
            m.Box("stone", new(side * 9.5f, Lintel + 8, -2), new(11.5f, 1.5f, 4.5f), .3f, .06f, Quaternion.CreateFromAxisAngle(Vector3.UnitZ, -side * .45f));
            m.Limb("green", new(side * 16, Lintel + 2, 2), new(side * 15, Lintel - 9 + side * 4, 2), 1.5f, .6f, -.1f);
        }
        m.Box("stone", new(0, Lintel + 1.5f, -2), new(Half + 8, 1.8f, 4.2f), .3f, .04f).Textured(.08f);
        m.Ball("blue", new(0, Lintel + 5, 1), new Vector3(4.5f, 3.2f, 1.5f)).Glowing(.8f);
        if (isOpen) Stairs(m);
        m.Bone(new Vector3(-Half, Sill, -1), 0, isOpen ? -1.35f : 0, 0, () => Leaf(m));
    }

    private static void Leaf(Model m)
    {
        const float Tall = (Lintel - Sill) / 2;
        m.Box("red", new(Half, Tall, 0), new(Half, Tall, 1), .2f, -.16f).Textured(.04f);
        foreach (float x in new[] { 6, 16f })
            foreach (float y in new[] { 10, 31f }) m.Box("red", new(x, y, 1), new(3.2f, 7, .7f), .3f, -.02f);
        m.Box("gold", new(Half, 20.5f, 1.2f), new(3.6f, 1, .6f), .2f, .1f);
        m.Ball("gold", new(Half * 2 - 2, 20.5f, 2.2f), 1.6f, .2f);
    }

    /// <summary>The steps are stripes on a flat pane, because nothing may show behind the frame.</summary>
    private static void Stairs(Model m)
    {
        const int Steps = 8;
        const float Rise = (Lintel - Sill) / Steps;
        for (int i = 0; i < Steps; i++)
        {
            float light = .3f + .7f * i / Steps;
            m.Box("blue", new(0, Sill + (i + .3f) * Rise, -3), new(Half, Rise * .3f, .4f), .1f).Glowing(light - .22f);
            m.Box("blue", new(0, Sill + (i + .8f) * Rise, -3), new(Half, Rise * .2f, .4f), .1f).Glowing(light);
        }
    }
}
