/// <summary>The Heir. Fire comes from its candle and ice from its rattle, in turns: as aimed shots, as rings, and falling from above.</summary>
public sealed class MagicCreature : UnitEnemy
{
    [TextId] private const int NameText = 8402;
    private const int RingShots = 12;
    private const float ShotDamage = .5f;

    /// <summary>Percents. Those of the attacks hold for each sixtieth of a second in which it is free to attack.</summary>
    public int chanceOfIdleState = 20, chanceToAttack1 = 5, chanceToAttack2 = 3, chanceToAttack3 = 3;
    public Template iceBulletRegular = null!, fireBulletRegular = null!;
    public Template iceCircleSpawnBullet = null!, fireCircleSpawnBullet = null!;
    public Template iceBulletFalling = null!, fireBulletFalling = null!;
    public RangedDamageContainer iceBulletDamage = Of(DamageType.Ice), fireBulletDamage = Of(DamageType.Fire);
    public RangedDamageContainer iceCircleBulletDamage = Of(DamageType.Ice), fireCircleBulletDamage = Of(DamageType.Fire);
    public RangedDamageContainer iceBulletFallingDamage = Of(DamageType.Ice), fireBulletFallingDamage = Of(DamageType.Fire);
    public MagicCreatureShootPos shootPositions = null!;

    [Template("Enemies/MagicCreature")]
    private static SceneObject Build() => EnemyTemplate.Build<MagicCreature>(voice: "Heir", walk: null, wounds: "Violet", heir =>
    {
        heir.Is(EnemyType.Special, EnemyRace.MagicCreatur, health: 360, speed: 3, sight: 24, hit: 3, special: 2, role: EnemyRole.BigBoss);
        heir.ShowsHealth(NameText, Liquid.bone);
        heir.LeavesTrophy("Crystal_Shubnigurat");
        heir.Resists((DamageType.Fire, 50), (DamageType.Ice, 50));
        heir.Shoots(ShotDamage, flight: 7, from: 2, to: 7.5f, speed: .24f, "Fire").shootSound = "Spells/Cast";
        heir.fireBulletRegular = Template.Get("Shots/Fire");
        heir.iceBulletRegular = Template.Get("Shots/Ice");
        heir.fireCircleSpawnBullet = Template.Get("Shots/CandleRing");
        heir.iceCircleSpawnBullet = Template.Get("Shots/RattleRing");
        heir.fireBulletFalling = Template.Get("Shots/Falling");
        heir.iceBulletFalling = Template.Get("Shots/FallingIce");
        var (candle, rattle) = (heir.Anchors("Candle", across: .5f, up: .7f), heir.Anchors("Rattle", across: -.3f, up: .6f));
        var (highCandle, highRattle) = (heir.Anchors("HighCandle", across: .45f, up: 1.6f), heir.Anchors("HighRattle", across: -.4f, up: 1.5f));
        heir.shootPositions = new(new(rattle[0], rattle[1]), new(candle[0], candle[1]), new(highRattle[0], highRattle[1]), new(highCandle[0], highCandle[1]),
            AoeAttackPos: heir.Object);
        heir.Shines("Candlelight", ShortVisual.Gold, radius: 3);
    }, size: new(1, 2));

    /// <summary>The ice flies through the gaps that the fire leaves.</summary>
    [Template("Shots/RattleRing")] private static SceneObject RattleRing() => CircleSpawnBullet.Ring("Ice", RingShots, startingAngle: 180f / RingShots);
    [Template("Shots/CandleRing")] private static SceneObject CandleRing() => CircleSpawnBullet.Ring("Fire", RingShots);

    protected override void InitStates()
    {
        var idle = new CommonIdleState(this, chance: -1);
        var randomWalk = new CommonIdleState(this, chanceOfIdleState);
        var move = new CultistGunnerChase(this);
        var hit = new CommonHit(this);
        var special = new CommonMeleeSpecialAnimation(this);
        var attack1 = new MagicCreatureAttack1(this, chanceToAttack1, shootPositions,
            ice: new(iceBulletRegular, iceBulletDamage), fire: new(fireBulletRegular, fireBulletDamage));
        var attack2 = new MagicCreatureAttack2(this, chanceToAttack2, shootPositions,
            ice: new(iceCircleSpawnBullet, iceCircleBulletDamage), fire: new(fireCircleSpawnBullet, fireCircleBulletDamage));
        var attack3 = new MagicCreatureAttack3(this, chanceToAttack3, shootPositions,
            ice: new(iceBulletFalling, iceBulletFallingDamage), fire: new(fireBulletFalling, fireBulletFallingDamage));
        Link(idle, attack1, attack2, attack3, move, idle);
        Link(randomWalk, attack1, attack2, attack3, move, idle);
        Link(move, attack2, attack3, attack1, idle, move);
        Link(hit, attack2, attack3, attack1, idle, move);
        Link(attack1, special, randomWalk, attack2, attack3, attack1, move, idle);
        Link(attack2, special, randomWalk, attack3, attack1, attack2, move, idle);
        Link(attack3, special, randomWalk, attack1, attack2, attack3, randomWalk, move, idle);
        Link(special, attack3, attack1, attack2, idle, move);
        Begin(idle, death: new CommonDeath(this), calm: idle, hit);
        endGame = new CommonIdleState(this, chance: -1);
        Link(endGame, [.. idle.links]);
    }

    private static RangedDamageContainer Of(DamageType element) => new() { allDamage = [new() { type = element, value = ShotDamage }] };
}
