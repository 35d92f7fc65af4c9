using System.Collections;

/// <summary>Another hero on another errand: on one visit in twenty somebody crosses the hall and vanishes before the arches.</summary>
public sealed class SaveRoomFakeTraveler : StationPart
{
    /// <param name="timeDelay">Seconds for each picture of the walk.</param>
    [Established]
    public sealed record Avatar(string name, string[] sprites, float timeDelay);

    private const int Visits = 20, LuckyVisit = 5, FromTheRight = 1;

    public required AnimationLoop traveler;
    public Avatar[] avatars = [];
    public SceneObject[] startPosition = [];
    public SceneObject target = null!;

    /// <summary>Units a second.</summary>
    public float speedHero = 2;
    public Template levelExitAnim = Template.Get("Effects/LevelExit");
    public SoundClip? sound;

    private TeleportAnimationHelper? levelExitAnimInstance;

    public override void StartEnterHeroInRoom() => Object.SetActive(!Station.IsLastTrainIn && Station.IsLit && RandomHelper.Index(Visits) == LuckyVisit);

    public void StartMove() => Move();

    /// <summary>Any hero may walk here, also the one who is played.</summary>
    public void Move()
    {
        if (avatars.Length == 0 || avatars[RandomHelper.Index(avatars.Length)] is not { sprites: [not (null or ""), ..] } avatar) return;
        traveler.sprites = avatar.sprites;
        traveler.timeDelay = avatar.timeDelay;
        traveler.Object.SetActive(true);
        int start = RandomHelper.Index(startPosition.Length);
        traveler.Object.position = startPosition[start].position;
        traveler.Get<SpriteView>()!.flipX = start == FromTheRight;
        StartRoutine(Walk(traveler.Object));
    }

    protected override void Created() => traveler.Object.SetActive(false);

    private IEnumerator Walk(SceneObject figure)
    {
        var (from, to) = (figure.position, target.position);
        yield return Tween.Steps(Vector2.Distance(from, to) / speedHero, share => figure.position = Vector2.Lerp(from, to, share));
        var vanishing = levelExitAnimInstance = levelExitAnim.Make<TeleportAnimationHelper>(null, to);
        vanishing.animationTrigger += () => figure.SetActive(false);
        vanishing.animationEnd += () => levelExitAnimInstance.Object.SetActive(false);
        SoundManager.PlayAt(Object.position, sound);
    }
}
