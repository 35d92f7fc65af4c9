/// <summary>The Cousin, the Witch's double. She runs from the hero, and casts or tosses a burning bone from wherever she stops.</summary>
public sealed class WitchEnemy : UnitEnemy
{
    private const float SpellDamage = 1.3f;

    [TextId] private const int NameText = 7020;
    [TextId] private static readonly int[] battle = [7165, 7166];

    /// <summary>Percents.</summary>
    public float chanceToCastSpell;
    public List<NewSpell> spells = [];
    public SceneObject[] castPositions = [];
    public SceneObject? glow;
    public LayerMask runAwayMask = CommonMageRunaway.Walls;
    public ThrowUniversalState.ThrowProps throwProps = new();

    /// <summary>Units.</summary>
    public float grenadeMinRange = 2, grenadeMaxRange = 6;

    [Template("Enemies/WitchEnemy")]
    private static SceneObject Build() => Doubles.Build<WitchEnemy>(NameText, battle, voice: "Woman", health: 61, speed: 2.8f, hit: 15, cousin =>
    {
        cousin.Resists((DamageType.Fire, 50), (DamageType.Ice, 50));
        cousin.spells = [cousin.Casts(SpellDamage, flight: 6, "Violet", reach: 8.5f)];
        cousin.chanceToCastSpell = 50;
        cousin.castPositions = cousin.Anchors("Cast", across: .35f, up: .35f);
        cousin.glow = cousin.Glow(ShortVisual.Violet);
        cousin.throwProps = new()
        {
            grenades = [Template.Get("Thrown/CousinsSkull")],
            grenadePositions = cousin.Anchors("Hand", across: .3f, up: .1f),
            grenadeChance = 50,
        };
    });

    [Template("Thrown/CousinsSkull")]
    private static SceneObject Skull() => GrenadeProp.OfFoe("BoneSkull", new() { type = DamageType.Fire, value = SpellDamage });

    public override List<NewSpell> GetSpells() => spells;

    public bool IsPlayerInGrenadeRange() => IsPlayerBetween(grenadeMinRange, grenadeMaxRange);

    protected override void InitStates()
    {
        var idle = new CommonIdleState(this, chance: -1);
        var movement = new CommonMageRunaway(this, runAwayMask);
        var spellCast = new CommonMageCast(this, chanceToCastSpell, castPositions, glow);
        var throwGrenade = new ThrowUniversalState(this, throwProps, IsPlayerInGrenadeRange);
        var hit = new CommonHit(this);
        Link(idle, idle, movement, spellCast);
        Link(movement, throwGrenade, spellCast, idle, movement);
        Link(spellCast, throwGrenade, movement, idle);
        Link(throwGrenade, movement, spellCast, idle);
        Link(hit, movement, idle);
        Begin(idle, death: new CommonDeath(this), calm: idle, hit);
    }
}
