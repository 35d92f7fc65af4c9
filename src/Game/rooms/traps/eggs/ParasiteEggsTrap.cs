using System.Collections;

/// <summary>A clutch that throws its parasites to the floor around it, one after the other.</summary>
public sealed class ParasiteEggsTrap : EggsTrap
{
    private const float NearestLanding = 1, FarthestLanding = 1.5f; // units

    public Template? parasiteTemplate;
    public int parasiteCount;

    /// <summary>Seconds: of one flight, and at most between two throws.</summary>
    public float throwDuration = .33f, maxThrowDelay = .33f;

    /// <summary>Units.</summary>
    public float throwParabolaHeight = 1;

    [Template("Traps/ParasiteEggs")]
    private static SceneObject Build() => Build<ParasiteEggsTrap, ParasiteEggsTrapUnit>("ParasiteEggs", wounds: "Slime", eggs =>
    {
        eggs.parasiteTemplate = Template.Get("Enemies/Parasite");
        eggs.parasiteCount = 3;
    });

    public override void Run()
    {
        if (!IsPlayerInvulnerable()) Burst();
    }

    protected override void Hatch() => StartRoutine(ScatterParasites());

    private IEnumerator ScatterParasites()
    {
        for (int i = 0; i < parasiteCount; i++)
        {
            ThrowParasite();
            yield return Wait.Seconds(RandomHelper.Float(0, maxThrowDelay));
        }
    }

    private void ThrowParasite()
    {
        if (Release(parasiteTemplate, Object.position) is not Parasite parasite) return;
        var landing = Room.Of(Object)!.GetRandomPoint(Object.position, Direction4.None, NearestLanding, FarthestLanding);
        parasite.Throw(throwDuration);
        ThrowSpirderCurve(parasite, landing);
    }

    /// <summary>The arc is that of its feet, so that it never lands in the lower wall.</summary>
    private void ThrowSpirderCurve(UnitEnemy parasite, Vector2 finalPos)
    {
        var start = Object.position;
        var aboveFeet = parasite.Center - parasite.Feet;
        Tween.Run(this, throwDuration, flown =>
        {
            if (parasite.exists) parasite.Object.position = AnimHelper.ParabolicLerp(start, finalPos, throwParabolaHeight, flown) + aboveFeet;
        });
    }
}

/// <summary>A stun destroys the eggs at once.</summary>
public sealed class ParasiteEggsTrapUnit : EggsTrapUnit
{
    public override void SetEffect(ISpecialEffect? effect, Vector2 hitPoint)
    {
        if (effect?.GetEffectVisualType() == EffectVisualType.Stun) Die();
        else base.SetEffect(effect, hitPoint);
    }
}
