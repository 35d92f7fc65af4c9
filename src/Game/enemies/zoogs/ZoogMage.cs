/// <summary>Runs from place to place and strengthens all zoogs of the room. It never attacks.</summary>
public sealed class ZoogMage : UnitEnemy
{
    /// <summary>
    /// Only the two buffs last this long; the heal passes 0, which makes it instant.
    /// </summary>
    private const int BuffTime = 8;                                 // seconds

    /// <summary>Percents.</summary>
    public float chanceToCastSpell = 60;
    public List<NewSpell> spells = [];
    public SceneObject[] castPositions = [];
    public SceneObject? glow;
    public LayerMask runAwayMask = CommonMageRunaway.Walls;

    [Template("Enemies/ZoogMage")]
    private static SceneObject Build() => EnemyTemplate.Build<ZoogMage>(voice: "Vermin", walk: "Claws", wounds: "Bone", zoog =>
    {
        zoog.Is(EnemyType.Mage, EnemyRace.Zoog, health: 4, speed: 2.8f, sight: 8, hit: 40, special: 3);
        // Sits on the mage's own object, because Execute finds the room through the object that
        // holds the spell.
        var blessing = zoog.Object.Add(new ZoogMageSpell
        {
            heal = Raises(UnitStat.Health, 2, seconds: 0),
            buffs = [Raises(UnitStat.MeleeAtkDamage, .5f, BuffTime), Raises(UnitStat.MovementSpeed, .6f, BuffTime)],
        });
        zoog.spells = [blessing];
        zoog.castPositions = zoog.Anchors("Cast", across: .25f, up: .35f);
        zoog.glow = zoog.Glow(ShortVisual.Sea);
    }, size: new(.55f, .9f));

    /// <summary>
    /// Hands out the list itself, not a copy, so a caller that changes it changes the mage's
    /// spells.
    /// </summary>
    public override List<NewSpell> GetSpells() => spells;

    protected override void InitStates()
    {
        var idle = new CommonIdleState(this, chance: -1);
        var mageRunAway = new CommonMageRunaway(this, runAwayMask);
        // The fields are read once, here: they must be filled before the states are made, and
        // assigning another array or glow later doesn't alter these arguments.
        var cast = new CommonMageCast(this, chanceToCastSpell, castPositions, glow);
        var specialAnimation = new CommonMeleeSpecialAnimation(this);
        var hit = new CommonHit(this);
        // In each Link the first state is the one left and the rest are those that may follow, so
        // a hit leads only to running away. No Link leads to hit or death, which is why Begin gets
        // both separately.
        Link(idle, idle, mageRunAway);
        Link(mageRunAway, cast, specialAnimation, idle, mageRunAway);
        Link(cast, specialAnimation, cast, mageRunAway);
        Link(specialAnimation, cast, idle, mageRunAway);
        Link(hit, mageRunAway);
        Begin(idle, death: new CommonDeath(this), calm: idle, hit);
    }

    /// <param name="seconds">0 for a change at once and for good.</param>
    private static EffectContainer Raises(UnitStat stat, float value, int seconds) =>
        new() { effectFactory = new() { effectType = SpecialEffectType.ModifyStat, stat = stat, value = value, duration = seconds, isInstant = seconds == 0 } };
}
