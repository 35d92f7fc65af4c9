using System.Numerics;

namespace Forge;

/// <summary>The hooded brothers. All share one body; the weapon tells them apart.</summary>
internal sealed class Cultists() : Family(Page.Scene, ["Cast/Rig"])
{
    public override void Fill(Sketchbook book)
    {
        book.AddEnemy("NewCultistMelee", Brother(Knife).Build);
    }

    private static Humanoid Brother(Action<Model> weapon) => new()
    {
        Top = "red", Hunch = .12f, Head = 5, Robe = 7,
        OnHead = (m, p) =>
        {
            m.Blend(1.5f, () =>
            {
                m.Ball("red", new(0, 4.4f, -.8f), new Vector3(5.9f, 5.9f, 5.7f));
                m.Limb("red", new(0, 8, -1.5f), new(0, 10.8f, -3.4f), 3, .8f);
            });
            m.Ball("vio", new(0, 3.6f, 2.6f), new Vector3(3.9f, 3.9f, 3.2f), -.9f);     // nobody has seen a face in there
            m.Stamp(new(0, 3.8f, 5.4f), Vector3.UnitZ, ["w..w"], ["w.w"]);
        },
        OnBody = (m, p) =>
        {
            m.Ring("gold", new(0, 1.6f, 0), 3.6f, .7f);
            m.Limb("gold", new(.5f, 1, 3.4f), new(.8f, -4, 4.6f), .6f, .6f);
        },
        InRight = (m, p) => m.Upright(p.Tool, () => weapon(m)),
    };

    private static void Knife(Model m)
    {
        m.Limb("wood", new(0, 0, -1), new(0, 0, 1.5f), .7f, .7f);
        m.Limb("stone", new(0, 0, 2), new(0, .8f, 8), 1.1f, .3f, .5f);
    }
}
