using System.Numerics;
using Engine;

namespace Forge;

/// <summary>The furniture of mansions.</summary>
public sealed class HousePieces() : Family(Page.Scene)
{
    public override void Fill(Sketchbook book)
    {
        book.Prop("Props/Column", m =>
        {
            m.Box("bone", new(0, 2.4f, 0), new(9, 2.4f, 8), .4f, -.2f);
            m.Cone("bone", new(0, 24, 0), 19, 6.6f, 5.6f, ripple: .5f, folds: 12, lit: -.06f).Textured(.05f);
            m.Ring("gold", new(0, 6.4f, 0), 6.4f, 1.2f);
            m.Ring("gold", new(0, 40, 0), 5.8f, 1.1f);
            m.Box("bone", new(0, 45, 0), new(9, 2, 7.4f), .4f, -.22f).Textured(.05f, .3f);
        });

        Shelves.Books.Fill(book, "Props/Bookshelf");
        book.Choice("Props/OnBookshelf", m => Pile(m, 3, 1), m => Pile(m, 2, 5), Globe, m => { Pile(m, 1, 3); m.Candle(new(1, 2.6f, 0), 4); });

        new Block(Height: 12, Back: 5, Cloth, Hem).Fill(book, "Props/Table");
        book.Choice("Props/OnTable", m => Cover(m, "red"), m => Cover(m, "green"), Wine, m =>
        {
            m.Lathe("gold", 0, 0, 0, (0, 3), (1.5f, 1), (5, 1), (6, 2));
            m.Candle(new(0, 6, 0), 5);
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
        });

        book.Prop("Props/Candelabra_Off", Candelabra);
        book.Frames("Props/Candelabra", 32, 64, Flame.Frames, frame =>
        {
            var picture = PropBook.Stand(Candelabra);
            for (int i = -1; i <= 1; i++) picture.Blit(Flame.Draw(5, 7, (frame + i + 1) % Flame.Frames), 32 + i * 5 - 2, i == 0 ? 37 : 40);
            return picture;
        });
        book.Look("Props/Candelabra", new()
        {
            rows = { new() { kind = ParameterKind.Flag, parameter = "Activate", clip = "Burn" }, new() { clip = "Kindled" } },
            clips =
            {
                ["Burn"] = PropBook.Clip("Props/Candelabra", 1, Flame.Frames, .11f, loop: true),
                ["Kindled"] = PropBook.Clip("Props/Candelabra", 1, 1, 1),
            },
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

    /// <summary>Linen with a red stripe near its edge.</summary>
    private static uint Cloth(Spot at) =>
        at.Edge == 3 ? Floors.Tone("red", 2) : Floors.Tone("bone", at.Edge < 2 ? 2.9f : Noise.Cloud(at.X / 8f, at.Y / 8f, 4, 4) > .62f ? 2.1f : 2.4f);

    /// <summary>The cloth hangs down in folds; legs stand below it.</summary>
    private static uint Hem(Spot at) => at.Y < 6 + (at.X % 8 is > 1 and < 6 ? 1 : 0) ? Floors.Tone("bone", at.X % 8 == 0 ? .9f : 1.7f - at.Y * .08f)
        : at.Side is > 1 and < 6 || at.X < 2 && at.Side > 1 ? Floors.Tone("wood", at.X % 2 == 0 ? 3 : 1) : 0;

    /// <summary>Draws one place setting with a served meal.</summary>
    private static void Cover(Model m, string dish)
    {
        m.Cone("stone", new(0, .6f, 0), .6f, 5, 6.4f, lit: .22f);
        m.Ball(dish, new(0, 1.6f, 0), new Vector3(3.2f, 1.6f, 3));
        m.Limb("stone", new(9.5f, .5f, -4), new(9.5f, .5f, 4), .6f, .6f, .2f);
    }

    private static void Wine(Model m)
    {
        m.Lathe("green", -3, -1, -.08f, (0, 2.6f), (7, 2.6f), (9, 1), (13, 1));
        m.Lathe("gold", 4, 3, .05f, (0, 1.8f), (1, .7f), (3, .7f), (6, 2.4f));
    }

    private static void Globe(Model m)
    {
        m.Lathe("gold", 0, 0, 0, (0, 3.4f), (1.5f, 1), (4, 1));
        m.Ball("sea", new(0, 8, 0), 4.8f).Textured(.25f, .4f);
    }

    private static void Pile(Model m, int count, int seed)
    {
        for (int i = 0; i < count; i++)
            m.Box(Shelves.Binding(i, seed), new(i % 2, 1.3f + i * 2.8f, 0), new(5.6f, 1.3f, 4),
                .3f, -.1f, Quaternion.CreateFromYawPitchRoll(Noise.At(i, seed) - .5f, 0, 0));
    }
}
