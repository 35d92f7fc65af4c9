using System.Numerics;

namespace Forge;

/// <summary>The Thief with each weapon that she can find, under the name of its large picture.</summary>
internal sealed class ThiefWeapons() : Family(Page.Scene)
{
    public override void Fill(Sketchbook book)
    {
        Thief.Look("Thief/Weapons/Sabre", new((m, p) =>
        {
            m.Rod("stone", 1.2f, .45f, .5f, new(0, 0, 1), new(0, .5f, 7), new(0, 3, 14));
            m.Ball("gold", new(0, 0, 1.4f), new Vector3(1.8f, 2, .9f), .2f);
        })).AddTo(book);
        Thief.Look("Thief/Weapons/Crowbar", new((m, p) =>
            m.Rod("red", 1.1f, .9f, .2f, new(0, 0, -4), new(0, 0, 10), new(0, 2.4f, 12), new(0, 4, 10.4f)))).AddTo(book);
        Thief.Look("Thief/Weapons/Hook_Whip", new((m, p) =>
        {
            m.Limb("wood", new(0, 0, -3), new(0, 0, 3), 1.2f, 1, .1f);
            if (p.Push > 3)
            {
                m.Limb("wood", new(0, 0, 3), new(0, .6f, 9), .6f, .6f, .35f);  // the lash begins here
                return;
            }
            m.Ring("wood", new(0, -2.6f, 3), 2.9f, .8f, -.1f, Quaternion.CreateFromAxisAngle(Vector3.UnitZ, MathF.PI / 2));
            m.Rod("stone", .9f, .5f, .45f, new(0, 0, 4), new(0, .6f, 8), new(0, -2, 9));
        })).AddTo(book);
        Thief.Look("Thief/Weapons/Razors", new(Razor), Razor).AddTo(book);
        Thief.Look("Thief/Weapons/Ash Chainsaw", new(Saw)).AddTo(book);
    }

    public static void Saw(Model m, Pose p)
    {
        m.Box("red", new(0, .4f, 2), new(2, 2.6f, 3.4f), .9f, .05f);
        m.Box("stone", new(0, 0, 10), new(.8f, 1.7f, 5.4f), .8f, .35f);
    }

    private static void Razor(Model m, Pose p)
    {
        m.Limb("bone", Vector3.Zero, new(0, 0, 2), 1, 1, .2f);
        m.Limb("stone", new(0, .4f, 3), new(0, .8f, 7), 1.4f, 1.2f, .5f);
    }
}
