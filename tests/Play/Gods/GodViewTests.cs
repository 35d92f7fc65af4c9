/// <summary>What the player sees while he fights before a god.</summary>
[TestFixtureSource(nameof(Gods))]
public sealed class GodViewTests(LegenderyInfoItemDatabase.BossesType god) : GodTest(god)
{
    private const int RowsBeforeHim = 5;
    private const float Bar = 1;                                    // units at the top of the picture that the boss bar and its name cover

    private static IEnumerable<LegenderyInfoItemDatabase.BossesType> Gods => GodPlan.All.Select(plan => plan.god);

    /// <summary>Sleeping eyes count, too: their lids are as large.</summary>
    [Test]
    public void From_every_place_before_him_his_eyes_are_seen_and_the_hero_stands_above_the_lowest_quarter([Values(1280, 1680)] int width)
    {
        Display.Current.SetSize(width, 720, fullScreen: false);
        Enter();
        AwaitFight();
        World.Find<Dagon>()?.WakeUp();                              // awake he holds his head higher
        game.Run(5);
        var camera = CameraManager.Instance!;
        float edge = game.Room.center.Y + game.Room.roomRect.height / 2f, height = 2 * camera.mainCamera.halfHeight;
        var pieces = World.FindAll<GodFigure>().SelectMany(figure => figure.Object.GetAllBelow<SpriteView>());
        var eyes = pieces.Where(piece => piece.Object.name.Contains("Eye")).ToList();
        foreach (var place in game.FreePlaces().Where(place => place.Y > edge - RowsBeforeHim))
        {
            game.Hero.Object.position += place - game.Hero.Feet;
            camera.HardFocusOnPoint(camera.PlaceOnPlayer);
            game.Step();
            float bottom = camera.root.position.Y - height / 2;
            Assert.That((game.Hero.Feet.Y - bottom) / height, Is.AtLeast(.25f), $"the hero at {place}");
            Assert.That(eyes.Exists(eye => eye.bounds.min.Y >= edge && eye.bounds.center.Y <= bottom + height - Bar), $"the eyes from {place}");
        }
    }

    /// <summary>The picture closes in on him to half its height.</summary>
    [Test]
    public void A_dead_hero_lies_in_the_middle_of_the_picture()
    {
        Enter();
        AwaitFight();
        game.Hero.HardDie();
        game.RunUntil(() => CameraManager.Instance!.OffsetPosition == Vector2.Zero, within: 3);
    }
}
