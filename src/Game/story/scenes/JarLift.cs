using System.Collections;

/// <summary>A jar of a man's size that hangs over a plate. It comes down on the hero, and goes up with him.</summary>
public sealed class JarLift : Component
{
    private const float Pace = 3, Fall = 2.2f, Flight = 5;          // units a second
    private const float Away = 6;                                   // units above the plate
    private const float Pause = .4f, Sealing = 1.6f;                // seconds

    /// <summary>A child of the plate, which is this component's object.</summary>
    public required SceneObject jar;

    /// <summary>Raised as the jar starts, lands and leaves, and when it is out of sight.</summary>
    public event Action OnLower = delegate { }, OnSeal = delegate { }, OnLift = delegate { }, OnGone = delegate { };

    private readonly Cutscene cutscene = new();
    private Vector2 rest;

    public void Collect() => StartRoutine(Play());

    protected override void Created() => rest = jar.localPosition;

    /// <summary>A ride that is broken off can be begun again.</summary>
    protected override void Disabled()
    {
        cutscene.End();
        if (!jar.exists) return;
        jar.localPosition = rest;
        jar.Get<Animator>()?.SetFlag("Full", false);
    }

    private IEnumerator Play()
    {
        var hero = PlayerManager.instancePlayer!;
        cutscene.Begin();
        cutscene.SpareHero();
        yield return UIFade.ToBlack();
        hero.Object.position += Object.position - hero.Feet;
        cutscene.Follow(Object, Pace);
        yield return UIFade.Back();
        yield return Wait.Seconds(Pause);
        OnLower();
        yield return jar.RunTo(Vector2.Zero, Fall);
        cutscene.HideHero();
        jar.Get<Animator>()!.SetFlag("Full", true);
        OnSeal();
        yield return Wait.Seconds(Sealing);
        OnLift();
        yield return jar.RunTo(new(0, Away), Flight);
        OnGone();
    }
}
