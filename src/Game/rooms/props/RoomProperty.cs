/// <summary>
/// A breakable prop. It keeps its own health until fire first touches it; from then on a stats manager does.
/// </summary>
public sealed partial class RoomProperty : Unit
{
    private const float MaxSoundDelay = .2f, ParticlesTime = .5f;   // seconds
    private const float HitJitter = .1f;                            // units

    public ItemStats itemStats = new();

    /// <summary>What may fall out of it.</summary>
    public PickableItemGroup[] itemGroups = [];

    /// <summary>The sprite of its remains; empty for none.</summary>
    public string remnants = "";

    /// <summary>An object that replaces it when it breaks.</summary>
    public Template? remnantsObj;
    public Template? impactParticles;
    public SoundClips impactSound = new(), breakSound = new();
    public VFXUnitBlink? vfxBlink;

    /// <summary>The volume of hit sounds, not of the breaking sound.</summary>
    public float breakSoundVolume = 1;

    /// <summary>Raised when the prop breaks; explosive props don't raise it.</summary>
    public event Action OnPropDestroyed = delegate { };

    public List<DamageResist> baseDamageResists =
    [
        new() { type = DamageType.Physical }, new() { type = DamageType.Acid },
        new() { type = DamageType.Fire }, new() { type = DamageType.Poison, value = 100 },
        new() { type = DamageType.Mental, value = 100 }, new() { type = DamageType.Electrical, value = 100 }, new() { type = DamageType.Ice },
    ];

    /// <summary>Its resistance to melee damage, in percent.</summary>
    public int meleeResist;

    /// <summary>When set, fire effects keep damaging it.</summary>
    public bool canBurn;

    /// <summary>When set, poison, dread and electricity harm it too, as far as its resists let them.</summary>
    public bool isFragile;

    /// <summary>When set, it is there to be shot at, and a shot from right before it hits it.</summary>
    public bool isTarget;

    public bool isDestroyed { get; private set; }

    private EffectsManager? effectsManager;
    private float health, soundTimer, soundDelay;
    private bool soundDelayOn;

    public UnitStatsManager? StatsManager { get; private set; }

    public float Health => StatsManager?.health.Value ?? health;

    public override bool stopsCloseShots => isTarget;

    public override EffectsManager? GetEffectManager() => effectsManager;

    // ---- harm

    public override void SetDamage(Damage damage, Vector2 hitPoint)
    {
        if (isDestroyed || (!isFragile && damage.type is DamageType.Poison or DamageType.Mental or DamageType.Electrical)) return;
        if (canBurn && damage.type == DamageType.Fire) InitEffectsManager();
        lastHitPoint = hitPoint + RandomHelper.InsideCircle(HitJitter);
        if (effectsManager != null)
        {
            effectsManager.SetEffect(damage.Clone());
            return;
        }
        DamageCombiner();
        health -= GetDamageValueUsingResists(damage.type, damage.method, damage.value);
        if (health <= 0) Die();
    }

    /// <summary>Applies damage and fire; all other effects are ignored.</summary>
    public override void SetEffect(ISpecialEffect? effect, Vector2 hitPoint)
    {
        if (effect is Damage damage) SetDamage(damage, hitPoint);
        else if (effect != null && !isDestroyed && canBurn && effect.GetEffectVisualType() == EffectVisualType.Fire)
        {
            InitEffectsManager().SetEffect(effect);
            lastHitPoint = hitPoint;
        }
    }

    public float GetDamageValueUsingResists(DamageType type, DamageMethod method, float value)
    {
        int resist = GetDamageResistValue(type);
        if (resist > 0) value *= 1 - resist / 100f;
        return method == DamageMethod.Melee && meleeResist > 0 ? value * (1 - meleeResist / 100f) : value;
    }

    public int GetDamageResistValue(DamageType type) => Math.Min(100, baseDamageResists.Find(resist => resist.type == type)?.value ?? 0);

    public EffectsManager InitEffectsManager()
    {
        if (effectsManager != null) return effectsManager;
        StatsManager = new(itemStats, baseDamageResists, meleeResist) { unitName = Object.name };
        effectsManager = new() { unit = this, unitStatsManager = StatsManager };
        effectsManager.Initialize();
        StatsManager.SetIniHealth(health);
        StatsManager.OnGetPhysicalDamage += DamageCombiner;
        StatsManager.OnDie += Die;
        return effectsManager;
    }

    // ---- breaking

    public override void Die()
    {
        if (isDestroyed) return;
        isDestroyed = true;
        health = 0;
        ShowRemnants();
        PlayBreakSound();
        if (Get<ExplosiveItem>() is { } explosiveItem)
        {
            explosiveItem.Explode();
            return;
        }
        if (itemGroups.Length > 0) DropItems();
        OnPropDestroyed();
        Object.SetActive(false);
        MiniMap.Instance?.RemoveObject(Object);
    }

    public void ShowRemnants()
    {
        SpriteView? left = null;
        if (remnantsObj != null)
        {
            Object.SetActive(false);
            left = remnantsObj.Make(Object.parent, Object.position).Get<SpriteView>();
        }
        else if (remnants != "")
            left = SceneObject.Make(Object.name + "_remnants", Object.parent, Object.localPosition)
                .Add(new SpriteView("", "ItemRemnants") { darkest = SpriteView.ForProps });
        if (remnants != "") left?.sprite = remnants;
        left?.flipX = RandomHelper.Coin();
    }

    public void DropItems() => Get<ItemDropper>()?.DropItems(GetRandomItems(itemGroups));

    public SceneObject[] GetRandomItems(PickableItemGroup[] itemGroups)
    {
        var found = new List<SceneObject>();
        foreach (var group in itemGroups)
            if (group.IsDrawn() && PercentHelper.GetRandomItem(group.items) is { } item)
                found.Add(ChestItemUtility.MakeItem(item, Room.Of(Object)?.pickableItemsContainer, Object.position));
        return [.. found];
    }

    // ---- showing hits

    /// <summary>Delays the sound slightly, so that a volley doesn't sound like one blow.</summary>
    public override void DisplayDamage()
    {
        StartImpactSoundTimer();
        ShowImpactParticles();
        vfxBlink?.Blink();
    }

    public void StartImpactSoundTimer()
    {
        soundDelayOn = true;
        soundTimer = 0;
        soundDelay = RandomHelper.Float(0, MaxSoundDelay);
    }

    public void ShowImpactParticles() => impactParticles?.Make(ZoneManager.Instance?.gunEffectsContainer, lastHitPoint).Destroy(ParticlesTime);

    public void PlayImpactSound() => SoundManager.PlayAt(Object.position, impactSound, breakSoundVolume);

    public void PlayBreakSound() => SoundManager.PlayAt(Object.position, breakSound);

    protected override void Created()
    {
        type = UnitType.Item;
        health = itemStats.health;
    }

    protected override void Enabled() => effectsManager?.Connect();

    protected override void Disabled() => effectsManager?.Disconnect();

    protected override void Destroyed() => effectsManager?.Release();

    protected override void Frame()
    {
        CombineDamageTimer();
        if (!soundDelayOn || (soundTimer += Clock.delta) < soundDelay) return;
        soundDelayOn = false;
        PlayImpactSound();
    }
}
