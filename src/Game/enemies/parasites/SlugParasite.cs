/// <summary>A parasite that infests the hero whenever it takes hold of him. It is slow, so that he sees it coming.</summary>
public sealed class SlugParasite : Parasite, ICausesIllness
{
    private const float EnergyDrain = .4f;                          // a second

    public GlobalEffectsContainer globalEffect = new();

    public string remedy => "Vermifuge";

    [Template("Enemies/SlugParasite")]
    private static SceneObject Build() => Build<SlugParasite>(speed: 2, wounds: "Slime", young =>
    {
        young.parasiteAttackParams.atkRange = 1.6f;
        young.Resists((DamageType.Poison, 100));
        var drain = new EffectFactory { effectType = SpecialEffectType.ModifyStat, stat = UnitStat.EnergyRegeneration, value = -EnergyDrain };
        young.globalEffect = new([new() { activationType = EffectActivationType.OnHit, effectFactory = drain }],
            GlobalEffectName.Parasite, duration: 0, isCanBeCancelled: true, isPassive: true);
    });

    protected override UnitState MakeCling() => new SlugParasiteCling(this);
}

public sealed class SlugParasiteCling(SlugParasite young) : ParasiteCling(young)
{
    public override void Start()
    {
        Player?.GetEffectManager()?.SetEffect(GlobalEffectsFactory.GetGlobalEffect(young.globalEffect));
        base.Start();
    }
}
