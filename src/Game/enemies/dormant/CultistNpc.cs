/// <summary>A guard who sleeps on his feet. Hits and effects only raise his hook; his scene decides whether they wake him.</summary>
public sealed class CultistNpc : EnemyNPC
{
    public event Action OnTakeDamage = delegate { };

    [Template("Figures/CultistNpc")]
    private static SceneObject Build()
    {
        var guard = Build("Props/Bedroom/Guard", new CultistNpc { enemy = Template.Get("Enemies/CultistDagonTrident") });
        guard.Add(new UnitMumbling { mumblingSounds = "Cthulhu/Mumble", delayTime = new(3, 8) });
        guard.Child("Snores", snores => snores.localPosition = new(0, .8f)).Add(new Particles
        {
            sprite = "Props/Bedroom/Snore", sortingLayer = "Effects", isLit = false, isLooping = true,
            burst = 1, duration = .8f, life = 2, speed = .45f, direction = new(70, 110),
        });
        return guard;
    }

    public override void SetDamage(Damage damage, Vector2 hitPoint) => OnTakeDamage();

    public override void SetEffect(ISpecialEffect? effect, Vector2 hitPoint) => OnTakeDamage();
}
