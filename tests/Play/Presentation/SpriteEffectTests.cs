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
        var (view, between) = (Barrel(height), Barrel(height + 1));
        var sorting = view.Object.Add(new SpriteOrder { isStatic = isStatic, isCallUpdateOrder = true });
        game.Run(.1f);
        var listener = view.Object.Add<Listener>();
        view.Object.position += new Vector2(0, 2);
        game.Run(.1f);
        Assert.That((sorting.order, IsDrawnOver(view, between), listener.notices), Is.EqualTo((order, isStatic, isStatic ? 0 : 1)));
    }

    [TestCase(-1, 0, false, true), TestCase(1, 0, false, false), TestCase(1, 11, false, true), TestCase(1, 1, true, true), TestCase(-1, -1, true, false)]
    public void A_steered_sprite_is_sorted_among_all_others(float above, int tweak, bool followsOther, bool isInFront)
    {
        var (view, other) = (Barrel(5 + above), Barrel(5));
        view.Object.Add(new SpriteOrder { sortingOrderTweak = tweak, referenceObject = followsOther ? other.Object : null });
        game.Step();
        Assert.That(IsDrawnOver(view, other), Is.EqualTo(isInFront));
    }

    [TestCase("Decor/DeckLantern")]
    [TestCase("Decor/LowGlobe")]
    [TestCase("Decor/DeskLamp")]
    public void A_lamp_on_the_floor_hides_only_what_stands_behind_it(string lamp)
    {
        var view = Template.Get(lamp).Make(at: new(0, 5)).Get<SpriteView>()!;
        float foot = view.bounds.min.Y;
        Assert.That((IsDrawnOver(view, Barrel(foot + .1f)), IsDrawnOver(view, Barrel(foot - .1f))), Is.EqualTo((true, false)));
    }

    private sealed class Listener : Component, IOnUpdateSpriteOrder
    {
        public int notices;

        public void OnUpdateSpriteOrder() => notices++;
    }

    private static bool IsDrawnOver(View view, View other)
    {
        var drawn = DrawList.Sorted().ToArray().Select(entry => entry.view).ToList();
        return drawn.IndexOf(view) > drawn.IndexOf(other);
    }

    private static SpriteView Barrel(float height) => SceneObject.Make("Barrel", at: new(0, height)).Add(new SpriteView("Props/Barrel", "Player"));
}
