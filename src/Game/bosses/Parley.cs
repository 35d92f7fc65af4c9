using System.Collections;

/// <summary>
/// A talk before a fight, for which the hero is taken from the player and sheltered. If its room is left before the fight has begun,
/// everything is given back and the talk starts over at the next visit.
/// </summary>
public abstract class Parley : Component
{
    /// <summary>Of every camera travel.</summary>
    public float cameraSpeed = 1;
    private UnitPlayer? heldHero;

    /// <summary>A still picture of a boss, for the time before he fights. It stands where he will, and has his clips.</summary>
    public static SceneObject Figure(string kind)
    {
        var figure = new SceneObject(kind);
        figure.Child("Picture", picture =>
        {
            picture.localPosition = new(0, -EnemyTemplate.FootDepth);
            SpriteReflection.AddTo(picture.Add(new SpriteView("", "Player") { wades = true, flipX = true }));
            picture.Add(new Animator { look = Sprites.GetLook("Enemies/" + kind) });
            picture.Add(new GroundShadow { radius = PropTemplates.ChestShadow });
        });
        return figure;
    }

    /// <param name="seconds">Of game time.</param>
    public void WaitToAction(float seconds, Action action) => StartRoutine(IEWaitToAction(seconds, action));

    public void SendCamera(SceneObject target, Action onArrival) =>
        CameraManager.Instance?.FollowToObject(target, isUnlim: false, cameraSpeed, onArrival, isHideUI: true);

    protected void HoldHero()
    {
        GamePlayStateManager.Inst?.inputOff.Hold(this);
        heldHero = PlayerManager.instancePlayer;
        heldHero?.immunity.Hold(this);
    }

    protected void ReleaseHero()
    {
        GamePlayStateManager.Inst?.inputOff.Release(this);
        heldHero?.immunity.Release(this);
        heldHero = null;
        CameraManager.Instance?.FollowPlayer();
    }

    /// <summary>Puts the room back as it was before the talk.</summary>
    protected abstract void Rewind();

    protected override void Disabled()
    {
        if (heldHero == null) return;
        ReleaseHero();
        Rewind();
    }

    private static IEnumerator IEWaitToAction(float seconds, Action? action) => Wait.Seconds(seconds).Then(action);
}
