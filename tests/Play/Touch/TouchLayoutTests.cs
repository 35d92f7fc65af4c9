using static Thumbs;

/// <summary>The layout editor, reached by finger from a fight, and what it stores.</summary>
public sealed class TouchLayoutTests : GameTest
{
    private static UITouchOptionConfigManager Editor => World.Find<UITouchOptionConfigManager>()!;
    private static UIEquipMobileSlot Bag => World.Find<UIEquipMobile>()!.slots[0];
    private static Component[] Placed => [Controls.spell1, Controls.spell2, Controls.spell3, Controls.useButon, Controls.moveStick, Controls.shootStick, Bag];

    private protected override TestGame StartGame() => InArena();

    [TestCase(1920, 1080), TestCase(2560, 1080), TestCase(1280, 960)]
    public void Controls_stand_in_play_where_they_were_dragged(int width, int height)
    {
        Ui.window = new(width, height);
        game.Step();
        OpenEditor();
        game.Drag(Editor.spell2.Place(), new(-300, -90));
        game.Drag(Editor.bag1.Place(), new(-60, -300));
        game.Drag(Editor.stickMove.stick!.Place(), new(-90, 90));
        Vector2[] dragged = [Editor.spell2.Place(), Editor.bag1.Place(), Editor.stickMove.stick!.Place()];
        game.Tap("Apply");
        BackToPlay();
        Assert.That(dragged.Zip([Controls.spell2.Place(), Bag.Place(), Controls.moveStick.Place()], Vector2.Distance), Is.All.LessThan(5));
        var saved = TouchBattleScreenSettingItem.currentSetting!.spell2.position;
        Assert.That(saved.X, Is.LessThan(85));
        Assert.That(new TouchBattleScreenSettingItem().LoadSetting().spell2.position, Is.EqualTo(saved));
    }

    [Test]
    public void What_is_dragged_off_the_screen_comes_back([Values(-5000, 5000)] int x, [Values(-5000, 5000)] int y)
    {
        OpenEditor();
        foreach (var element in new[] { Editor.stickMove, Editor.stickShoot, Editor.bag1, Editor.spell1 })
        {
            var handle = element.ring ?? element.stick!;
            game.Drag(handle.Place(), new(x, y));
            Assert.That(new Rectangle(Point.Zero, Ui.window).Contains(handle.Place()));
        }
        game.Tap("Apply");
        Assert.That(TouchBattleScreenSettingItem.currentSetting!.spell1.position, Is.EqualTo(new Vector2(x < 0 ? 0 : 100, y < 0 ? 100 : 0)));
        BackToPlay();
        AssertAllInSight();
    }

    [TestCase("""{"use":{"position":{"x":1e30,"y":-900}},"stickMove":{"position":{"x":-500,"y":-500},"stickPosition":{"x":-500,"y":900}},"bag1":null}""", 200)]
    [TestCase("""{"spell1":{"position":{"x":1,"y":1}}}""", 70)]
    [TestCase("null", 70), TestCase("[1", 70)]
    public void A_stored_layout_is_mended_or_replaced_and_the_hero_can_walk(string stored, float useX)
    {
        Preferences.SetText(TouchBattleScreenSettingItem.saveKey, stored);
        var layout = Controls.settingButttons.LoadSetting();
        game.Step();
        Assert.That((layout.use.position.X, layout.spell1.position), Is.EqualTo((useX, Controls.settingButttons.defaultSetting.spell1.position)));
        AssertAllInSight();
        game.Put(Controls.moveStick.Place() + new Vector2(60, 0));
        Assert.That(game.Hero.input.move, Is.EqualTo(Direction4.Right));
    }

    [Test]
    public void Reset_counts_only_when_it_is_saved()
    {
        var usual = Controls.spell1.Place();
        OpenEditor();
        game.Drag(Editor.spell1.Place(), new(-600, 0));
        game.Tap("Apply");
        BackToPlay();
        foreach (bool isSaved in new[] { false, true })
        {
            OpenEditor();
            game.Tap("Reset");
            if (isSaved) game.Tap("Apply");
            BackToPlay();
            Assert.That(Controls.spell1.Place().X, Is.EqualTo(usual.X - (isSaved ? 0 : 600)).Within(4));
        }
    }

    private static void AssertAllInSight() =>
        Assert.That(Placed.Where(control => !new Rectangle(Point.Zero, Ui.pixels).Contains(UiPen.AreaOf(control.Get<UiRect>()!))), Is.Empty);

    private void OpenEditor()
    {
        game.TapRing("Pause");
        foreach (string words in (string[])["Options", "Game", "Button layout"]) game.Tap(words);
    }

    private void BackToPlay()
    {
        for (int tap = 0; tap < 3; tap++) game.Tap("Back");
        Assert.That(game.IsPlayable);
    }
}
