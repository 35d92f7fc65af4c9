using System.Numerics;

namespace Forge;

/// <summary>Burning things that stand or hang in rooms of every look.</summary>
public sealed class Torches() : Family(Page.Scene, ["Rooms/Brushes"])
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

        book.MovingProp("Props/Brazier", m =>
        {
            for (int i = 0; i < 3; i++)
            {
                var (sin, cos) = MathF.SinCos(i * MathF.Tau / 3 + .5f);
                m.Limb("stone", new(cos * 5, 0, sin * 5), new(cos * 2, 10, sin * 2), .8f, .8f);
            }
            m.Cone("stone", new(0, 12, 0), 2.2f, 3.6f, 6.4f);
            m.Ball("red", new(0, 14.4f, 0), new Vector3(5.2f, 1.4f, 5.2f), .2f).Glowing(.9f);
        }, Flame.Frames, FlameSeconds, (picture, frame) => picture.Blit(Flame.Draw(14, 20, frame), 32 - 7, 64 - 13 - 19));
    }
}
