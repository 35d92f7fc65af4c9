/// <summary>
/// The Beekeeper. Hangs on her threads and shoots for as long as the hero stays beside her. When he doesn't, she calls swarms or sends a ring of stings.
/// </summary>
public sealed class Beelzebeth : UnitEnemy
{
    [TextId] private const int NameText = 7010;
    private const int RingShots = 12;
    private const float StingDamage = .2f;

    public SceneObject[] shootPosition = [];
    public SpriteView? suspenders;
    public bool hideOnDeath = true;

    /// <summary>Percents.</summary>
    public int chanceToIdle = 15;
    public float chanceToCastSpell = 50;
    public List<BlackPharaoh.CastProperty> spells = [];
    public SceneObject? glow;

    [Template("Enemies/Beelzebeth")]
    private static SceneObject Build() => EnemyTemplate.Build<Beelzebeth>(voice: "Insect", walk: null, wounds: "Ichor", beekeeper =>
    {
        beekeeper.Is(EnemyType.Ranged, EnemyRace.Beast, health: 260, speed: 1, sight: 12, hit: 5, special: 10, role: EnemyRole.MiniBoss);
        beekeeper.LeavesTrophy("Plague_Beak");
        beekeeper.ShowsHealth(NameText, Liquid.gold);
        beekeeper.Resists((DamageType.Poison, 100));
        beekeeper.Shoots(StingDamage, flight: 7, from: 1, to: 7.5f, speed: .25f, "Red").shootingAngle = 60;
        beekeeper.shootPosition = beekeeper.Anchors("Veil", across: .35f, up: .35f);
        SceneObject[] nest = [beekeeper.Object];                    // her own place is always on free floor
        var swarm = beekeeper.Object.Add(SummonObject.Of("Summoned/Insects", limit: 4));
        var beam = Template.Get("Effects/EnemyTeleport");
        var ring = beekeeper.Casts(StingDamage * RingShots, flight: 4.5f, "StingRing");                // its shots share the damage
        beekeeper.spells =
        [
            new() { animActivateKey = "Summon", spell = swarm, castPositions = nest, useTeleport = true, enemyTeleport = beam },
            new() { animActivateKey = "Cast", spell = ring, castPositions = nest },
        ];
        beekeeper.glow = beekeeper.Glow(ShortVisual.Red);
        beekeeper.Shines("Comb", ShortVisual.Gold, radius: 2.2f);
        beekeeper.Object.Child("Threads", threads =>
        {
            threads.localPosition = new(0, -EnemyTemplate.FootDepth);
            beekeeper.suspenders = ShortVisual.Show(threads, "Threads");
            beekeeper.suspenders.nearer = -.1f;
        });
    }, size: new(1.1f, 1.6f));

    [Template("Shots/StingRing")] private static SceneObject BuildRing() => CircleSpawnBullet.Ring("Red", RingShots);

    public override Vector2 GetShootPosition() => Barrel(shootPosition);

    protected override void BeforeDeathActions()
    {
        if (hideOnDeath) suspenders?.enabled = false;
        base.BeforeDeathActions();
    }

    protected override void InitStates()
    {
        var idle = new CommonIdleState(this, chanceToIdle);
        var rangedAttack = new CommonPreciseRangedAttack(this, shootPosition, chance: 100);
        var cast = new RandomCastState(this, chanceToCastSpell, glow, spells);
        var specialAnimation = new CultistSpecialAnimation(this);
        var hit = new CommonHit(this);
        Link(idle, idle, rangedAttack, cast);
        Link(rangedAttack, cast, specialAnimation, rangedAttack, idle);
        Link(cast, rangedAttack, idle);
        Link(specialAnimation, idle, rangedAttack);
        Link(hit, rangedAttack, cast);
        Begin(idle, death: new CommonDeath(this), calm: idle, hit);
    }
}
