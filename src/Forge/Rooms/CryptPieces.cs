using System.Numerics;

namespace Forge;

/// <summary>What stands in vaults and catacombs.</summary>
public sealed class CryptPieces() : Family(Page.Scene, ["Rooms/Brushes"])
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

        book.RowProp("Props/BoneShelf", m =>
        {
            m.Box("stone", new(0, 18, -3), new(20, 18, 4), .2f, -.32f);
            for (int row = 0; row < 4; row++) m.Box("stone", new(0, 1 + row * 11.6f, 1), new(20, 1.3f, 5), .2f, row == 3 ? -.12f : -.04f).Textured(.1f);
            for (int side = -1; side <= 1; side += 2) m.Box("stone", new(side * 16, 18, 1), new(1.6f, 18, 4.6f), .2f, -.05f);
            for (int row = 0; row < 3; row++)
                for (int i = 0; i < 4; i++)
                {
                    var at = new Vector3(-10.5f + i * 7, 5.4f + row * 11.6f, 2.5f);
                    if (Noise.At(i, row, 4) > .3f) m.Skull(at, 2.9f, -.06f - .1f * Noise.At(i, row, 6));
                    else for (int k = 0; k < 3; k++) m.Limb("bone", at + new Vector3(-2.6f, k * 1.6f - 2.6f, 1), at + new Vector3(2.6f, k * 1.6f - 2.2f, 1), .9f, .9f, -.15f);
                }
        });

        book.RowProp("Props/Tomb", m =>
        {
            m.Box("stone", new(0, 4.5f, 0), new(20, 4.5f, 8), .3f, -.08f).Textured(.12f);
            m.Box("stone", new(0, 10.4f, 0), new(20, 1.6f, 9.4f), .4f, -.14f).Textured(.05f);
            m.Box("stone", new(0, 12.2f, 0), new(11, .6f, 1.4f), .2f, .06f);
            m.Box("stone", new(-4, 12.2f, 0), new(1.6f, .6f, 5.4f), .2f, .06f);
            for (int i = -1; i <= 1; i++) m.Box("stone", new(i * 10.6f, 4.8f, 8.2f), new(3.6f, 2.6f, .5f), .2f, -.2f);
        });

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
        }, m =>
        {
            m.Boards("wood", 11, 13, 3);
            m.Skull(new(4, 3, 4), 2.4f);
        });
    }
}
