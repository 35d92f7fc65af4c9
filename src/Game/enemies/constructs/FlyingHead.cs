/// <summary>A construct's head. It flies to the hero and bites by a timer, without a wind-up. Drawn in Bulbs.cs.</summary>
public sealed class FlyingHead : UnitEnemy
{
    private float curentTime;
    private bool isCanAttack;

    [Template("Enemies/FlyingHead")]
    private static SceneObject Build() => EnemyTemplate.Build<FlyingHead>(voice: "Machine", walk: null, wounds: "Sparks", head =>
    {
        head.Is(EnemyType.Flying, EnemyRace.Construct, health: 4, speed: 3.6f, sight: 8, hit: 0);
        head.Resists((DamageType.Poison, 100), (DamageType.Mental, 100));
        head.effectImmunity |= EffectImmunity.Stun;                 // it bites by a timer, not by a clip
        head.Strikes(1, range: .8f, speed: 1.2f);                   // its speed is the seconds between two bites
        head.Shines("Bulb", ShortVisual.Gold, radius: 1.5f);
    }, size: new(.5f, 1));

    protected override void InitStates()
    {
        var idle = new CommonIdleState(this, chance: -1);
        var chasePlayer = new CommonMeleeChase(this);
        Link(idle, idle, chasePlayer);
        Link(chasePlayer, chasePlayer, idle);
        Begin(idle, death: new CommonDeath(this), calm: idle);
        OnUpdate += UpdateAttack;
    }

    private void UpdateAttack()
    {
        if (isDead)
        {
            OnUpdate -= UpdateAttack;
            return;
        }
        curentTime += Clock.delta;
        if (curentTime >= meleeParams.AtkSpeed)
        {
            curentTime = 0;
            isCanAttack = true;
        }
        bool isInReach = IsPlayerInMeleeRange() && IsPlayerSeen();
        anim.SetFlag("Snap", isInReach);
        if (!isCanAttack || !isInReach) return;
        isCanAttack = false;
        meleeWeapon.AttackUnit(PlayerManager.instancePlayer!, meleeParams);
        sfx?.PlaySound(Sounds.SoundClipType.Attack);
    }
}
