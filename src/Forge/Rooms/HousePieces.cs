using System.Numerics;

namespace Forge;

/// <summary>The furniture of mansions.</summary>
public sealed class HousePieces() : Family(Page.Scene, ["Rooms/Brushes"])
{
    private static readonly string[] Bindings = ["red", "green", "blue", "coat", "vio", "gold"];

    public override void Fill(Sketchbook book)
    {
        book.Prop("Props/Column", m =>
        {
            m.Box("wood", new(0, 2.4f, 0), new(8, 2.4f, 7), .4f, -.05f);
            m.Lathe("coat", 0, 0, .14f, (4.6f, 6.6f), (7, 5.2f), (38, 4.6f), (41, 6.4f));
            m.Ring("gold", new(0, 8, 0), 5, .9f);
            m.Ring("gold", new(0, 37.5f, 0), 4.6f, .8f);
            m.Box("wood", new(0, 43.4f, 0), new(8, 2, 7.4f), .4f, -.16f);
        });

        book.RowProp("Props/Bookshelf", m =>
        {
            m.Box("wood", new(0, 18, -3), new(20, 18, 4), .2f, -.3f);
            m.Box("wood", new(0, 37.4f, -.5f), new(20, 1.3f, 6), .2f, -.24f);
            for (int side = -1; side <= 1; side += 2) m.Box("wood", new(side * 16, 18, 1), new(1.6f, 18, 4.6f), .2f, -.02f);
            for (int row = 0; row < 3; row++)
            {
                m.Box("wood", new(0, 1.3f + row * 12, 2), new(20, 1, 3.6f), .2f);
                Books(m, row);
            }
        });

        book.RowProp("Props/Table", m =>
        {
            for (int side = -1; side <= 1; side += 2) m.Lathe("wood", side * 11, 5.5f, -.1f, (0, 1.4f), (4, 2), (9, 1.4f));
            m.Box("wood", new(0, 9, 0), new(20, 1.2f, 7), .2f, -.16f);
            m.Box("wood", new(0, 11, 0), new(20, .9f, 9.6f), .3f, -.24f).Textured(.05f, .25f);
            m.Cone("bone", new(0, 12.2f, 1), .4f, 3.6f, 4.2f, lit: -.02f);
            m.Cone("bone", new(0, 12.8f, 1), .2f, 2.4f, 2.4f, lit: -.16f);
            m.Limb("stone", new(-6.6f, 12.3f, -1.5f), new(-6.6f, 12.3f, 3.5f), .5f, .5f, .2f);
            m.Limb("stone", new(6.6f, 12.3f, -1.5f), new(6.6f, 12.3f, 3.5f), .5f, .5f, .2f);
        });

        book.Container("Props/Desk", (m, open) =>
        {
            m.Box("wood", new(0, 6, -1), new(12, 6, 6), .3f, -.12f).Textured(.08f, .3f);
            m.Box("wood", new(0, 12.8f, 0), new(13.6f, 1.1f, 8), .3f, -.2f).Textured(.05f, .3f);
            for (int side = -1; side <= 1; side += 2)
            {
                float pulled = side > 0 ? open * 5 : 0;
                m.Box("wood", new(side * 6, 8, 4.6f + pulled), new(4.8f, 2, 1.2f), .3f, .06f);
                m.Ball("gold", new(side * 6, 8, 6.2f + pulled), .9f, .1f);
                if (pulled > 1) m.Box("gold", new(6, 9.6f, 3.4f + pulled / 2), new(4, .4f, pulled / 2), .1f).Glowing(.8f);
                m.Box("wood", new(side * 6, 3, 5), new(4.8f, 2, .8f), .3f, -.02f);
            }
            m.Box("bone", new(-5, 14.2f, 0), new(3, .3f, 3.6f), .1f, -.05f, Quaternion.CreateFromYawPitchRoll(.2f, 0, 0));
            m.Lathe("blue", 6, -2, 0, (14, 1.6f), (16, 1.2f), (17, .6f));
        }, m => m.Boards("wood", 13, 13, 8));

        book.Prop("Props/Candelabra_Off", Candelabra);
        book.MovingProp("Props/Candelabra", Candelabra, Flame.Frames, .11f, (picture, frame) =>
        {
            for (int i = -1; i <= 1; i++) picture.Blit(Flame.Draw(5, 7, (frame + i + 1) % Flame.Frames), 32 + i * 5 - 2, i == 0 ? 37 : 40);
        });
    }

    private static void Candelabra(Model m)
    {
        m.Cone("gold", new(0, 1, 0), 1, 4.4f, 2, lit: -.08f);
        m.Limb("gold", new(0, 1, 0), new(0, 18, 0), .9f, .8f);
        m.Ball("gold", new(0, 9, 0), 1.6f);
        for (int side = -1; side <= 1; side += 2)
        {
            m.Limb("gold", new(0, 12, 0), new(side * 5, 14, 0), .7f, .7f);
            m.Limb("gold", new(side * 5, 14, 0), new(side * 5, 16, 0), .7f, 1.3f);
            m.Limb("bone", new(side * 5, 17, 0), new(side * 5, 20, 0), 1, .9f, .1f);
        }
        m.Limb("bone", new(0, 19, 0), new(0, 23, 0), 1, .9f, .1f);
    }

    private static void Books(Model m, int row)
    {
        float x = -14;
        for (int i = 0; x < 13; i++)
        {
            float half = 1 + Noise.At(i, row, 5) * 1.3f, tall = 3 + Noise.At(i, row, 6) * 1.6f;
            if (Noise.At(i, row, 8) > .12f)
                m.Box(Bindings[(int)(Noise.At(i, row, 7) * Bindings.Length)], new(x + half, 2.4f + row * 12 + tall, 3), new(half * .92f, tall, 1.4f), .2f, -.08f);
            x += half * 2;
        }
    }
}
