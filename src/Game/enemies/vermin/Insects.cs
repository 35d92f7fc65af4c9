using Sounds;

/// <summary>A swarm that flies over the furniture to the hero and stings for as long as he stays within reach.</summary>
public sealed class Insects : UnitEnemy
{
    [Template("Enemies/Insects")] private static SceneObject Roaming() => Build(sight: 7);

    /// <summary>Sees as far as the Beekeeper's orchard goes. She is too slow to follow the hero out of her range.</summary>
    [Template("Summoned/Insects")] private static SceneObject Called() => Build(sight: 24);

    private static SceneObject Build(float sight) => EnemyTemplate.Build<Insects>(voice: "Insect", walk: null, wounds: "Bone", swarm =>
    {
        swarm.Is(EnemyType.Flying, EnemyRace.Beast, health: 3, speed: 3.8f, sight, hit: 0);
        swarm.Resists((DamageType.Poison, 50));
        swarm.Strikes(.25f, range: .9f, speed: .65f);
    }, size: new(.65f, 1.05f));

    protected override void InitStates()
    {
        var idle = new CommonIdleState(this, chance: -1);
        var chase = new CommonMeleeChase(this);
        var attack = new InsectsAttack(this);
        var hit = new CommonHit(this);
        Link(idle, idle, attack, chase);
        Link(chase, attack, chase, idle);
        Link(attack, chase, idle);
        Link(hit, chase, idle);
        Begin(idle, death: new CommonDeath(this), calm: idle, hit);
    }
}

/// <summary>Drifts up to where the hero stood and stings once in each round of its clip. The sting itself tests no range.</summary>
public sealed class InsectsAttack(UnitEnemy enemy) : EnemyState(enemy)
{
    /// <summary>Units short of the hero's middle. No body stops a flyer, and shots would miss a swarm that sits on him.</summary>
    private const float Clearance = .7f;

    private PlayedSound loopingSound;

    public override IEnumerable<(string, string[])> Waits => [("Attack", ["AttackTrigger"])];

    public override bool isCanTransition => IsPlayerInReach;

    public override void Start()
    {
        enemy.agent?.BringCenterTo(AngleHelper.GetPos(PlayerCenter, AngleHelper.Vector2Angle(enemy.Center - PlayerCenter), Clearance));
        enemy.anim.speed = enemy.meleeParams.AtkSpeed;
        enemy.anim.SetFlag("Attack", true);
        if (enemy.sfx is { } voice) loopingSound = voice.PlaySound(voice.GetSound(SoundClipType.Attack), PlaybackType.Loop, AudioType.SFX);
    }

    public override void Update()
    {
        if (!isCanTransition) ChangeStateIfPossible();
    }

    public override void Finish()
    {
        enemy.anim.SetFlag("Attack", false);
        enemy.anim.speed = 1;
        enemy.sfx?.StopLoopingSound(loopingSound);
        loopingSound = default;
    }

    public override void SetAnimEvent(string eventName)
    {
        if (eventName == "AttackTrigger" && Player is { } hero) enemy.meleeWeapon.AttackUnit(hero, enemy.meleeParams);
    }
}
