/// <summary>The Understudy. Keeps away from the hero and casts either three shots that close in on him from around her, or a ring and one aimed shot.</summary>
public sealed class Cassilda : UnitEnemy
{
    [TextId] private const int NameText = 7002;
    [TextId] private static readonly int[] firstSight = [7180, 7145], battle = [7181, 7185, 7186, 7187, 7188, 7189];
    [TextId] private static readonly int[] lostSight = [7182], heroDead = [7183], ownDeath = [7184, 7146];
    public const float ShotDamage = 1.2f;
    private const int RingShots = 12;
    private const float RingDamage = .25f;

    /// <summary>Percents.</summary>
    public float chanceToCastSpell = 60;
    public List<NewSpell> spells = [], spellsSecond = [];
    public SceneObject[] castPositions = [];
    public SceneObject? glow;
    public LayerMask runAwayMask = CommonMageRunaway.Walls;

    [Template("Enemies/Cassilda")]
    private static SceneObject Build() => EnemyTemplate.Build<Cassilda>(voice: "Woman", walk: "Feet", wounds: "Violet", understudy =>
    {
        understudy.Is(EnemyType.Mage, EnemyRace.Undead, health: 112, speed: 3.3f, sight: 7, hit: 8, role: EnemyRole.MiniBoss);
        understudy.LeavesTrophy("Wire_Crown");
        understudy.ShowsHealth(NameText, Liquid.gold);
        understudy.Resists((DamageType.Mental, 100));
        understudy.spells = [understudy.Casts(ShotDamage, flight: 6, "Spotlights")];                // the shots of a ring share its damage
        understudy.spellsSecond = [understudy.Casts(RingDamage * RingShots, flight: 4, "Footlights"), understudy.Casts(ShotDamage, flight: 6, "VioletBig")];
        understudy.castPositions = understudy.Anchors("Mask", across: .3f, up: .1f);
        understudy.glow = understudy.Glow(ShortVisual.Violet);
        understudy.Shines("Limelight", ShortVisual.Gold, radius: 2);
    }, size: new(.8f, 1.45f), says: new(firstSight, battle, lostSight, heroDead, ownDeath));

    [Template("Shots/Tracking")]
    private static SceneObject BuildTracking() =>
        Bullet.Build<TargetTrackingBullet>("HostileViolet", ShortVisual.Violet, "Violet", Bullet.FoeRadius, shot => shot.ServeFoe());

    [Template("Shots/Spotlights")] private static SceneObject Spotlights() => CircleSpawnBullet.Ring("Tracking", count: 3, radius: 1.1f, startingAngle: 90);
    [Template("Shots/Footlights")] private static SceneObject Footlights() => CircleSpawnBullet.Ring("Violet", RingShots);

    /// <summary>Drawn anew at every call, so the list that was tested may not be the one that is cast.</summary>
    public override List<NewSpell> GetSpells() => RandomHelper.Float(0, 2) > 1 ? spells : spellsSecond;

    protected override void InitStates()
    {
        var idle = new CommonIdleState(this, chance: -1);
        var movement = new CommonMageRunaway(this, runAwayMask);
        var spellCast = new CommonMageCast(this, chanceToCastSpell, castPositions, glow);
        var hit = new CommonHit(this);
        Link(idle, idle, movement, spellCast);
        Link(movement, spellCast, idle, movement);
        Link(spellCast, movement, idle);
        Link(hit, movement, idle);
        Begin(idle, death: new CommonDeath(this), calm: idle, hit);
    }
}
