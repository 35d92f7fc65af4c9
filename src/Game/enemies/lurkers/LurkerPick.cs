/// <summary>Runs at the hero with a pick. Its lantern shows where it is, goes dark while it rages, and burns on beside its corpse.</summary>
public sealed class LurkerPick : BrawlerKind
{
    private SceneObject lantern = null!, deadBodyLantern = null!;
    private LightSource lanternGlow = null!;

    [Template("Enemies/LurkerPick")]
    private static SceneObject Build() => EnemyTemplate.Build<LurkerPick>(voice: "Cultist", walk: "Feet", wounds: "Ichor", lurker =>
    {
        lurker.Is(EnemyType.Melee, EnemyRace.Mutant, health: 10, speed: 3, sight: 7, hit: 20, special: 8);
        lurker.Resists((DamageType.Poison, 50));
        lurker.Strikes(2, range: 1.2f, speed: .45f);
        lurker.AddLamp("Lantern", radius: 2.8f, behind: .25f);
        lurker.AddLamp("DeadBodyLantern", radius: 1.4f, behind: .6f);
    }, says: LurkerRemarks.All);

    public void LanternOff() => lanternGlow.enabled = false;

    public void LanternOn() => lanternGlow.enabled = true;

    public void LanternOffPermanently()
    {
        lantern.SetActive(false);
        deadBodyLantern.localScale = Facing;
        deadBodyLantern.SetActive(true);
    }

    private Vector2 Facing => new(spriteRenderer.flipX ? -1 : 1, 1);

    protected override void PostInitialize()
    {
        lantern = Object.Find("Lantern")!;
        lanternGlow = lantern.GetBelow<LightSource>()!;
        deadBodyLantern = Object.Find("DeadBodyLantern")!;
        deadBodyLantern.SetActive(false);
        OnUpdate += UpdateLantern;
    }

    protected override UnitState NewRage() => new LurkerPickSpecialAnimation(this);

    protected override UnitState NewDeath() => new LurkerPickDeath(this);

    private void UpdateLantern()
    {
        if (isDead) OnUpdate -= UpdateLantern;
        else lantern.localScale = Facing;
    }

    /// <summary>The light is a child of the lamp, so that it changes sides when the lamp is mirrored.</summary>
    private void AddLamp(string name, float radius, float behind) => Object.Child(name, lamp => lamp.Child("Flame", flame =>
    {
        flame.localPosition = new(-behind, -EnemyTemplate.FootDepth);
        flame.Add(new LightSource { color = ShortVisual.Gold, radius = radius, intensity = .7f, flicker = .2f, castsShadows = false });
    }));
}

/// <summary>Rages without a sound, and its clip switches the lantern.</summary>
public sealed class LurkerPickSpecialAnimation(LurkerPick lurker) : FlagState(lurker, "Rage", null, "OnRageEnd")
{
    public override bool isCanTransition => RandomHelper.Dice(enemy.specialAnimationChance);

    public override void Start()
    {
        enemy.agent?.Stop();
        base.Start();
    }

    public override void SetAnimEvent(string eventName)
    {
        if (eventName == "LanternOff") lurker.LanternOff();
        if (eventName == "LanternOn") lurker.LanternOn();
        base.SetAnimEvent(eventName);
    }
}

/// <summary>Drops the lantern as it begins to fall.</summary>
public sealed class LurkerPickDeath(LurkerPick lurker) : CommonDeath(lurker)
{
    public override void SetAnimEvent(string eventName)
    {
        base.SetAnimEvent(eventName);
        if (eventName == "OnFirstDieFrame") lurker.LanternOffPermanently();
    }
}
