using Forge;

/// <summary>Poison, bleeding and fire have different cures, so their icons must be told apart in a fight, also by the colour-blind.</summary>
public sealed class EffectDiscTests
{
    [Test]
    public void No_two_effects_differ_by_colour_alone()
    {
        var book = new Sketchbook();
        new EffectDiscs().Fill(book);
        uint ground = Picture.Solid | Palette.Of("stone", 0);
        var shapes = book.Draw().Select(disc => string.Concat(disc.Picture.Pixels.Select(pixel => pixel == ground ? ' ' : '#'))).ToList();
        Assert.That(shapes, Is.Not.Empty.And.Unique);
    }
}
