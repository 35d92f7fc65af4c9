/// <summary>What the gods' avatars share. A kind brings two attacks and a rage, and may link them in an order of its own.</summary>
public abstract class AvatarKind : UnitEnemy
{
    protected UnitState idle = null!, chasePlayer = null!, attack1 = null!, hit = null!;

    /// <summary>Its second attack or its spell.</summary>
    protected UnitState attack2 = null!;

    /// <summary>A gesture in the plain avatars; a spell or a roar in their bosses.</summary>
    protected UnitState rage = null!;

    protected virtual UnitState NewFirstAttack() => new AvatarMeleeAttack(this);

    protected abstract UnitState NewSecondAttack();

    protected virtual UnitState NewRage() => new AvatarRage(this);

    /// <summary>The lines of the sheet that all of them have in common.</summary>
    protected void IsAvatar(EnemyType type, int health, float speed)
    {
        bool isBoss = type == EnemyType.Special;
        this.Is(type, EnemyRace.MagicCreatur, health, speed, sight: isBoss ? 24 : 12, hit: isBoss ? 2 : 5, special: 1,
            role: isBoss ? EnemyRole.BigBoss : EnemyRole.MiniBoss);
        this.Resists((DamageType.Poison, 100), (DamageType.Mental, 100));
    }

    protected sealed override void InitStates()
    {
        idle = new AvatarIdle(this);
        chasePlayer = new AvatarPlayerChase(this);
        attack1 = NewFirstAttack();
        attack2 = NewSecondAttack();
        rage = NewRage();
        hit = new AvatarHit(this);
        Begin(idle, new AvatarDeath(this), calm: idle, hit);
        endGame = new AvatarIdle(this);
        LinkStates();
        chaseState = (ChaseState)chasePlayer;
    }

    protected virtual void LinkStates()
    {
        Link(idle, rage, chasePlayer, attack1, attack2);
        Link(chasePlayer, attack1, attack2, rage, chasePlayer, idle);
        Link(attack1, rage, attack1, attack2, chasePlayer, idle);
        Link(attack2, attack1, chasePlayer, rage, idle);
        Link(rage, attack1, attack2, idle, chasePlayer);
        Link(hit, chasePlayer, attack1, rage, death!);
        Link(endGame!, idle);
    }
}
