/// <summary>
/// The Partner, the Detective's double. He steps level with the hero and fires straight, strikes with his cane, and throws a grenade now and then.
/// </summary>
public sealed class DetectiveEnemy : UnitEnemy
{
    private const float ShotDamage = .85f, GrenadeDamage = 1;

    [TextId] private const int NameText = 7017;
    [TextId] private static readonly int[] battle = [7160, 7191];

    public SceneObject[] shootPosition = [];
    public ThrowUniversalState.ThrowProps throwProps = new();

    /// <summary>Units.</summary>
    public float grenadeMinRange = 2, grenadeMaxRange = 6;

    [Template("Enemies/DetectiveEnemy")]
    private static SceneObject Build() => Doubles.Build<DetectiveEnemy>(NameText, battle, voice: "Cultist", health: 65, speed: 2.7f, hit: 15, partner =>
    {
        partner.Strikes(1.1f, range: 1.1f, speed: .52f);
        partner.Shoots(ShotDamage, flight: 8, from: 2, to: 7.5f, speed: .18f, "Red").FromGun();
        partner.rangedParameters.shootingAngle = 8;                 // he fires straight, so he stands level first
        partner.shootPosition = partner.Anchors("Barrel", across: .45f, up: 0);
        partner.throwProps = new()
        {
            grenades = [Template.Get("Thrown/PartnersGrenade")],
            grenadePositions = partner.Anchors("Hand", across: .3f, up: .1f),
            grenadeChance = 25,
        };
    });

    [Template("Thrown/PartnersGrenade")] private static SceneObject Grenade() => GrenadeProp.OfFoe("Grenade", new() { value = GrenadeDamage });

    public override Vector2 GetShootPosition() => Barrel(shootPosition);

    public bool IsPlayerInGrenadeRange() => IsPlayerBetween(grenadeMinRange, grenadeMaxRange);

    protected override void InitStates()
    {
        var idle = new CommonIdleState(this, chance: -1);
        var chasePlayer = new CultistGunnerChase(this);
        var meleeAttack = new CommonMeleeAttack(this, chance: 100, flag: "Melee");
        var rangedAttack = new CommonFirearmsShot(this, shootPosition, isPrecise: false, shootingChance: 100);
        var throwGrenade = new ThrowUniversalState(this, throwProps, IsPlayerInGrenadeRange);
        var hit = new CommonHit(this);
        Link(idle, idle, rangedAttack, meleeAttack, chasePlayer);
        Link(chasePlayer, throwGrenade, rangedAttack, meleeAttack, chasePlayer, idle);
        Link(meleeAttack, meleeAttack, rangedAttack, chasePlayer, idle);
        Link(rangedAttack, throwGrenade, meleeAttack, rangedAttack, chasePlayer, idle);
        Link(throwGrenade, chasePlayer, rangedAttack, idle);
        Link(hit, chasePlayer, rangedAttack);
        Begin(idle, death: new CommonDeath(this), calm: idle, hit);
    }
}
