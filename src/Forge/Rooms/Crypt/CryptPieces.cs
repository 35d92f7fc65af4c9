using System.Numerics;

namespace Forge;

/// <summary>Props of vaults and catacombs.</summary>
public sealed class CryptPieces() : Family(Page.Scene)
{
    public override void Fill(Sketchbook book)
    {
        book.Prop("Props/Pillar", m =>
        {
            m.Box("stone", new(0, 2, 0), new(8, 2, 7), .4f).Textured(.1f);
            m.Cone("stone", new(0, 22, 0), 18, 5.8f, 5.2f, ripple: .4f, folds: 10, lit: -.02f).Textured(.08f);
            m.Box("stone", new(0, 41, 0), new(7.6f, 2, 7), .4f, .02f);
            m.Box("stone", new(0, 44, 0), new(8.6f, 1.4f, 8), .3f, -.08f).Textured(.06f, .3f);
        });

        Shelves.Bones.Fill(book, "Props/BoneShelf");
        book.Choice("Props/OnBoneShelf", m => m.Skull(new(0, 3, 0), 3.4f), Urn, Candles, m => m.Stones("stone", 3, 5, 2.6f, 4));

        new Block(Height: 13, Back: 5, Lid, Flank).Fill(book, "Props/Tomb");
        book.Choice("Props/OnTomb", Cross, Candles, Cross, m => m.Skull(new(3, 3, 0), 3.2f));

        book.Container("Props/Coffin", (m, open) =>
        {
            m.Box("wood", new(0, 4.4f, 0), new(13, 4.4f, 6.6f), .4f, -.08f).Textured(.12f, .3f);
            for (int side = -1; side <= 1; side += 2) m.Box("coat", new(side * 8, 4.4f, 0), new(1, 4.6f, 6.9f), .2f, .05f);
            if (open > 0)
            {
                m.Box("wood", new(0, 8.7f, 0), new(11.6f, .5f, 5.2f), .1f, -.5f);
                m.Skull(new(-8, 10, 0), 2.5f);
                for (int i = 0; i < 4; i++) m.Limb("bone", new(-4 + i * 2.4f, 9.6f, -2.4f), new(-4 + i * 2.4f, 9.6f, 2.4f), .7f, .7f, -.1f);
            }
            m.Bone(new Vector3(open * 3, 9.6f + open * .5f, -open * 8), -open * .7f, open * .12f, 0, () =>
            {
                m.Box("wood", new(0, .8f, 0), new(13.6f, 1.1f, 7.2f), .4f, -.16f).Textured(.06f, .3f);
                m.Box("stone", new(-1, 2, 0), new(8, .5f, .9f), .2f, -.05f);
                m.Box("stone", new(-4, 2, 0), new(1, .5f, 4), .2f, -.05f);
            });
        });
    }

    private static uint Lid(Spot at) =>
        Floors.Tone("stone", at.Edge switch { < 2 => 4.2f, 3 => 2.2f, _ => Noise.Cloud(at.X / 8f, at.Y / 8f, 6, 4) > .58f ? 2.9f : 3.3f });

    /// <summary>A row of small arches under the lid's edge.</summary>
    private static uint Flank(Spot at)
    {
        bool isArch = at.Side > 2 && at.Y is > 4 and < 11 && Math.Abs(at.X % 8 - 4) < Math.Min(3, at.Y - 3);
        return Floors.Tone("stone", at.Y < 3 ? 2.8f : at.Y == 3 || isArch ? .8f : 2.2f);
    }

    private static void Cross(Model m)
    {
        m.Box("stone", default, new(9, .5f, 1.8f), .2f, .05f);
        m.Box("stone", new(-4, 0, 0), new(1.4f, .5f, 8), .2f, .05f);
    }

    private static void Urn(Model m) => m.Lathe("wood", 0, 0, .05f, (0, 2.4f), (4, 4.6f), (8, 4), (10, 2), (12, 3));

    private static void Candles(Model m)
    {
        m.Candle(new(-3, 0, -1), 6);
        m.Candle(new(3, 0, 3), 3);
    }
}
