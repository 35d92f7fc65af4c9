using Sounds;

/// <summary>A state of an enemy. It acts through the enemy's clips, feet, voice and weapons, and knows no other state.</summary>
public abstract class EnemyState(UnitEnemy enemy) : UnitState(enemy)
{
    protected readonly UnitEnemy enemy = enemy;
    private PlayedSound loop;

    /// <summary>What this state's clips must do, or the enemy would freeze in it: a flag, and the events it waits for while that is up.</summary>
    public virtual IEnumerable<(string Flag, string[] Events)> Waits => [];

    protected static UnitPlayer? Player => PlayerManager.instancePlayer;

    protected Vector2 PlayerCenter => Player?.Center ?? enemy.Center;

    /// <summary>Legs go only while there is a way to go: nobody runs on the spot.</summary>
    protected void MoveLegs() => enemy.anim.SetFlag("Move", enemy.agent is { hasPath: true });

    protected bool IsPlayerInReach => enemy.IsPlayerSeen() && enemy.IsPlayerInMeleeRange();

    /// <summary>A blow that is silent when it misses. True when it has hit.</summary>
    protected bool Bite()
    {
        if (!IsPlayerInReach) return false;
        enemy.meleeWeapon.AttackUnit(Player!, enemy.meleeParams);
        PlayAttackSound();
        return true;
    }

    protected void PlayAttackSound()
    {
        if (enemy.meleeParams.attackSound is { } clips) enemy.sfx?.PlaySound(clips);
        else enemy.sfx?.PlaySound(SoundClipType.Attack);
    }

    /// <summary>Speaks on and on until <see cref="Silence"/>.</summary>
    protected void Speak(SoundClipType looping)
    {
        Silence();
        if (enemy.sfx is { } voice) loop = voice.PlaySound(looping);
    }

    /// <summary>Plays any sound on and on until <see cref="Silence"/>.</summary>
    protected void Speak(SoundClips? looping)
    {
        Silence();
        if (enemy.sfx is { } voice) loop = voice.PlaySound(looping, PlaybackType.Loop);
    }

    protected void Silence()
    {
        enemy.sfx?.StopLoopingSound(loop);
        loop = default;
    }
}
