/// <summary>Draws a streak behind itself, anew for each flight.</summary>
public sealed class TrailBullet : Bullet
{
    public TrailView? trail;

    protected override void Enabled()
    {
        trail?.Clear();
        ShowHead(true);
    }

    /// <summary>It stays, hidden, until its streak has faded.</summary>
    protected override void GiveBack()
    {
        isAlive = false;
        ShowHead(false);
        StartRoutine(LetStreakFade());
    }

    private System.Collections.IEnumerator LetStreakFade()
    {
        yield return Wait.Seconds(trail?.seconds ?? 0);
        base.GiveBack();
    }

    private void ShowHead(bool isShown)
    {
        Get<SpriteView>()?.enabled = isShown;
        Get<LightSource>()?.enabled = isShown;
    }

    [Template("HeroShots/Arc")] private static SceneObject Arc() => Build("ShotArc", "Blue", HeroRadius, width: .04f, seconds: .08f);
    [Template("HeroShots/Coil")] private static SceneObject Coil() => Build("StreakBlue", "Blue", HeroRadius, width: .1f, seconds: .25f);

    /// <summary>An electric shot of the hero.</summary>
    /// <param name="width">Of the streak, in units.</param>
    /// <param name="seconds">For which each point of the streak is seen.</param>
    internal static SceneObject Build(string look, string impact, float radius, float width, float seconds)
    {
        var made = Build<TrailBullet>(look, ShortVisual.Blue, impact, radius, bullet => bullet.ServeHero());
        made.Get<TrailBullet>()!.trail = made.Add(new TrailView
        {
            sortingLayer = "Player", isLit = false, color = ShortVisual.Blue, width = width, seconds = seconds,
        });
        return made;
    }
}
