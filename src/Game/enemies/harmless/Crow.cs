/// <summary>A bird that pecks about until it is startled. Then it flies to a point and is gone.</summary>
public sealed class Crow : Component
{
    private const float Shy = 2.2f;                                 // units
    private const float StepsPerSecond = 60;

    /// <summary>From its place to where it flies, for a hero on its left.</summary>
    private static readonly Vector2 Flight = new(5, 6.5f);

    /// <summary>Seconds.</summary>
    public float minPeckTime = 2, maxMovingTime = 2;

    /// <summary>The share of the remaining way that it flies in a sixtieth of a second.</summary>
    public float moveSpeed = .03f;
    public required Animator animator;
    public Vector2 pointToMove;
    public bool activated;

    private float currentTime, nextPeckTime, disableTime;

    [Template("Figures/Crow")]
    private static SceneObject Build()
    {
        var bird = new SceneObject("Crow").Looking("Figures/Crow");
        var crow = bird.Add(new Crow { animator = bird.Get<Animator>()! });
        bird.Add(new PCDistanceTrigger { targetDistance = Shy }).OnPCEnter += () =>
        {
            bool fleesLeft = PlayerManager.instancePlayer!.Center.X > bird.position.X;
            var picture = bird.Get<SpriteView>()!;
            picture.flipX = fleesLeft;
            picture.sortingLayer = "Effects";
            bird.Get<GroundShadow>()!.enabled = false;
            crow.pointToMove = bird.position + Flight * new Vector2(fleesLeft ? -1 : 1, 1);
            crow.StartFly();
            SoundManager.PlayAt(bird.position, SoundClip.Takes("Crow/Startled"));
        };
        return bird;
    }

    public void StartFly()
    {
        animator.SetTrigger("Fly");
        activated = true;
        disableTime = Clock.now + maxMovingTime;
    }

    protected override void Started() => DrawPause();

    protected override void Frame()
    {
        if (activated)
        {
            Object.position = Vector2.Lerp(Object.position, pointToMove, MathF.Min(1, moveSpeed * Clock.delta * StepsPerSecond));
            if (Clock.now >= disableTime) Object.SetActive(false);
            return;
        }
        currentTime += Clock.delta;
        if (currentTime < nextPeckTime) return;
        animator.SetTrigger("Peck");
        currentTime = 0;
        DrawPause();
    }

    private void DrawPause() => nextPeckTime = RandomHelper.Float(minPeckTime, 2 * minPeckTime);
}
