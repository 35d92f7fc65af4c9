/// <summary>What the player's keys make of the Detective.</summary>
public sealed class DetectiveTests
{
    private HeroWorld game = null!;

    [SetUp]
    public void Begin() => game = new();

    [TearDown]
    public void NothingFailed() => Assert.That(game.faults, Is.Empty);

    [Test]
    public void KeysLeadFromStateToState()
    {
        Assert.That((game.State, game.hero.faceDirection), Is.EqualTo(("IdlePlayer", Direction4.Right)));
        Hands.Hold(Key.A);
        game.Run(.5f);
        Assert.That((game.State, game.hero.faceDirection, game.hero.anim.Group, game.hero.mainSprite.flipX), Is.EqualTo(("MovePlayer", Direction4.Left, "Move", true)));
        Assert.That(HeroWorld.Width / 2 - game.hero.Center.X, Is.EqualTo(2).Within(.2f), "four units a second");
        Hands.Hold(Key.UpArrow);
        game.Run(.3f);
        Assert.That((game.State, game.hero.faceDirection, game.hero.anim.Group), Is.EqualTo(("BackwardMovePlayer", Direction4.Up, "BackwardsMove")));
        Hands.Release(Key.UpArrow);
        game.Run(2.1f);
        Assert.That((game.State, game.hero.faceDirection), Is.EqualTo(("MovePlayer", Direction4.Left)), "he forgets where he shot");
        Hands.Press(Key.F);
        game.Step();
        game.Step();
        Assert.That(game.State, Is.EqualTo("SpellMeleePlayer"));
        Hands.Release(Key.A);
        game.Run(.7f);
        Assert.That(game.State, Is.EqualTo("IdlePlayer"));
        var place = game.hero.Center;
        Assert.That(PixelHelper.SnapToPixel(place), Is.EqualTo(place), "he rests on whole pixels");
    }

    [Test]
    public void HeStandsWhenHePushesAWall()
    {
        game.hero.Object.position = new(HeroWorld.Width - .3f, 6);
        Hands.Hold(Key.D);
        game.Run(.5f);
        Assert.That((game.State, game.hero.anim.Group), Is.EqualTo(("MovePlayer", "Idle")));
    }

    [Test]
    public void SixShotsThenAReloadWhichATurnOfWeaponsBreaksOff()
    {
        var gun = game.hero.rangedWeapon!;
        int shots = 0;
        gun.OnShootPerform += () => shots++;
        Hands.Hold(Key.RightArrow);
        game.RunUntil(() => gun.isReloading, within: 4);
        Assert.That((shots, game.hero.anim.GetFlag("IsReload")), Is.EqualTo((6, true)));
        game.Run(.5f);
        Assert.That(shots, Is.EqualTo(6), "nothing is shot meanwhile");
        game.hero.SetWeapon(null);
        Assert.That((gun.isReloading, game.hero.anim.GetFlag("IsReload")), Is.EqualTo((false, false)));
        game.RunUntil(() => shots > 6, within: 3);
    }

    [Test]
    public void ShotsLeaveAtTheMuzzleAndMeetWhatStandsThere()
    {
        Hands.Press(Key.RightArrow);
        game.RunUntil(() => World.Find<Bullet>() != null, within: 1);
        var way = World.Find<Bullet>()!.Object.position - game.hero.Center;
        Assert.That(way.X, Is.InRange(.4f, .8f));
        Assert.That(MathF.Abs(way.Y), Is.LessThan(.2f));
    }

    // Devices, what they say, and where the thing flies; facing is to the right.
    [TestCase("far mouse", 0, 1)]
    [TestCase("near mouse", 1, 0)]
    [TestCase("stick", 0, -1)]
    [TestCase("stick at rest", 1, 0)]
    public void ThingsFlyWhereTheDeviceAims(string device, float x, float y)
    {
        var thrown = new List<Vector2>();
        Template.Add("Thrown/Grenade", () =>
        {
            var thing = new SceneObject("Probe");
            thing.Add(new Probe(thrown));
            return thing;
        });
        game.Wear("Grenade");
        var middle = CameraView.Main!.ToScreen(game.hero.Center);
        switch (device)
        {
            case "far mouse": Hands.MoveTo(middle + new Vector2(0, -60)); Hands.Press(Key.C); break;
            case "near mouse": Hands.MoveTo(middle + new Vector2(0, -40)); Hands.Press(Key.C); break;
            default:
                Hands.Hold(PadControl.LeftTrigger);
                game.Step();
                if (device == "stick") Hands.RightStick(0, -1);
                game.Step();
                Hands.RightStick(0, 0);
                Hands.Release(PadControl.LeftTrigger);
                break;
        }
        game.Run(.5f);
        Assert.That(thrown, Is.EqualTo(new[] { new Vector2(x, y) }));
        Assert.That((game.hero.inventory!.specialSlot.item, game.Energy, game.State), Is.EqualTo(((LocalInventoryItem?)null, 14f, "IdlePlayer")), "it takes the thing, not energy");
    }

    [Test]
    public void WhatHeCantDoIsSaidOnceAndCostsNothing()
    {
        game.hero.playerStatsManager!.AddStatValue(UnitStat.Energy, -12);
        Hands.Hold(Key.Space);
        game.Run(.5f);
        Hands.Release(Key.Space);
        Hands.Hold(Key.F);
        game.Run(.2f);
        Hands.Release(Key.F);
        Assert.That((game.messages.Count, game.State), Is.EqualTo((1, "IdlePlayer")));
        Assert.That(game.Energy, Is.EqualTo(2).Within(2));
        game.messages.Clear();
        game.hero.playerStatsManager.PushEnergyToLimit();
        Hands.Press(Key.C);
        game.Run(.1f);
        Assert.That(game.messages, Is.EqualTo(new[] { Localization.LocalizationManager.GetText(118) }));
    }

    [Test]
    public void EnergyIsSpentAtExactlyItsPriceThoughTheButtonLooksSpent()
    {
        game.hero.playerStatsManager!.AddStatValue(UnitStat.Energy, -7);
        Assert.That(game.hero.spell2!.isAvailable, Is.False);
        Hands.Press(Key.Space);
        game.Run(.1f);
        Assert.That((game.State, game.Energy), Is.EqualTo(("SpellFlipPlayer", 0f)));
    }

    private sealed class Probe(List<Vector2> thrown) : Component, IThrowable
    {
        public void Throw(Vector2 direction, float distance) => thrown.Add(direction);
        public void Throw(Vector2 direction, float distance, Vector2 position, float time, float pbHeight) => thrown.Add(direction);
    }
}
