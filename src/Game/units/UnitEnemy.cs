/// <summary>
/// What every enemy and boss is made of. A kind says in <see cref="InitStates"/> how it fights; its template holds its numbers.
/// This file holds its set-up, frame update and death.
/// </summary>
public abstract partial class UnitEnemy : Unit, IChangeState, IBlockerDoor, UnitMessage.IUnitEventsState
{
    /// <summary>Seconds after which a death is over whatever its clip does.</summary>
    public const float MaxDeathTime = 10;

    private const float HitScatter = .1f;                           // units around the point hit in which a splash shows
    private const int StainChance = 10;                             // percent chance that a hit leaves a stain
    private const float DimTime = .1f;                              // seconds until a corpse is as dark as the floor around it

    // set by the template
    public EnemyRole monsterRole;
    public EnemyType monsterType = EnemyType.AnyType;
    public EnemyRace monsterRace = EnemyRace.AnyRace;
    public Animator anim = null!;
    public Body? body;
    public SpriteView spriteRenderer = null!;
    public SpriteReflection? spriteReflection;
    public SpriteOrder spriteOrder = null!;
    public SceneObject? shadow;

    /// <summary>The collider that takes hits and the one that blocks the way; states switch both.</summary>
    public Collider damageReciever = null!, obstacleCollider = null!;
    public EnemyPathAgent? agent;
    public UnitSFX? sfx;
    public FXEventSystem? vfx;

    /// <summary>Whole percents: for special animations, and that a hit staggers.</summary>
    public int specialAnimationChance, hitAnimationChance;
    public EnemyStats enemyBaseStats = new();
    public List<DamageResist> baseDamageResists = [.. Enum.GetValues<DamageType>().Select(type => new DamageResist { type = type })];
    public EnemyMeleeParams meleeParams = new();
    public EnemyRangedWeapParams rangedParameters = new();
    public GamePlayEvents.GamePlayEvent?[] dieEvents = [];

    // runtime
    public EnemyStatsManager unitStatsManager { get; private set; } = null!;
    public readonly EffectsManager effectManager = new();
    public readonly EnemyMeleeWeapon meleeWeapon = new();
    public EnemyRangedWeapon rangedWeapon { get; private set; } = null!;
    private bool _isPlayerSeen;

    /// <summary>When set, the enemy sees the hero at any distance; a hit from out of sight sets it.</summary>
    public bool alwaysSeePlayer;
    public bool diedCompletely, lastAnimationFramePlayed;

    public event Action? OnUpdate, OnFixedUpdate, OnLateUpdate, OnfirstSeenPlayer, OnLoseSightOfPlayer, OnPlayerIsDead, OnDie;

    public Vector2 Center => Object.position;

    /// <summary>Where it touches the floor.</summary>
    public Vector2 Feet => spriteRenderer.Object.position;

    // ---- life

    protected override void Created()
    {
        type = UnitType.Enemy;
        rangedWeapon = new(this);
        unitStatsManager = new(enemyBaseStats, baseDamageResists) { unitName = Object.name };
        unitStatsManager.OnDie += Die;
        unitStatsManager.OnGetDamage += DamageCombiner;
        unitStatsManager.OnDamageFromRangedAttack += OnDamageFromRangedAttack;
        meleeParams.Initialize(unitStatsManager);
        meleeWeapon.enemy = this;
        rangedParameters.Initialize(unitStatsManager);
        if (agent != null)
        {
            agent.map = PathMapManager.Instance?.GetMap(monsterType);
            agent.Initialize(unitStatsManager);
        }
        anim.Raised += SetAnimationEvent;
        if (sfx != null) anim.Sounded += sfx.PlayNamed;
        InitStates();
        currentState?.Start();
        effectManager.unitStatsManager = unitStatsManager;
        effectManager.unit = this;
        effectManager.vfxSystem = vfx;
        effectManager.Initialize();
        vfx?.Initialize(spriteRenderer);
        lastHitPoint = Center;
        PostInitialize();
    }

    /// <summary>The last step of the set-up.</summary>
    protected virtual void PostInitialize() { }

    protected override void Enabled()
    {
        effectManager.Connect();
        if (isDead && !lastAnimationFramePlayed) spriteRenderer.enabled = false;
    }

