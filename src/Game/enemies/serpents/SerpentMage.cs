/// <summary>Flees, spits poison, and flees again.</summary>
public sealed class SerpentMage : UnitEnemy
{
    /// <summary>Percents.</summary>
    public float chanceToCastSpell;
    public List<NewSpell> spells = [];
    public SceneObject[] castPositions = [];
    public SceneObject? glow;
    public LayerMask runAwayMask = CommonMageRunaway.Walls;

    [Template("Enemies/SerpentMage")]
    private static SceneObject Build() => EnemyTemplate.Build<SerpentMage>(voice: "Serpent", walk: "Slither", wounds: "Blood", serpent =>
    {
        serpent.Is(EnemyType.Mage, EnemyRace.Serpent, health: 7, speed: 2.7f, sight: 5.5f, hit: 35);
        serpent.Resists((DamageType.Poison, 100));
        serpent.spells = [serpent.Casts(.75f, flight: 6, "Green", DamageType.Poison, reach: 8.5f)];
        serpent.chanceToCastSpell = 60;
        serpent.castPositions = serpent.Anchors("Cast", across: .3f, up: .35f);
        serpent.glow = serpent.Glow(ShortVisual.Green);
    }, size: new(.7f, 1.1f));

    public override List<NewSpell> GetSpells() => spells;

    protected override void InitStates()
    {
        var idle = new CommonIdleState(this, chance: -1);
        var movement = new CommonMageRunaway(this, runAwayMask);
        var spellCast = new CommonMageCast(this, chanceToCastSpell, castPositions, glow);
        var hit = new CommonHit(this);
        Link(idle, idle, movement);
        Link(movement, spellCast, idle, movement);
        Link(spellCast, movement);
        Link(hit, movement);
        Begin(idle, death: new CommonDeath(this), calm: idle, hit);
    }
}
