/// <summary>What a player reads from a foe's clips: that it is winding up, and, once he has seen the blow, how long that takes.</summary>
internal sealed class FoeRhythm
{
    private const float GuessedWindUp = .4f;                        // seconds

    private readonly UnitEnemy foe;
    private readonly Dictionary<string, float> windUps;
    private bool hasActed;

    /// <summary>When its clip began.</summary>
    public float since { get; private set; }

    /// <param name="windUps">What he knows of its kind: the seconds from the beginning of a clip to its blow.</param>
    public FoeRhythm(UnitEnemy foe, Dictionary<string, float> windUps)
    {
        this.foe = foe;
        this.windUps = windUps;
        foe.anim.Entered += _ => (since, hasActed) = (Clock.now, false);
        foe.anim.Raised += name =>
        {
            if (name is not ("AttackTrigger" or "CastTrigger" or "BurstTrigger") || hasActed) return;
            hasActed = true;
            windUps[foe.anim.clip] = Clock.now - since;
        };
    }

    public bool IsKnown => windUps.ContainsKey(foe.anim.clip);
    public bool IsAboutToStrike => !hasActed && IsBlow;
    public bool IsAboutToBurst => !hasActed && foe is FatZombie { isDead: true };
    public bool IsAboutToShoot => !hasActed && !IsBlow && foe.currentState is FlagState or RandomCastState;

    /// <summary>Seconds until its blow lands, or null for a charge or a bite that hurts whenever it arrives.</summary>
    public float? LandsIn => foe.currentState is FlagState ? since + windUps.GetValueOrDefault(foe.anim.clip, GuessedWindUp) - Clock.now : null;

    private bool IsBlow => foe.currentState is CommonMeleeAttack or CommonJumpingMeleeAttack or ConstructFastJumpAttack or SpiderJump or SlimeAttack
        or MiniSlimeAttack or InsectsAttack or WormMelee or TentacleAttack or ShoggothGeneratorMelee or ParasiteMelee or ParasiteJump
        or TwistedMountFlight or AvatarRunningAttack or AvatarKiteAttack or AvatarSpecialAttack;
}
