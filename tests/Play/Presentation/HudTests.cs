using Localization;

/// <summary>The instruments show what the hero has, in the steps and sizes that players read.</summary>
public sealed class HudTests : StageTests
{
    private static UIBattleScreen Hud => World.Find<UIBattleScreen>()!;
    private static UIBossHealth Bar => UIBossHealth.Inst!;
    private static string Eye => Hud.mindView!.Get<Image>()!.sprite;
    private static List<Image> Rounds(string row) => Pictures(Hud.regularAmmoCounter!.Object.Find(row)!);

    private RangedWeaponParams Gun => game.Hero.rangedWeapon!.parameters;

    [Test]
    public void The_flask_finds_its_level_in_game_time()
    {
        var flask = Hud.healthFlask;
        Assert.That((flask.height, flask.fill), Is.EqualTo((14 * Stats.healthLimit.Value, 1f)));
        Stats.AddStatValue(UnitStat.Health, -Stats.healthLimit.Value / 2);
        game.Run(.1f);
        Assert.That(flask.fill, Is.EqualTo(.75f).Within(.05f));
        game.State.SetPause(true);
        game.Run(1);
        Assert.That(flask.fill, Is.EqualTo(.75f).Within(.05f));
        game.State.SetPause(false);
        game.Run(.2f);
        Assert.That(flask.fill, Is.EqualTo(.5f));
    }

    [Test]
    public void The_number_on_a_flask_is_energy_that_can_be_spent_and_health_that_is_left()
    {
        Stats.SetStatValue(UnitStat.EnergyRegeneration, 0);
        Stats.AddStatValue(UnitStat.Energy, 6.9f - Stats.energy.Value);
        Stats.AddStatValue(UnitStat.Health, .2f - Stats.health.Value);
        game.Step();
        Assert.That((NumberOn(Hud.vitalityFlask), NumberOn(Hud.healthFlask)), Is.EqualTo(("6", "1")));

        static string NumberOn(StatFlaskManager flask) => flask.Object.GetBelow<TextView>()!.text;
    }

    [Test]
    public void What_changed_behind_a_window_is_shown_after_it()
    {
        PlainWindow.Add("Pause");
        game.Press(Key.Escape);
        float health = game.HeroHealth;
        Stats.AddStatValue(UnitStat.HealthLimit, health);
        Stats.AddStatValue(UnitStat.Mind, -Stats.mindLimit.Value / 2);
        game.Press(Key.Escape);
        game.Run(.3f);
        Assert.That((Hud.healthFlask.height, Hud.healthFlask.fill, Eye), Is.EqualTo((28 * health, game.HeroHealth / (2 * health), "Ui/Mind_3")));
    }

    [TestCase(100, 0)]
    [TestCase(83.4f, 0)]
    [TestCase(83.3f, 1)]
    [TestCase(50, 3)]
    [TestCase(16.7f, 4)]
    [TestCase(16.6f, 5)]
    [TestCase(1, 5)]
    [TestCase(0, 6)]
    [TestCase(120, 0)]
    public void Lost_mind_is_counted_in_sixths(float mind, int level) => Assert.That(UIMindView.LevelOf(mind, 100), Is.EqualTo(level));

    [Test]
    public void The_eye_catches_up_with_what_happened_while_it_moved()
    {
        Stats.AddStatValue(UnitStat.Mind, -.2f * Stats.mindLimit.Value);
        game.Run(.5f);
        Stats.AddStatValue(UnitStat.Mind, -.5f * Stats.mindLimit.Value);
        game.Run(.9f);
        Assert.That(Eye, Is.EqualTo("Ui/Mind_1"));
        game.Run(1.5f);
        Assert.That(Eye, Is.EqualTo("Ui/Mind_4"));
    }

    [Test]
    public void Rounds_go_from_the_left_and_come_back_one_by_one()
    {
        Hands.Hold(Key.RightArrow);
        game.RunUntil(() => Gun.currentAmmoCount == 2, within: 3);
        Hands.Release(Key.RightArrow);
        Assert.That(Rounds("Loaded").Select(round => round.rect.position), Is.EqualTo(Rounds("Empty")[4..].Select(hole => hole.rect.position)));
        game.Run(.5f);
        game.Press(Key.R);
        foreach (int count in new[] { 3, 4, 5, 6 }) game.RunUntil(() => Rounds("Loaded").Count == count, within: Gun.ReloadTime / 4 + .05f);
    }

    [TestCase(6, 4, 6, 4, 1)]
    [TestCase(0, 0, 1, 0, 1)]
    [TestCase(30, 30, 10, 10, 1)]
    [TestCase(30, 14, 10, 5, 2 / 3f)]
    [TestCase(30, 3, 10, 1, 1)]
    [TestCase(30, 0, 10, 1, 0)]
    public void Large_magazines_are_shown_in_tenths(int size, int count, int holes, int drawn, float first)
    {
        Take(size, count);
        Assert.That((Rounds("Empty").Count, Rounds("Loaded").Count), Is.EqualTo((holes, drawn)));
        Assert.That(Rounds("Loaded").FirstOrDefault()?.fill ?? 1, Is.EqualTo(first).Within(.001f));
        Assert.That(Pictures(Hud.weaponWindowManager!.Object)[^1].sprite, Is.EqualTo("Weapons/Rifle_Lever"));
    }

    [Test]
    public void A_reload_that_is_broken_off_keeps_its_rounds()
    {
        var rifle = Take(size: 12, count: 0);
        game.Hero.rangedWeapon!.StartReload();
        game.Run(.55f);
        game.Hero.SetWeapon(null);
        game.Run(2);
        Assert.That((rifle.currentAmmoCount, Rounds("Empty").Count), Is.EqualTo((5, 6)));
    }

