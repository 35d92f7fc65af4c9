/// <summary>The interface never hides a fight, whatever the window's shape.</summary>
public sealed class FightViewTests
{
    private const float Seconds = 25;

    [Test]
    public void Neither_the_hero_nor_a_foe_that_winds_up_is_hidden([Values("Arena", "Marsh/Slipway", "Quay/Jetty")] string room,
        [Values("640x360", "1280x720", "1024x768", "1920x1080", "3440x1440")] string size, [Values] bool isTouch)
    {
        int[] sides = [.. size.Split('x').Select(int.Parse)];
        using var game = new TestGame(new() { room = room, touch = isTouch });
        Display.Current.SetSize(sides[0], sides[1], fullScreen: false);
        Ui.window = new(sides[0], sides[1]);
        game.AwaitPlay();
        var (visitor, covered) = (new Visitor(), new CoveredFigures());
        game.ComesTo(() =>
        {
            visitor.Act();
            if (isTouch) ShootByKeys(game);
            game.Heal();
            covered.Look(game);
            return false;
        }, Seconds);
        Assert.That(covered.frames, Is.GreaterThan(300));
        Assert.That(covered.hidden, Is.Zero, covered.ToString());
    }

    /// <summary>The mouse is a finger there, and would bring the stick to the foe.</summary>
    private static void ShootByKeys(TestGame game)
    {
        Hands.Release(PointerButton.Left);
        var nearest = game.Room.enemyList.Where(foe => !foe.isDead).MinBy(foe => Vector2.Distance(foe.Center, game.Hero.Center));
        var way = nearest == null ? Vector2.Zero : nearest.Center - game.Hero.Center;
        bool isAcross = MathF.Abs(way.X) > MathF.Abs(way.Y);
        Set(Key.LeftArrow, isAcross && way.X < 0);
        Set(Key.RightArrow, isAcross && way.X > 0);
        Set(Key.DownArrow, !isAcross && way.Y < 0);
        Set(Key.UpArrow, !isAcross && way.Y > 0);

        static void Set(Key key, bool isDown)
        {
            if (isDown) Hands.Hold(key);
            else Hands.Release(key);
        }
    }
}
