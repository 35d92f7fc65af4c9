using System.Numerics;
using static Forge.Growths;

namespace Forge;

/// <summary>The Ghoul: a hyena's head on a bent back, claws to the knees, and the rags of the tailcoat in which he was buried.</summary>
internal sealed class GhoulHero() : Family(Page.Scene)
{
    private static readonly Stuff Hide = new("ghoul", .13f);

    public override void Fill(Sketchbook book) => new HeroLook("Ghoul", HeroBody.With(body =>
    {
        body.Skin = body.Sleeves = body.Legs = body.Boots = Hide;
        body.Top = new("coat", -.1f);
        body.Head = 4;
        body.Chest = 4.5f;
        body.Arm = 13;
        body.Hunch = .42f;
        body.Crouch = .12f;
        body.Hocks = true;
        body.Hem = new(Length: 7, Width: 5, Torn: 1, Open: 1.3f);
        body.OnBody = (m, p) => m.Ball("bone", new(0, 5, 2.4f), new Vector3(2.2f, 3.8f, 1.6f), .45f);
        body.OnHead = Muzzle;
        body.InLeft = (m, p) => m.Talons("bone", Vector3.Zero, new(0, -4, 2), .3f);
        body.Holds = new((m, p) => m.Talons("bone", Vector3.Zero, new(0, -2.5f, 4), .3f));
    }))
    { Gait = HeroMotions.Run, SurvivesMadness = true, StrikesWithBothHands = true }.AddTo(book);

    private static void Muzzle(Model m, Pose p)
    {
        m.Limb("bone", new(0, -2.6f, 2), new(0, -3 - p.Jaw * 2, 5.6f), 1.5f, 1, .1f);
        m.Limb(Hide, new(0, -.8f, 2), new(0, -1.2f, 6.4f), 2.4f, 1.5f);
        m.Ball("stone", new(0, -.6f, 7.8f), 1, -.5f);
        foreach (int side in Sides) m.Limb(Hide, new(side * 2.6f, 2.6f, -1), new(side * 5, 8, -2), 1.7f, .4f);
        m.Spikes("wood", new(0, 4, -1), new(0, -3, -6), 4, new(0, 2.5f, -3), 1.6f, .15f);
        m.Stamp(new(0, 1.6f, 3.8f), Vector3.UnitZ, ["##..##", ".x..x."], ["##.#", ".x.x"], inset: .4f);
    }
}
