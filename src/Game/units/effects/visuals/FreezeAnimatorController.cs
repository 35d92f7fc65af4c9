using System.Collections;

/// <summary>The ice around a frozen unit, which grows and melts layer by layer.</summary>
public sealed class FreezeAnimatorController : Component
{
    /// <summary>Seconds that the ice has to grow; its last layer is complete a tenth of a second later.</summary>
    public const float AnimationLength = 1.1f;

    private const float ActivationDelay = .25f;                     // seconds from layer to layer
    private const float DestroyDelayTime = 2;                       // seconds after the melt

    /// <summary>The layers, from behind the body to in front of it.</summary>
    public List<Animator> animations = [];

    /// <summary>The effect that shows this ice; null once the ice has gone.</summary>
    internal Freeze? owner;
    private Routine? steps;

    public void BeginIceAnimation() => Run(Grow());

    public void EndIceAnimation() => Run(Melt());

    public void Vanish()
    {
        steps?.Stop();
        owner = null;
        foreach (var layer in animations) layer.ResetParameters();
        ZoneManager.Instance?.ZoneObjectPool.ReturnObject(Object);
    }

    private void Run(IEnumerator next)
    {
        steps?.Stop();
        steps = StartRoutine(next);
    }

    private IEnumerator Grow()
    {
        foreach (var layer in animations)
        {
            yield return Wait.Seconds(ActivationDelay);
            layer.SetTrigger("Forward");
        }
    }

    private IEnumerator Melt()
    {
        for (int i = animations.Count - 1; i >= 0; i--)
        {
            yield return Wait.Seconds(ActivationDelay);
            if (animations[i].group == "Forward") animations[i].SetTrigger("Reverse");      // whoever died early has fewer layers
        }
        yield return Wait.Seconds(DestroyDelayTime);
        Vanish();
    }

    [Template("Effects/Ice")]
    private static SceneObject Build()
    {
        const int layers = 4;
        const float apart = .01f;                                   // units: the first behind the body, the others before it
        var made = new SceneObject("Ice");
        made.Add<FreezeAnimatorController>(ice =>
        {
            for (int i = 0; i < layers; i++)
            {
                var layer = made.Child("Layer" + (i + 1));
                ShortVisual.Show(layer, "Ice" + (i + 1)).nearer = i == 0 ? -apart : apart * i;
                ice.animations.Add(layer.Get<Animator>()!);
            }
        });
        return made;
    }
}
