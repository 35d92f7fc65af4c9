using System.Collections;

/// <summary>Dies like the others, but without a mind he drops on all fours, runs off through everything, and fades before the wall.</summary>
public sealed class GhoulDeath(GhoulPC ghoul) : DiePlayer(ghoul)
{
    private const float RunAwayTime = 3, RunAwayDistance = 20, RunAwaySpeed = 5;    // seconds; units; units a second
    private const float FadeDistance = .7f;                         // units before a wall on which he fades, or he would cross its frame
    private const string RunAwayAnimKey = "RunAway";

    private Routine? flight;

    protected override bool IsScreenDelayed => reasonDeath == DeathReasons.Mental || base.IsScreenDelayed;

    public override void Start()
    {
        ghoul.unitMumbling.enabled = false;
        base.Start();
        if (reasonDeath != DeathReasons.Mental) return;
        GameplayUIManager.Inst?.HideAllElements();
        GamePlayStateManager.Inst?.SetPause(false);                 // a window that is hidden no longer ends its pause
    }

    public override void SetAnimEvent(string eventName)
    {
        if (eventName == "OnTransformationEnd") flight = player.StartRoutine(RunAway());
        else base.SetAnimEvent(eventName);
    }

    public override void Finish()
    {
        flight?.Stop();
        ghoul.unitMumbling.enabled = true;
    }

    private IEnumerator RunAway()
    {
        player.anim.SetInteger(PlayerAnimKey.Die, PlayerAnimKey.Alive);
        player.anim.SetTrigger(RunAwayAnimKey);
        StopBody();
        player.circleCollider.enabled = false;
        player.deadCollider?.SetActive(false);
        float angle = RandomHelper.Float(0, 360);
        player.FlipLeftOrRight(angle is >= 90 and < 270 ? Direction4.Left : Direction4.Right);
        CameraManager.Instance?.StopFollow();
        player.unitSfx.PlaySound(ghoul.howlSound);
        var (start, room) = (player.Center, ZoneManager.Instance?.actualRoom);
        float seen = 1;
        for (float elapsed = 0; elapsed < RunAwayTime;)
        {
            elapsed += Clock.delta;
            player.Object.position = AngleHelper.GetPos(start, angle, MathF.Min(RunAwaySpeed * elapsed, RunAwayDistance));
            if (seen < 1 || room?.IsPointWithinRoom(AngleHelper.GetPos(player.Feet, angle, FadeDistance)) == false)
                seen = MathF.Max(0, seen - Clock.delta * RunAwaySpeed / FadeDistance);
            player.shadow.opacity = seen;
            player.mainSprite.color = new(player.mainSprite.color, seen);
            yield return null;
        }
        player.Show(seen == 1);
        player.shadow.opacity = 1;                                  // an ankh may still bring him back
        player.vfx.ChangeColor();
        player.InvokeOnDieEvents();
    }
}
