/// <summary>Stops the shots that come at a turret from one side. It is drawn with its turret, and nothing harms it.</summary>
public sealed class CultistTurretShield : UnitEnemy
{
    private const float Ahead = .28f, Radius = .42f, Below = .1f;   // units; its middle lies before the middle of the turret's body

    public Collider shieldCollider = null!;

    public event Action? onDamageTaken;

    /// <param name="angle">Degrees; the side that it covers.</param>
    public static CultistTurretShield AddTo(SceneObject turret, float angle)
    {
        var shield = new CultistTurretShield { effectImmunity = ~EffectImmunity.None };
        shield.Is(EnemyType.Turret, EnemyRace.Construct, health: 100, speed: 0, sight: 8, hit: 0, role: EnemyRole.Child);
        shield.baseDamageResists.ForEach(resist => resist.value = 100);
        turret.Child("Shield", made =>
        {
            made.layer = Layers.Enemy;
            made.Add(shield);
            shield.spriteRenderer = made.Add(new SpriteView("", "Player"));
            shield.anim = made.Add<Animator>();
            shield.damageReciever = shield.shieldCollider = made.Add<CircleCollider>(circle =>
            {
                circle.radius = Radius;
                circle.offset = AngleHelper.GetPos(new(0, -Below), angle, Ahead);
                circle.isTrigger = true;
            });
        });
        return shield;
    }

    public override void SetDamage(Damage damage, Vector2 hitPoint) => onDamageTaken?.Invoke();

    public void Kill()
    {
        Die();
        shieldCollider.enabled = false;
    }

    protected override void InitStates()
    {
        currentState = new CommonEmptyState(this);
        death = new CommonEmptyState(this);
        endGame = new CommonEmptyState(this);
    }
}
