using System.Collections;

/// <summary>Takes the hero aboard a boat and sails her into a portal that opens on the water.</summary>
public sealed class Voyage : Component
{
    private const float Pace = 1.7f, CameraSpeed = 3;               // units a second
    private const float Hoisting = 1.2f, Vanishing = 3;             // seconds

    /// <summary>Boat and portal have the same parent. The boat's place is where the hero stands.</summary>
    public required SailBoatController boat;
    public required PortalExit portal;

    private readonly Cutscene cutscene = new();
    private Vector2 berth;

    public void CastOff() => StartRoutine(Play());

    protected override void Created() => berth = boat.Object.localPosition;

    /// <summary>A ride that is broken off can be begun again.</summary>
    protected override void Disabled()
    {
        cutscene.End();
        if (!boat.exists || !portal.exists) return;
        boat.Object.localPosition = berth;
        portal.Object.SetActive(false);
    }

    private IEnumerator Play()
    {
        var hero = PlayerManager.instancePlayer!;
        cutscene.Begin();
        cutscene.SpareHero();
        yield return UIFade.ToBlack();
        hero.AgentTimerReset();
        boat.StartMoving();
        hero.Object.position += boat.Object.position - hero.Feet;
        hero.faceDirection = Direction4.Right;
        cutscene.Follow(boat.Object, CameraSpeed);
        yield return UIFade.Back();
        yield return Wait.Seconds(Hoisting);
        portal.Object.SetActive(true);
        yield return boat.Object.RunTo(portal.Object.localPosition, Pace);
        yield return Wait.Until(() => !hero.isDead);
        boat.BeforeTeleporting();
        yield return Wait.Seconds(Vanishing);
        GamePlayStateManager.Inst!.ZoneCompleted(portal.nextZoneType);      // in a room preview, where portals take nobody
    }
}
