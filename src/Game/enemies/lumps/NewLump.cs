/// <summary>A small shooter that sits on a larger creature. Its owner orders all it does; by itself it only returns to idling.</summary>
public sealed class NewLump : UnitEnemy
{
    private const float FootBelowSpout = .15f;                      // units

    private UnitState idle = null!, attack = null!, hit = null!, respawn = null!, hidden = null!;

    [Template("Enemies/NewLump")]
    private static SceneObject Build() => EnemyTemplate.Build<NewLump>(voice: "Slime", walk: null, wounds: "Slime", lump =>
    {
        lump.Is(EnemyType.Turret, EnemyRace.Slime, health: 6, speed: 0, sight: 8, hit: 0, role: EnemyRole.Child);
        lump.Resists((DamageType.Acid, 100), (DamageType.Poison, 100), (DamageType.Mental, 100));
        lump.Shoots(.75f, flight: 6, from: 0, to: 8, speed: 1, "Lump", DamageType.Acid);
    }, size: new(.4f, .7f));

    /// <summary>For templates: a lump that doesn't stand on the floor. Its owner says with whom it is sorted.</summary>
    public static NewLump Perched()
    {
        var lump = Build().Get<NewLump>()!;
        lump.spriteRenderer.Object.localPosition = new(0, -FootBelowSpout);
        lump.spriteReflection?.Disable();
        lump.spriteOrder.sortingOrderTweak = 1;
        lump.shadow!.SetActive(false);
        lump.obstacleCollider.enabled = false;
        return lump;
    }

    /// <summary>For templates: puts a lump on an owner that takes all hits itself.</summary>
    /// <param name="at">Of its spout, from the owner's place.</param>
    public static NewLump GrowOn(UnitEnemy owner, Vector2 at)
    {
        var lump = Perched();
        lump.Object.SetParent(owner.Object, keepPlace: false);
        lump.Object.localPosition = at;
        lump.spriteOrder.referenceObject = owner.spriteRenderer.Object;
        lump.SetSolid(false);
        return lump;
    }

    public bool Attack() => Order(attack, when: currentState == idle);

    public bool Hit() => Order(hit, when: currentState != hit && !isDead);

    public bool Kill() => Order(death!, when: !isDead);

    public bool Respawn() => Order(respawn, when: isDead || currentState == hidden);

    public void ChangeToIdle() => Order(idle, when: !isDead);

    /// <summary>Its owner may ask before the lump itself is set up.</summary>
    public void Hide()
    {
        if (currentState == null) InitStates();
        else Order(hidden, when: !isDead);
    }

    /// <summary>Hides without a clip, for an owner that is gone already.</summary>
    public void Vanish()
    {
        Hide();
        spriteRenderer.enabled = false;
    }

    public bool IsDeadAndDeathAnimationComplete() => isDead && !spriteRenderer.enabled;

    public override void DisplayDamage() { }

    protected override void InitStates()
    {
        idle = new LumpIdle(this);
        attack = new LumpAttack(this);
        hit = new LumpHit(this);
        respawn = new LumpRespawn(this);
        hidden = new LumpHidden(this);
        death = new LumpDeath(this);
        Link(hidden, respawn);
        Link(respawn, idle);
        Link(idle, idle, attack);
        Link(attack, idle, attack);
        Link(hit, idle, attack);
        spriteRenderer.enabled = false;
        currentState = hidden;
    }

    protected override void PostInitialize() => body!.isFixed = true;

    protected override void Frame() => UpdateCurrentState();

    private bool Order(UnitState state, bool when)
    {
        if (when) ChangeState(state);
        return when;
    }
}