    [Test]
    public void The_boss_bar_comes_with_the_dark_young_follows_its_health_and_breaks()
    {
        Assert.That(Bar.isSeen, Is.False);
        var boss = Boss();
        var panel = Bar.Object.Find("Panel")!;
        Assert.That((Bar.isSeen, Bar.fill < .1f, panel.scale.Y < .3f), Is.EqualTo((true, true, true)), "folded and empty");
        game.Run(1.1f);
        Assert.That((Bar.fill, panel.scale.Y, panel.GetBelow<TextView>()!.text), Is.EqualTo((1f, 1f, "The Stepchild")));

        Wound(boss, .7f);
        game.Run(1);
        Assert.That(Bar.fill, Is.EqualTo(.3f).Within(.001f));
        Assert.That(Pictures(panel).Single(image => image.sprite == "Boss/Eyes").color.A, Is.Zero);

        Wound(boss, .299f);
        game.Run(1);
        float seen = Pictures(panel).Where(image => image.sprite.StartsWith("Boss/Fill_")).Max(image => image.fill * image.rect.width) / Ui.UnitsPerPixel;
        Assert.That((boss.isDead, seen), Is.EqualTo((false, 6f)), "his last drop");

        Wound(boss, 1);
        game.Run(1.5f);
        Assert.That((Bar.isSeen, Bar.fill, Pictures(panel).Exists(image => image.sprite == "Boss/Tube_Broken")), Is.EqualTo((true, 0f, true)));
        game.RunUntil(() => !Bar.isSeen, within: 1.5f);
    }

    [Test]
    public void Only_its_own_boss_moves_the_bar_and_a_window_only_hides_it()
    {
        PlainWindow.Add("Pause");
        var (first, second) = (Boss(), Boss());
        Wound(second, .5f);
        Wound(first, 1);
        game.Run(3);
        game.Press(Key.Escape);
        Assert.That(Bar.isSeen, Is.False);
        game.Press(Key.Escape);
        Assert.That((Bar.isSeen, Bar.fill), Is.EqualTo((true, .5f)));
        second.Object.SetActive(false);
        Assert.That(Bar.isSeen, Is.False);
    }

    [Test]
    public void The_aim_mark_follows_the_mouse_and_circles_the_hero_for_a_controller([Values] bool isDying)
    {
        static List<Image> Shown() => Pictures(UICursorView.Instance!.Object);
        Resize(1280, 720);
        Hands.MoveTo(new(100, 2));
        game.Step();
        Assert.That(Shown().Select(mark => (mark.sprite, mark.rect.position)), Is.EqualTo([("Ui/Aim", new Vector2(150, 1072))]));

        Hands.RightStick(-1, 0);
        game.Run(.1f);
        Assert.That(Shown(), Is.Empty);
        Hands.Hold(PadControl.LeftTrigger);
        game.Step();
        Assert.That(Shown(), Is.Empty, "not in the frame of the press");
        game.Step();
        var left = Ui.FromWindow(CameraView.main!.ToScreen(game.Hero.Center - new Vector2(2, 0)));
        Assert.That(Vector2.Distance(Shown().Single().rect.position, left), Is.LessThan(1));
        if (isDying) game.Hero.HardDieWithReason(DeathReasons.Fire);
        else Hands.Press(PadControl.Start);
        game.Run(.1f);
        Assert.That(Shown(), Is.Empty, "not over a window or a body, whatever is held");
    }

    [Test]
    public void Everything_stands_on_whole_pixels_inside_the_picture([Values(1280, 1600, 1920, 2560)] int width,
        [Values(GameLanguage.English, GameLanguage.Russian)] GameLanguage language)
    {
        Resize(width, Math.Min(1080, width * 9 / 16));
        LocalizationManager.ChangeLanguage(language);
        Boss();
        Hands.MoveTo(new(301, 403));
        GameUIMessages.DisplayText(LocalizationManager.GetText(LocalizationInterface.GetNotEnoughEnergy(HeroType.Detective)), Theme.Gain);
        GameUIMessages.DisplayBubbleText(LocalizationManager.GetText(LocalizationInterface.fullHealth), game.Hero.HeadPosition);
        UIErrorWindow.instance.ShowError(LocalizationInterface.failLoadZone, 5);
        game.Run(1.1f);

        var drawn = new Drawn();
        Assert.That(drawn, Has.Count.GreaterThan(100));
        Assert.That(drawn.Where(piece => piece.at != Vector2.Round(piece.at) || piece.size != Vector2.Round(piece.size)).Select(piece => piece.at),
            Is.Empty, "between pixels");
        var picture = new Rectangle(Point.Zero, Ui.pixels);
        Assert.That(drawn.Where(piece => !picture.Contains(piece.at) || piece.at.X + piece.size.X > picture.Width).Select(piece => piece.at),
            Is.Empty, "outside");
    }

    private RangedWeaponParams Take(int size, int count)
    {
        game.Hero.SetWeapon(new RangedWeaponParams
        {
            magazineSize = size,
            currentAmmoCount = count,
            reloadTime = 1.2f,
            viewAmmo = "Ammo/Round",
            weaponImage = "Weapons/Rifle_Lever",
        });
        return Gun;
    }

    private UnitEnemy Boss()
    {
        game.Hero.invisibility.Hold(this);
        var boss = game.Spawn("DarkYoung", game.Hero.Center + new Vector2(3, 0));
        game.Step();
        return boss;
    }

    private static void Wound(UnitEnemy boss, float share) =>
        boss.unitStatsManager.AddStatValue(UnitStat.Health, -share * boss.unitStatsManager.healthLimit.Value);
}
