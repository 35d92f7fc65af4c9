/// <summary>Tints end, and what stands lower is drawn in front.</summary>
public sealed class SpriteEffectTests : StageTests
{
    [Test]
    public void A_tint_ends_with_its_time_or_with_the_visit()
    {
        var view = Barrel(0);
        var helper = SpriteHelper.AttachTo(view.Object)!;
        helper.SetColor(Color.Red, 1);
        game.Run(.6f);
        helper.SetColor(Color.Red, 1);
        game.Run(.5f);
        Assert.That(view.color, Is.EqualTo(Color.White), "the same colour keeps its end");

        helper.SetColor(Color.Red, 1);
        game.Run(.6f);
        helper.SetColor(Color.Blue, 1);
        game.Run(.6f);
        Assert.That(view.color, Is.EqualTo(Color.Blue));
        view.Object.SetActive(false);
        Assert.That(view.color, Is.EqualTo(Color.White));
    }

    [TestCase(3.27f, true, -532), TestCase(-1.05f, true, -490), TestCase(2, false, -540)]
    public void Only_what_moves_is_sorted_again(float height, bool isStatic, int order)
    {
        var view = Barrel(height);
        view.Object.Add<SpriteOrder>(sorting => sorting.isStatic = isStatic);
        game.Run(.1f);
        view.Object.position += new Vector2(0, 2);
        game.Run(.1f);
        Assert.That(view.order, Is.EqualTo(order));
    }

    private static SpriteView Barrel(float height) => SceneObject.Make("Barrel", at: new(0, height)).Add(new SpriteView("Props/Barrel", "Player"));
}
