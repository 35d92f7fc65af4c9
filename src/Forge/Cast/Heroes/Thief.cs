using System.Numerics;

namespace Forge;

/// <summary>The Thief: slight and ready to run, in a cap too large for her, a blue jacket and a flying red scarf, with a stiletto.</summary>
internal sealed class Thief() : Family(Page.Scene)
{
    public override void Fill(Sketchbook book) => new HeroLook(Name, HeroBody.With(body =>
    {
        body.Top = new("blue", .1f);
        body.Forearms = new("bone", .2f);
        body.Legs = new("stone", .22f);
        body.Boots = new("wood", .25f);
        body.Chest = 3.2f;
        body.Belly = 2.6f;
        body.Thick = 1.3f;
        body.Shaft = .6f;
        body.Hunch = .15f;
        body.OnBody = Scarf;
        body.OnHead = (m, p) =>
        {
            m.Hair(new("wood", 0));
            m.Eyes();
        };
        body.Hat = Cap;
        body.Holds = new((m, p) => m.Limb("stone", Vector3.Zero, new(0, .6f, 9), 1.1f, .4f, .5f));
    }))
    { Gait = HeroMotions.Run, Seconds = { ["Throw"] = .36f } }.AddTo(book);

    private static void Scarf(Model m, Pose p)
    {
        m.Ring("red", new(0, 9, 0), 2.6f, 1.3f, .05f);
        var middle = new Vector3(-3.5f, 8.5f + Pose.Wave(p.Time), -5);
        m.Rod("red", 1.4f, .7f, .05f, new(0, 9, -2), middle, new(-7, 5 + p.Stride * 4 - Pose.Wave(p.Time), -7 - p.Stride * 3));
    }

    private static void Cap(Model m, Pose p)
    {
        m.Ball("coat", new(-.8f, 1, -.6f), new Vector3(5.9f, 2.5f, 5.4f), .2f);
        m.Ball("coat", new(0, 0, 4.4f), new Vector3(3.4f, .7f, 2.8f), .05f);
    }
}
