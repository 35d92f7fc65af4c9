using System.Numerics;

namespace Forge;

/// <summary>The Ghoul with each weapon that he can find, under the name of its large picture.</summary>
internal sealed class GhoulWeapons() : Family(Page.Scene)
{
    public override void Fill(Sketchbook book)
    {
        GhoulHero.Look("Ghoul/Weapons/Iron_Claws", "stone", longer: 1.35f).AddTo(book);
        GhoulHero.Look("Ghoul/Weapons/Plague_Nails", "green", longer: 1.2f).AddTo(book);
        GhoulHero.Look("Ghoul/Weapons/Hot_Skewers", "red", longer: 1.5f).AddTo(book);
        GhoulHero.Look("Ghoul/Weapons/Femur_Club", weapon: new((m, p) =>
        {
            m.Limb("bone", new(0, 0, -3), new(0, 0, 12), 1.3f, 1.5f, .2f);
            foreach (int side in Growths.Sides) m.Ball("bone", new(0, side * 1.5f, 13.4f), new Vector3(1.9f), .25f);
        })).AddTo(book);
        GhoulHero.Look("Ghoul/Weapons/Tomb_Lid", weapon: new((m, p) =>
        {
            m.Box("stone", new(0, 0, 6), new(1.3f, 3, 5), .6f);
            m.Box("stone", new(0, 0, 12), new(1.3f, 4.4f, 3.6f), .8f);
            foreach (int side in Growths.Sides)
            {
                m.Limb("bone", new(side * 1.2f, 0, 3), new(side * 1.2f, 0, 14), .7f, .7f, .3f);
                m.Limb("bone", new(side * 1.2f, -2.6f, 11), new(side * 1.2f, 2.6f, 11), .7f, .7f, .3f);
            }
        })).AddTo(book);
        GhoulHero.Look("Ghoul/Weapons/Ash Chainsaw", weapon: new(ThiefWeapons.Saw)).AddTo(book);
    }
}
