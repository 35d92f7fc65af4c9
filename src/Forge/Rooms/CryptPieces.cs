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
            m.Box("stone", new(0, 41, 0), new(7.6f, 2, 7), .4f, .08f);
            m.Box("stone", new(0, 44, 0), new(8.6f, 1.4f, 8), .3f, .1f);
        });
    }
}
