using System.Collections;
using static LegenderyInfoItemDatabase;

/// <summary>One god's portrait on the win overlay, and the flag that says he is beaten.</summary>
public sealed class UIWinerScreenItem : Component
{
    public const string KEYDEAD = "BOSS_DIE_";

    private const float Silence = 1;                                // seconds of real time after the portrait has gone

    public required Image image;
    public required BossesType bossType;

    /// <summary>Where the portrait moves while it fades, in units.</summary>
    public required Vector2 targetPosition;

    /// <summary>Seconds of real time.</summary>
    public float timeHide = 2;

    public bool isDead => GameAchievemntsController.data.GetIntValue(GodFlags.DeathOf(bossType)) == 1;

    /// <summary>Sets the flag in the working copy; it is saved when the player goes on.</summary>
    public void KillBoss(Action callback)
    {
        GameAchievemntsController.data.SetIntValue(GodFlags.DeathOf(bossType), 1);
        StartRoutine(AnimationKillBoss(callback));
    }

    public void HideBoss() => image.enabled = false;

    private IEnumerator AnimationKillBoss(Action callback)
    {
        var start = image.rect.anchoredPosition;
        yield return Tween.Steps(timeHide, share =>
        {
            image.color = new(Color.White, 1 - share);
            image.rect.anchoredPosition = Vector2.Lerp(start, targetPosition, share);
        }, ClockKind.Frame);
        yield return Wait.RealSeconds(Silence);
        callback();
    }
}
