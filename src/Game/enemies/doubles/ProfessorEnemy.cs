/// <summary>The Colleague, the Professor's double. He aims well and keeps changing his place. His shield is only for show.</summary>
public sealed class ProfessorEnemy : UnitEnemy
{
    [TextId] private const int NameText = 7018;
    [TextId] private static readonly int[] battle = [7161, 7162];

    /// <summary>Percents.</summary>
    public int rangedChance;
    public SceneObject[] shootPosition = [];
    public SceneObject? shield;

    [Template("Enemies/ProfessorEnemy")]
    private static SceneObject Build() => Doubles.Build<ProfessorEnemy>(NameText, battle, voice: "Cultist", health: 61, speed: 2.6f, hit: 10, colleague =>
    {
        colleague.Resists((DamageType.Electrical, 50));
        colleague.Strikes(.55f, range: 1, speed: .5f);
        colleague.Shoots(1, flight: 9, from: 1, to: 7.5f, speed: .2f, "Red").shootSound = "Bosses/Discharge";
        colleague.rangedParameters.shootingAngle = 60;
        colleague.rangedChance = 60;
        colleague.shootPosition = colleague.Anchors("Barrel", across: .45f, up: 0);
        colleague.shield = colleague.spriteRenderer.Object.Child("Shield", bubble => ShortVisual.Show(bubble, "DraftShield"));
    });

    public override Vector2 GetShootPosition() => Barrel(shootPosition);

    public bool CanCast() => false;

    protected override void InitStates()
    {
        OnDie += () => shield?.SetActive(false);
        var idle = new CommonIdleState(this, chance: -1);
        var chasePlayer = new TillinghastChase(this, checkPlayerPosition: true, CanCast);
        var rangedAttack = new CommonFirearmsShot(this, shootPosition, isPrecise: true, rangedChance);
        var changeShootingPosition = new TillinghastChase(this, checkPlayerPosition: false, CanCast);
        var hit = new CommonHit(this);
        Link(idle, rangedAttack, chasePlayer, idle);
        Link(chasePlayer, chasePlayer, rangedAttack, changeShootingPosition, idle);
        Link(rangedAttack, rangedAttack, changeShootingPosition, idle);
        Link(changeShootingPosition, rangedAttack, changeShootingPosition, idle);
        Link(hit, rangedAttack, changeShootingPosition, idle);
        Begin(idle, death: new CommonDeath(this), calm: idle, hit);
    }
}
