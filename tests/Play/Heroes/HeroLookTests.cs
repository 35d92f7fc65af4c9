/// <summary>What keeps the hero in sight in a fight.</summary>
public sealed class HeroLookTests : HeroTest
{
    [Test]
    public void He_is_outlined_for_as_long_as_he_blinks_red()
    {
        var sprite = Hero.mainSprite;
        Hero.vfx.AnimateColorBlink(sprite);
        Assert.That(game.ComesTo(() => sprite.color.G < 60, within: .3f) && sprite.outline != null);
        Assert.That(game.ComesTo(() => sprite.outline == null, within: .5f) && sprite.color == Color.White);
    }

    [Test]
    public void A_roll_raises_dust_that_settles_when_it_is_over()
    {
        var dust = Hero.Object.Find("RollDust")!.Get<Particles>()!;
        Assert.That(game.ComesTo(() => dust.motes.Count > 0, within: .2f), Is.False);
        game.Press(Key.Space);
        Assert.That(game.ComesTo(() => dust.motes.Count > 3, within: .4f));
        Assert.That(game.ComesTo(() => dust.motes.Count == 0, within: 1.5f));
    }
}
