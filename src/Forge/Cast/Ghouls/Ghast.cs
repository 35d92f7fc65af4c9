using System.Numerics;

namespace Forge;

/// <summary>The sleepwalker: a nightshirt on long legs whose knees bend backwards, and both arms held out level.</summary>
internal sealed class Ghast() : Family(Page.Scene)
{
    private static readonly Carry Level = new(1.5f, .05f, .35f, Spread: .1f);

    /// <summary>He folds like a deck chair.</summary>
    private static readonly Motion Fold = new(Deaths.Sit) { { p => ref p.Lean, -.3f, -.2f, .2f, .7f, 1.2f, 1.5f } };

    /// <summary>Rocks back with both hands up, and walks into the hero with all his weight.</summary>
    private static readonly Motion Barge = new(WindUps.Shove)
    {
        { p => ref p.Rear, .5f, 1, 0 },
        { p => ref p.Lean, -.2f, -.4f, .75f, .6f, .2f },
        { p => ref p.Twist, .3f, .3f, .9f, .8f, .2f },
        { p => ref p.ArmRight, 1.9f, 2.5f, 1.55f, 1.5f, 1.5f },
        { p => ref p.ArmLeft, 1.8f, 2.3f, 1.5f, 1.4f, 1.55f },
        { p => ref p.ElbowLeft, p => ref p.ElbowRight, .2f, .1f, 0 },
        { p => ref p.SpreadLeft, p => ref p.SpreadRight, .2f, .3f, .1f },
        { p => ref p.Swing, 0 },
        { p => ref p.Tool, -.6f, -1, .2f, .2f, .35f },
    };

    public override void Fill(Sketchbook book)
    {
        var rest = Level.In(Sleepwalking(Motions.Idle));
        book.AddBiped(Name, new()
        {
            Skin = new("ghoul", .25f), Top = new("bone", .12f, Worn: .1f), Forearms = new("ghoul", .1f),
            Legs = new("ghoul", .05f), Boots = new("ghoul", .1f),
            Head = 3.7f, Chest = 3.5f, Belly = 4, Thick = 1.1f, Hand = 1.3f, Leg = 24, Torso = 11, Arm = 12, Neck = 2.5f, Foot = 5, Hocks = true,
            Hunch = -.05f, Crouch = .15f, Askew = .3f, Apart = 2.8f, Ahead = 2,
            Hem = new(Length: 10.5f, Width: 5, Torn: .6f),
            OnHead = (m, p) =>
            {
                for (int i = -2; i <= 2; i++)
                    m.Rod("coat", 1.3f, .5f, -.1f, new(i, 3, -.5f), new(i * 1.7f, 1.5f, -3.4f), new(i * 1.9f, -6 - i % 2 * 2, -4 - p.Stride * 2));
                m.Sleeper(p);
            },
            OnBody = (m, p) => m.Limb("blue", new(-1, 9.5f, 2.2f), new(-1, 4, 2.4f), .8f, .6f, .2f),
            InLeft = (m, p) => m.Talons("bone", Vector3.Zero, new(0, p.Charge > 0 ? 4 : -2, 4), .2f),
            Holds = Ghoul.Claws("bone", 5) with { Carry = Level },
            Gait = Sleepwalking(new(Gaits.Stalk) { { p => ref p.Stride, .75f } }), Blow = Barge, Death = Fold,
        }, attackSpeed: .5f, own: [Ghoul.Leaps, EnemyClip.Idle with { Motion = rest }, EnemyClip.Stand with { Motion = rest }]);
    }

    private static Motion Sleepwalking(Motion motion) => new(motion) { { p => ref p.ArmLeft, 1.55f }, { p => ref p.ElbowLeft, .05f } };
}
