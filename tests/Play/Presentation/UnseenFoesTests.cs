/// <summary>Nobody shoots at the hero without a sign of where he stands.</summary>
public sealed class UnseenFoesTests
{
    private static IEnumerable<Image> Marks => World.Find<UnseenFoes>()!.Object.children.Select(mark => mark.Get<Image>()!).Where(mark => mark.enabled);

    // Units from the hero, who stands in the middle of the picture.
    [TestCase(3, 0, null)]
    [TestCase(0, -5.5f, UnseenFoes.Aiming)]
    [TestCase(7.8f, 0, UnseenFoes.Watching)]
    [TestCase(-5.6f, -3.2f, UnseenFoes.Aiming, Description = "behind the flasks")]
    [TestCase(9.5f, 0, null, Description = "he does not see the hero")]
    public void A_gunner_out_of_sight_is_marked_until_he_dies(float x, float y, string? mark)
    {
        using var game = TestGame.InRoom();
        Display.Current.SetSize(1280, 720, fullScreen: false);
        Ui.window = new(1280, 720);
        game.Hero.Object.position = game.Room.center;
        game.Run(2);
        var gunner = game.Spawn("NewCultistGunner", game.Room.center);
        gunner.isFrozen = true;
        gunner.obstacleCollider.enabled = false;
        gunner.Object.position = game.Hero.Center + new Vector2(x, y);
        game.Step();
        Assert.That(Marks.SingleOrDefault()?.sprite, Is.EqualTo(mark));
        foreach (var place in Marks.Select(shown => shown.rect.anchoredPosition / Ui.UnitsPerPixel))
            Assert.That(place.X > 100 || -place.Y < Ui.pixels.Y - 88, $"{place} is on the flasks");

        gunner.Die();
        game.Step();
        Assert.That(Marks, Is.Empty);
    }
}
