/// <summary>A bird that pecks about until it is startled. Then it flies to a point and is gone.</summary>
public sealed class Crow : Component
{
    private const float Shy = 2.2f;                                 // units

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
        var near = bird.Add(new PCDistanceTrigger { targetDistance = Shy });
        near.OnPCEnter += () =>
        {
            crow.currentTime = 0;                                   // a peck would cut the clip short
            crow.animator.SetTrigger("Startle");
            SoundManager.PlayAt(bird.position, SoundClip.Takes("Crow/Startled"));
        };
        near.OnAnimCallbackEvent += () => crow.FlyFrom(PlayerManager.instancePlayer!.Center);
        crow.animator.Raised += name =>
        {
            if (name == nameof(near.OnAnimEnd)) near.OnAnimEnd();
        };
        return bird;
    }

    public void StartFly()
    {
        animator.SetTrigger("Fly");
        activated = true;
        disableTime = Clock.now + maxMovingTime;
    }

    /// <summary>The clip is lost if the hero left the room during it.</summary>
    protected override void Enabled()
    {
        if (!activated) Get<PCDistanceTrigger>()?.ResetTrigger();
    }

    protected override void Started() => DrawPause();

    protected override void Frame()
    {
        if (activated)
        {
            Object.position = Vector2.Lerp(Object.position, pointToMove, MathF.Min(1, moveSpeed * Clock.sixtieths));
            if (Clock.now >= disableTime) Object.SetActive(false);
            return;
        }
        currentTime += Clock.delta;
        if (currentTime < nextPeckTime) return;
        animator.SetTrigger("Peck");
        currentTime = 0;
        DrawPause();
    }

    private void FlyFrom(Vector2 danger)
    {
        bool fleesLeft = danger.X > Object.position.X;
        var picture = Get<SpriteView>()!;
        picture.flipX = fleesLeft;
        picture.sortingLayer = "Effects";
        Get<GroundShadow>()!.enabled = false;
        pointToMove = Object.position + Flight * new Vector2(fleesLeft ? -1 : 1, 1);
        StartFly();
    }

    private void DrawPause() => nextPeckTime = RandomHelper.Float(minPeckTime, 2 * minPeckTime);
}
