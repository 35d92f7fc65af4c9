using System.Numerics;

namespace Forge;

/// <summary>Burning things that stand or hang in rooms of every look.</summary>
[InEveryZone]
public sealed class Torches() : Family(Page.Scene)
{
    private const float FlameSeconds = .11f;

    public override void Fill(Sketchbook book)
    {
        // hangs on a wall; the foot is the middle of the picture
        book.Moving("Props/Torch", 8, 16, Flame.Frames, FlameSeconds, frame =>
        {
            var torch = new Picture(16, 32);
            torch.Blit(Picture.Map("#5444#", "#4332#", "#####.", ".#c#..", ".#c#..", ".#b#..", ".#b#..", "..#..."), 5, 18);
            torch.Blit(Flame.Draw(10, 15, frame), 3, 4);
            return torch;
        });

        // a gas lamp for papered walls
        book.Moving("Props/Sconce", 8, 16, Flame.Frames, FlameSeconds, frame =>
        {
            var sconce = new Picture(16, 32);
            sconce.Blit(Picture.Map("..xx..", ".xwwx.", "xwwwwx", "xwwwwx", "xwwwwx", ".xwwx.", "..vv..", "..vu..", ".vvuu.", "..vu..", "..vu..", "...u..")
                .Outlined(), 5, 8);
            for (int y = 9; y < 14; y++)
                for (int x = 5; x < 11; x++)
                {
                    float away = MathF.Abs(x - 7.5f) + MathF.Abs(y - 11.2f) * .8f, flicker = (frame % 2 + frame / 2) * .35f;
                    if (sconce[x, y] != 0 && sconce[x, y] != (Picture.Solid | Palette.Ink))
                        sconce[x, y] = Picture.Glowing | Palette.Of(away < 1.2f + flicker ? "bone" : "gold", away < 2.6f + flicker ? 4 : 3);
                }
            return sconce;
        });

        book.Prop("Props/ColdBrazier", m =>
        {
            Tripod(m);
            m.Ball("coat", new(0, 14.4f, 0), new Vector3(5.2f, 1.4f, 5.2f), -.25f).Textured(.3f, .8f);
        });
        book.MovingProp("Props/Brazier", m =>
        {
            Tripod(m);
            m.Ball("red", new(0, 14.4f, 0), new Vector3(5.2f, 1.4f, 5.2f), .2f).Glowing(.9f);
        }, Flame.Frames, FlameSeconds, (picture, frame) => picture.Blit(Flame.Draw(14, 20, frame), 32 - 7, 64 - 13 - 19));
    }

    private static void Tripod(Model m)
    {
        for (int i = 0; i < 3; i++)
        {
            var (sin, cos) = MathF.SinCos(i * MathF.Tau / 3 + .5f);
            m.Limb("stone", new(cos * 5, 0, sin * 5), new(cos * 2, 10, sin * 2), .8f, .8f);
        }
        m.Cone("stone", new(0, 12, 0), 2.2f, 3.6f, 6.4f);
    }
}
