using System.Numerics;

namespace Forge;

/// <summary>The fishmonger: stooped, the robe hitched over his boots, with a gutting knife as long as his arm.</summary>
internal sealed class NewCultistMelee() : Family(Page.Scene)
{
    public override void Fill(Sketchbook book) => book.AddBiped(Name, new()
    {
        Top = Garb.Robe, Forearms = new("bone"), Legs = new("bone", -.1f), Boots = new("stone", .05f),
        Chest = 4.4f, Leg = 13, Arm = 14, Neck = 2, Shaft = .8f,
        Hunch = .85f, Crouch = .16f, Askew = .15f, Apart = 3.6f, Ahead = 2.5f,
        Hem = new(Length: 5.5f, Width: 5.5f, Torn: 1),
        OnHead = (m, p) =>
        {
            m.Hood(p, Garb.Robe, point: new(0, 7, -6));
            m.Rim(Garb.Faded);
            m.Sleeper(p);
        },
        OnBody = (m, p) =>
        {
            m.Yoke(Garb.Faded, new(0, 8.6f, -2.9f), width: 5);
            m.Apron(new("bone", .3f), front: 5, width: 6, length: 7.5f - p.Push * .5f, hunch: .85f);
        },
        InLeft = (m, p) => m.Talons("bone", Vector3.Zero, new(0, -4, 1.5f)),
        Holds = new(Knife, Tip: new(0, 3, 15)) { Carry = new(.2f, .6f, -.25f) },
        Gait = Gaits.Lope, Death = Deaths.OnFace,
    }, own: [BipedLook.Leaps, BipedLook.Rises]);

    private static void Knife(Model m, Pose p)
    {
        m.Limb("wood", new(0, 0, -2), new(0, 0, 2), 1, 1);
        m.Blend(1, () =>
        {
            m.Ball("stone", new(0, -.6f, 7), new Vector3(.8f, 2, 5.5f), .4f);
            m.Limb("stone", new(0, -.4f, 10), new(0, 3, 15), 1.4f, .3f, .4f);
        });
        m.Ball("red", new(0, -1.6f, 8.5f), new Vector3(1.1f, 1.2f, 2.2f), .05f);
    }
}
