/// <summary>Runs at the hero, leaps onto him and bites until it is shaken off, which kills it. It bites from the floor when no place on him is free.</summary>
public class Parasite : UnitEnemy, IParasite
{
    private const int AirborneTweak = 10;                           // steps by which it is sorted before the hero
    private const float ClingingFootDepth = .12f;                   // units from a slot down to the foot of its picture

    /// <summary>Its range is that of the leap, its speed the bites a second while it clings.</summary>
    public EnemyMeleeParams parasiteAttackParams = new();

    /// <summary>Seconds: of a leap or a fall, and of running off after a leap that failed.</summary>
    public float jumpDuration = .33f, escapeTime = 2;

    /// <summary>Units.</summary>
    public float jumpParabolaHeight = 1;

    /// <summary>Chosen for the current or the last leap.</summary>
    public ParasiteSlot? slot;
    public bool clingsToPlayer;
    protected UnitState stray = null!, chase = null!, melee = null!, jump = null!, cling = null!, escape = null!, detach = null!;
    [Established] protected UnitState? thrown;

    /// <summary>The room whose doors it keeps shut while it hangs on the hero.</summary>
    private Room? home;

    [Template("Enemies/Parasite")]
    private static SceneObject Build() => Build<Parasite>(speed: 3.8f, wounds: "Blood");

    protected static SceneObject Build<T>(float speed, string wounds, Action<T>? more = null) where T : Parasite, new() =>
        EnemyTemplate.Build<T>(voice: "Insect", walk: "Claws", wounds, parasite =>
        {
            parasite.Is(EnemyType.Melee, EnemyRace.Mutant, health: 2, speed, sight: 7, hit: 0);
            parasite.Strikes(.5f, range: .9f, speed: .9f);
            parasite.parasiteAttackParams = new() { allDamage = [new() { value = .25f }], atkRange = 2.2f, atkSpeed = .5f };
            more?.Invoke(parasite);
        }, size: new(.55f, .6f));

    public bool isJumping => currentState == jump;

    public bool CanLeap => IsInJumpRange() && CanJump();

    public bool IsInJumpRange() => GetDistanceToPlayer() <= parasiteAttackParams.AtkRange;

    public bool CanJump() => PlayerManager.instancePlayer?.IsFreeParasiteSlot() == true;

    public ParasiteSlot? GetSlotOnPlayer() => PlayerManager.instancePlayer?.GetFreeParasiteSlot();

    public void SetChaseState() => ChangeState(chase);

    public void SetDetachState() => ChangeState(detach);

    public void SetReflection(bool state)
    {
        if (state) spriteReflection?.Enable();
        else spriteReflection?.Disable();
    }

    public void Kill()
    {
        if (clingsToPlayer) SetDetachState();
    }

    public void Throw(float duration)
    {
        var flight = new ParasiteThrown(this);
        flight.SetDuration(duration);
        Link(flight, chase, jump, stray);
        ChangeState(thrown = flight);
    }

    public void ClingToPlayer()
    {
        if (clingsToPlayer) return;
        if (slot == null)
        {
            Log.Error("Parasite: No parasite slot on player selected to cling to");
            return;
        }
        home = Object.GetAbove<Room>();
        SetAirborne(true);
        Lift(1);
        Object.SetParent(slot.Object);
        Object.localPosition = Vector2.Zero;
        FlipSprite(slot.Flip);
        clingsToPlayer = true;
    }

    public void DetachFromPlayer()
    {
        if (!clingsToPlayer) return;
        clingsToPlayer = false;
        var room = ZoneManager.Instance?.actualRoom;
        Object.SetParent(room?.enemiesContainer);
        Object.localScale = Vector2.One;                            // the slots are mirrored with the hero
        spriteRenderer.enabled = true;                              // a roll or his death may have hidden it
        Land();
        if (room != home && home?.enemyList.Remove(this) == true) room?.AddEnemy(this);
    }

    /// <summary>In the air and on the hero it has no feet, no shadow and nothing to hit.</summary>
    public void SetAirborne(bool isAirborne)
    {
        agent!.enabled = damageReciever.enabled = obstacleCollider.enabled = !isAirborne;
        body!.velocity = Vector2.Zero;
        body.isFixed = isAirborne;
        ShowOnFloor(!isAirborne);
        spriteOrder.Tweak(isAirborne ? AirborneTweak : 0);
    }

    /// <summary>Undoes a leap or a hold, and frees the slot.</summary>
    public void Land()
    {
        SetAirborne(false);
        Lift(0);
        slot?.isOccupied = false;
    }

    public void ShowOnFloor(bool isShown)
    {
        shadow?.SetActive(isShown);
        SetReflection(isShown);
    }

    /// <summary>Moves its picture from the floor (0) up to its own place (1), so that it shows where the slot is.</summary>
    public void Lift(float share) => spriteRenderer.Object.localPosition = new(0, -float.Lerp(EnemyTemplate.FootDepth, ClingingFootDepth, share));

    /// <summary>A hit shows nothing.</summary>
    public override void DisplayDamage() { }

    public override void EndGame()
    {
        if (currentState != cling) base.EndGame();
    }

    protected virtual UnitState MakeCling() => new ParasiteCling(this);

    protected override void InitStates()
    {
        parasiteAttackParams.Initialize(unitStatsManager);
        stray = new ParasiteStray(this);
        chase = new ParasiteChase(this);
        melee = new ParasiteMelee(this, chanceToAttack: 100, "Melee");
        jump = new ParasiteJump(this);
        cling = MakeCling();
        escape = new ParasiteEscape(this);
        detach = new ParasiteDetach(this);
        Link(stray, chase, stray);
        Link(chase, chase, jump, melee, stray);
        Link(melee, jump, melee, chase);
        Link(jump, cling, escape);
        Link(cling, escape);
        Link(escape, chase, jump, melee, stray);
        Begin(chase, death: new ParasiteDeath(this), calm: stray);
        Link(detach, death!);
        Link(endGame = new ParasiteIdleStand(this), chase);
    }

    /// <summary>One that dies on the hero enters its death again after the fall; only then it drops its loot and leaves the room's list.</summary>
    protected override void BeforeDeathActions()
    {
        if (!clingsToPlayer) base.BeforeDeathActions();
    }

    protected override void Disabled()
    {
        if (isDead || clingsToPlayer) effectManager.Disconnect();
        else base.Disabled();
    }
}
