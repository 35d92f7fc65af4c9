using Sounds;

/// <summary>A state of an enemy. It acts through the enemy's clips, feet, voice and weapons, and knows no other state.</summary>
public abstract class EnemyState(UnitEnemy enemy) : UnitState(enemy)
{
    protected readonly UnitEnemy enemy = enemy;
    private PlayedSound loop;
    private SoundClipType spoken;
    private int rolledIn;

    /// <summary>The flags that this state raises, each with the clip events it waits for. Without them the enemy would freeze in the state.</summary>
    public virtual IEnumerable<(string Flag, string[] Events)> Waits => [];

    protected static UnitPlayer? Player => PlayerManager.instancePlayer;

    protected Vector2 PlayerCenter => Player?.Center ?? enemy.Center;

    /// <summary>
    /// A roll for an entry test. Where a state tests its links in every frame, the chance holds for a sixtieth of a second,
    /// or fast screens would bring more attacks.
    /// </summary>
    protected bool Roll(float percents)
    {
        bool isRepeated = rolledIn == Clock.frameCount - 1;
        rolledIn = Clock.frameCount;
        return RandomHelper.Dice(isRepeated ? percents * Clock.sixtieths : percents);
    }

    /// <summary>Plays the walk only while there is a path, so that the enemy doesn't run on the spot.</summary>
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

    /// <summary>Loops a voice sound until the state is left. A state that follows itself, as some do in every frame, doesn't begin the sound anew.</summary>
    protected void Speak(SoundClipType looping)
    {
        if (looping == spoken && UnitSFX.IsLooped(looping) && loop.isPlaying) return;
        Silence();
        spoken = looping;
        if (enemy.sfx is { } voice) loop = voice.PlaySound(looping);
    }

    /// <summary>Plays any sound on and on until the state is left.</summary>
    protected void Speak(SoundClips? looping)
    {
        Silence();
        if (enemy.sfx is { } voice) loop = voice.PlaySound(looping, PlaybackType.Loop);
    }

    /// <summary>Ends what the state lets be heard. Whoever leaves it for another one calls this.</summary>
    internal void Silence()
    {
        enemy.sfx?.StopLoopingSound(loop);
        loop = default;
    }
}