    protected override void Started()
    {
        if (Object.parent == null) Log.Warning("Enemy " + Object.name + " is generated in scene root");
    }

    protected override void Disabled()
    {
        CalmDown();
        if (isDead && !diedCompletely)
        {
            death!.OnDeathEnd();
            diedCompletely = true;
        }
        effectManager.Disconnect();
    }

    protected override void Destroyed() => effectManager.Release();

    protected override void Frame()
    {
        CombineDamageTimer();
        if (isFrozen) return;
        OnUpdate?.Invoke();
        UpdateCurrentState();
        bool seen = IsPlayerSeen();
        if (seen == _isPlayerSeen) return;
        _isPlayerSeen = seen;
        if (seen) OnfirstSeenPlayer?.Invoke();
        else if (PlayerManager.instancePlayer is { isDead: true }) OnPlayerIsDead?.Invoke();
        else OnLoseSightOfPlayer?.Invoke();
    }

    protected override void FixedFrame() => OnFixedUpdate?.Invoke();

    protected override void LateFrame() => OnLateUpdate?.Invoke();

    // ---- harm and death

    public override EffectsManager GetEffectManager() => effectManager;

    public override void SetDamage(Damage damage, Vector2 hitPoint)
    {
        lastHitPoint = hitPoint + RandomHelper.InsideCircle(HitScatter);
        effectManager.SetEffect(damage.Clone());
    }

    public override void SetEffect(ISpecialEffect? effect, Vector2 hitPoint)
    {
        lastHitPoint = hitPoint;
        effectManager.SetEffect(effect);
    }

    /// <summary>For debugging: applies a plain hit without a source.</summary>
    public void TestDamage() => SetEffect(new Damage { method = DamageMethod.Ranged, value = 10 }, Center);

    public override bool isDead => currentState != null && currentState == death;

    /// <summary>True from its death until those who come out of it are in the room's list.</summary>
    public bool isBlocked => isDead && death is SpawningDeath { isPending: true };

    public override void Die()
    {
        if (!isDead && death != null) ChangeState(death);
    }

    public virtual void DestroyDie()
    {
        Die();
        Object.Destroy();
    }

    protected virtual void BeforeDeathActions()
    {
        shadow?.SetActive(false);
        if (body != null) body.velocity = Vector2.Zero;
        OnDie?.Invoke();
        CallEventsOfDie();
        Object.GetAbove<Room>()?.RemoveEnemy(this);                 // the room it stands in, which may no longer be the current one
    }

    public void CallEventsOfDie()
    {
        foreach (var dieEvent in dieEvents) dieEvent?.Run(this);
    }

    /// <summary>Shows a blink, a splash and sometimes a stain.</summary>
    public void VisualizeHit()
    {
        if (vfx == null) return;
        vfx.AnimateColorBlink(spriteRenderer);
        vfx.ShowHitParticles(lastHitPoint);
        vfx.ShowHitSplash(lastHitPoint);
        if (RandomHelper.Dice(StainChance) && ZoneManager.Instance?.actualRoom is { } room) vfx.ShowGroundStain(Feet, room);
    }

    /// <summary>Sorts the corpse: one that touches a wall lies behind passing units, and none hides the items dropped on it.</summary>
    public void SetDeadBodyLayer()
    {
        var bounds = spriteRenderer.bounds;
        Tween.Run(this, DimTime, share => spriteRenderer.darkest = float.Lerp(SpriteView.ForActors, SpriteView.ForProps, share));
        spriteOrder.SortAt(bounds.max.Y);
        spriteOrder.Stop();
        Span<Collider> touched = [null!];
        if (Physics.OverlapBox(bounds.center, bounds.size, 0, touched, LayerMask.Of(Layers.Wall, Layers.Border)) > 0)
            spriteRenderer.sortingLayer = "EnemyBodies";
    }

    private void OnDamageFromRangedAttack()
    {
        if (!IsPlayerSeen() && !isDead && IsPlayerVisible) alwaysSeePlayer = true;
    }

    public void SetPathAgentMap(PathMapType map)
    {
        if (agent != null) agent.map = PathMapManager.Instance?.GetMap(map);
    }
}
