using System.Numerics;
using Engine;

namespace Forge;

/// <summary>A linen torso on a turned stand, with a target pinned to its chest. It rocks when it is hit, and topples.</summary>
internal sealed class TailorsDummy() : Family(Page.Scene)
{
    private const string Look = "Enemies/TestEnemy";
    private const int Width = 88, Height = 56, Foot = 46;
    private const float IdleSeconds = 1, RockSeconds = .07f;

    /// <summary>Degrees by which each frame leans: one at rest, four that rock, four that fall.</summary>
    private static readonly float[] Leans = [0, 14, -9, 5, -2, 15, 38, 66, 84];

    public override void Fill(Sketchbook book)
    {
        book.Frames(Look, Width / 2, Foot, Leans.Length, Draw);
        var look = new LookData();
        Add(EnemyClip.Die, PropBook.Clip(Look, 6, 4, RockSeconds));
        Add(EnemyClip.Hit, PropBook.Clip(Look, 2, 4, RockSeconds));
        Add(EnemyClip.Idle, PropBook.Clip(Look, 1, 1, IdleSeconds, loop: true));
        Add(EnemyClip.Stand, PropBook.Clip(Look, 1, 1, IdleSeconds, loop: true));
        book.Look(Look, look);

        void Add(EnemyClip like, ClipData clip)
        {
            clip.frames[0].events.AddRange(like.Begin);
            clip.frames[^1].endEvents.AddRange(like.End);
            look.clips.Add(like.Name, clip);
            look.rows.Add(new() { kind = like.Kind, parameter = like.Flags[0], clip = like.Name, group = like.Name });
        }
    }

    private static Picture Draw(int frame)
    {
        var m = new Model();
        m.Bone(Matrix4x4.CreateRotationZ(float.DegreesToRadians(-Leans[frame])) * Matrix4x4.CreateTranslation(0, Leans[frame] > 60 ? 4 : 0, 0), () =>
        {
            m.Lathe("wood", 0, 0, 0, (0, 5.5f), (2, 1.4f), (6, 1.2f), (7, 2.2f), (8, 1.2f), (13, 1.2f));
            m.Lathe("bone", 0, 0, 0, (12, 6.4f), (19, 3.8f), (25, 6), (29, 6), (31, 2));
            m.Limb("bone", new(-6, 28, 0), new(6, 28, 0), 2.4f, 2.4f);
            m.Ring("gold", new(0, 19, 0), 4, .8f);
            m.Limb("wood", new(0, 30, 0), new(0, 33, 0), 1.4f, 1.2f);
            m.Ball("wood", new(0, 35, 0), 2.3f, .15f);
            m.Ball("red", new(0, 26, 4.6f), new Vector3(3.6f, 3.6f, 2), .1f);
            m.Ball("bone", new(0, 26.3f, 6), new Vector3(1.6f, 1.6f, 1.2f), .3f);
        });
        return Caster.Draw(m, Width, Height, Width / 2, Foot, 0);
    }
}
