/// <summary>The small things that move and arrange scenery.</summary>
public sealed class SceneryTests : GameTest
{
    private const float Near = .02f;                                // units

    private protected override TestGame StartGame() => TestGame.InRoom("Pier");

    private SceneObject Thing(float x = 0, float y = 0) => SceneObject.Make("Thing", at: new(x, y));

    [Test]
    public void The_boats_of_the_pier_swing_about_their_moorings()
    {
        var boat = World.Find<SimpleAnimation>()!;
        List<Vector2> places = [];
        game.ComesTo(() => { places.Add(boat.Object.position); return false; }, within: MathF.Tau / boat.speed);
        Assert.That(places.Max(at => at.X) - places.Min(at => at.X), Is.EqualTo(2 * boat.width).Within(Near));
        Assert.That(places.Select(at => at.Y).Distinct().Count(), Is.EqualTo(1));
    }

    [Test]
    public void A_mover_is_halfway_at_half_time_and_stays_at_its_end_while_a_spinner_makes_a_quarter_turn()
    {
        var (mover, spinner) = (Thing().Add(new MoveToPoint { endPosition = Thing(2, 1), time = 2 }), Thing().Add<Spinner>());
        game.Step();
        float turned = spinner.Object.rotation;
        game.Run(1);
        Assert.That(mover.Object.position.X, Is.EqualTo(1).Within(2 * Near));
        Assert.That((spinner.Object.rotation - turned + 360) % 360, Is.EqualTo(90).Within(2));
        game.Run(2);
        Assert.That(mover.Object.position, Is.EqualTo(new Vector2(2, 1)));
    }

    [Test]
    public void A_backdrop_that_passes_its_border_starts_over_by_the_origin()
    {
        var loop = Thing(3, -9.97f).Add(new TileMoveLoop { speed = .05f / TestGame.Frame, YposBorder = -10 });
        game.Step();
        Assert.That(Vector2.Distance(loop.Object.position, new(0, .02f)), Is.LessThan(.001f));
    }

    [Test]
    public void Tiles_repeat_their_sprite_and_stretch_the_mask_of_its_shape_over_them()
    {
        var view = Thing().Add(new SpriteView("Props/Barrel", "Floor"));
        var mask = SceneObject.Make("Mask", view.Object, new(1, 1)).Add<ReflectionMask>().Get<SpriteMask>()!;
        Assert.That(mask.sprite, Is.EqualTo(view.sprite));
        view.Object.Add(new SpriteTiles { amountTiles = new(3, 2) });
        Assert.That(view.size * PixelGrid.PixelsPerUnit, Is.EqualTo(new Vector2(3 * view.data!.width, 2 * view.data.height)));
        Assert.That((view.fill, mask.Object.localScale, mask.Object.localPosition), Is.EqualTo((SpriteFill.Tiled, new Vector2(3, 2), Vector2.Zero)));
    }

    [Test]
    public void The_linking_tool_finds_the_reflection_of_each_foe_and_names_what_is_no_foe()
    {
        var foe = game.Spawn("NewCultistMelee", game.Room.center);
        var reflection = foe.spriteReflection;
        foe.spriteReflection = null;
        SceneObject.Make("Chair", foe.Object.parent);
        foe.Object.parent!.Add<EnemySetReflections>().Place();
        Assert.That(foe.spriteReflection, Is.Not.Null.And.SameAs(reflection));
        Assert.That(game.Logged, Does.Contain("Chair is not UnitEnemy").And.Contain("Finished. Failed 0 of 1"));
    }
}
