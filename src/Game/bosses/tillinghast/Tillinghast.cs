/// <summary>The engineer. He fires from a distance, takes a new place after every shot, and has his works deliver constructs.</summary>
public sealed class Tillinghast : Summoner
{
    [TextId] private const int NameText = 7310;
    [TextId] private static readonly int[] firstSight = [7311], battle = [7312, 7313, 7317, 7318], lostSight = [7314], heroDead = [7315], ownDeath = [7316];

    public SceneObject[] shootPosition = [];

    [Template("Enemies/Tillinghast")]
    private static SceneObject Build() => EnemyTemplate.Build<Tillinghast>(voice: "Cultist", walk: "Feet", wounds: "Blood", engineer =>
    {
        engineer.Is(EnemyType.Special, EnemyRace.Cultist, health: 185, speed: 3, sight: 14, hit: 4, special: 5, role: EnemyRole.BigBoss);
        engineer.ShowsHealth(NameText, Liquid.bone);
        engineer.Resists((DamageType.Mental, 50));
        engineer.Shoots(1.5f, flight: 9, from: 3, to: 7.5f, speed: .2f, "Red").FromGun().shootSound = "Bosses/Discharge";
        engineer.rangedChance = 60;
        engineer.shootPosition = engineer.Anchors("Barrel", across: .6f, up: .2f);
        engineer.Summons("ConstructFast", limit: 2, chance: 30, every: 8);
        engineer.minCastRange = 0;                                  // he has no blow, so his constructs answer whoever stays too near for a shot
        engineer.Shines("Valves", ShortVisual.Gold, radius: 2.4f);
    }, size: new(.8f, 1.45f), says: new(firstSight, battle, lostSight, heroDead, ownDeath));

    public override Vector2 GetShootPosition() => Barrel(shootPosition);

    public override bool CanCast() => Clock.now >= lastCastTime + minTimeBetweenSpells && RandomHelper.Dice(castChance)
        && IsPlayerSeen() && AreSpellsReady && GetDistanceToPlayer() >= minCastRange;

    protected override void InitStates()
    {
        var idle = new CommonIdleState(this, chance: -1);
        var chasePlayer = new TillinghastChase(this, checkPlayerPosition: true, CanCast);
        var rangedAttack = new CommonFirearmsShot(this, shootPosition, isPrecise: true, rangedChance);
        var cast = new TillinghastCast(this);
        var changeShootingPosition = new TillinghastChase(this, checkPlayerPosition: false, CanCast);
        var specialAnimation = new CultistSpecialAnimation(this);
        var hit = new CommonHit(this);
        Link(idle, rangedAttack, cast, chasePlayer, idle);
        Link(chasePlayer, specialAnimation, chasePlayer, changeShootingPosition, rangedAttack, cast, idle);
        Link(rangedAttack, specialAnimation, changeShootingPosition, rangedAttack, cast, idle);
        Link(cast, changeShootingPosition, specialAnimation, rangedAttack, cast, idle);
        Link(changeShootingPosition, rangedAttack, cast, changeShootingPosition, idle);
        Link(specialAnimation, rangedAttack, cast, changeShootingPosition, idle);
        Link(hit, rangedAttack, cast, changeShootingPosition, idle);
        Begin(idle, death: new CommonDeath(this), calm: idle, hit, specialAnimation);
    }
}

public sealed class TillinghastCast(Tillinghast engineer) : SummoningCast(engineer);
