using Sounds;

/// <summary>A kneeling nurse. She rocks an empty blanket, and now and then holds it up. Drawn in NurseryFolk.cs.</summary>
public sealed class ShubNiggurathPriestNPC : UnitEnemy
{
    [Template("Enemies/ShubNiggurathPriestNPC")]
    private static SceneObject Build() => EnemyTemplate.Build<ShubNiggurathPriestNPC>(voice: "Woman", walk: null, wounds: "Blood", sheet: nurse =>
    {
        nurse.Is(EnemyType.Turret, EnemyRace.Beast, health: 8, speed: 0, sight: 8, hit: 0, special: 30, EnemyRole.NPC);
        nurse.Resists((DamageType.Poison, 100), (DamageType.Mental, 100));
        nurse.sfx!.randomizePitch = false;
        nurse.sfx.idleSounds = "Shub/Hum";
        nurse.sfx.specialSounds = "Shub/Coo";
    });

    public override void DisplayDamage() { }

    protected override void InitStates()
    {
        var idle = new ShubNiggurathPriestIdle(this);
        var special = new ShubNiggurathPriestSpecial(this);
        Link(idle, special);
        Link(special, idle);
        currentState = idle;
        death = new CommonDeath(this);
        endGame = new ShubNiggurathPriestIdle(this);
    }
}

/// <summary>Asks its links once at each end of the clip, in the next frame.</summary>
public sealed class ShubNiggurathPriestIdle(UnitEnemy nurse) : CommonIdleStandStill(nurse)
{
    public override void Update()
    {
        if (isIdling) return;
        isIdling = true;
        ChangeStateIfPossible();
    }

    public override void SetAnimEvent(string eventName)
    {
        if (eventName == IdleAnimEnd) isIdling = false;
    }
}

/// <summary>Only a clip: nothing is cast.</summary>
public sealed class ShubNiggurathPriestSpecial(UnitEnemy nurse) : FlagState(nurse, "Cast", trigger: null, "OnCastEnd")
{
    public override bool isCanTransition => RandomHelper.Dice(enemy.specialAnimationChance);

    public override void Start()
    {
        base.Start();
        enemy.sfx?.PlaySound(SoundClipType.Special);
    }
}
