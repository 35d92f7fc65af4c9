/// <summary>A straw skep that hurls out one swarm, even under a hero who is immune to traps.</summary>
public sealed class BeeEggsTrap : EggsTrap
{
    public Template? beeTemplate;

    /// <summary>The bee is pushed from the first point towards the second.</summary>
    public SceneObject beePos = null!, throwVector = null!;
    public float forceMultiplier;
    public FXEventSystem vfx = null!;
    public SceneObject[] splashPoints = [];

    [Template("Traps/BeeEggs")]
    private static SceneObject Build() => Build<BeeEggsTrap, BeeEggsTrapUnit>("BeeEggs", wounds: "Bone", skep =>
    {
        skep.beeTemplate = Template.Get("Enemies/Insects");
        skep.beePos = skep.Object.Child("Bee", o => o.localPosition = new(0, EnemyTemplate.FootDepth));
        skep.throwVector = skep.Object.Child("Throw", o => o.localPosition = new(0, EnemyTemplate.FootDepth + 1));
        skep.forceMultiplier = 7000;                                // about two units
        skep.vfx = skep.unitEnemy.vfx!;
        skep.splashPoints = skep.unitEnemy.Anchors("Splash", across: .2f, up: .3f);
    });

    public override void Run()
    {
        if (isReady) Burst();
    }

    /// <summary>A shove, because the swarm's own steering sets its velocity in every step and would undo a plain force.</summary>
    public void ThrowEnemy() => Release(beeTemplate, beePos.position)?.body?.Shove((throwVector.position - beePos.position) * forceMultiplier);

    protected override void Hatch()
    {
        foreach (var point in splashPoints)
        {
            vfx.ShowHitSplash(point.position);
            vfx.ShowHitParticles(point.position);
        }
        ThrowEnemy();
    }
}

public sealed class BeeEggsTrapUnit : EggsTrapUnit;
