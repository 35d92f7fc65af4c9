using Forge;

/// <summary>Each effect has a cure of its own, so its icon must be known in a fight, also by the colour-blind.</summary>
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
