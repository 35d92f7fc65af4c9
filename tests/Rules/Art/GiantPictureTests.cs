using Forge;

/// <summary>The gods are drawn by rays that go from solid to solid.</summary>
public sealed class GiantPictureTests
{
    /// <summary>Rays begin far away where something else is in front.</summary>
    [Test]
    public void No_ray_passes_through_a_flat_solid()
    {
        var picture = Colossus.Draw(model =>
        {
            model.Cone("stone", new(0, 70, 0), 66, 34, 66, squash: .2f);
            model.Ball("stone", new(0, 70, 120), 3);
        }, new(new(0, 0, 200), 300, 0, 0));
        for (int y = 0; y < picture.Height; y++)
        {
            var drawn = Enumerable.Range(0, picture.Width).Where(x => picture[x, y] != 0).ToList();
            if (drawn.Count > 0) Assert.That(drawn, Has.Count.EqualTo(drawn[^1] - drawn[0] + 1), $"row {y}");
        }
    }
}
