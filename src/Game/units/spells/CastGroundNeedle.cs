/// <summary>Lets a thorn rise below the hero.</summary>
public sealed class CastGroundNeedle : NewSpell
{
    private const float BelowPlayer = .5f;                          // units: at his feet

    public Template thornsTemplate = null!;
    public List<Damage> allDamage = [];

    /// <summary>Speed of the thorn's clip: the floor cracks 0.1 s / speed before it strikes.</summary>
    public float atackSpeed = .25f;
    public SoundClips castSound = "Spells/Cast";
    public UnitSFX? sfx;

    /// <summary>Marks an enemy's component that casts nothing.</summary>
    public bool isPlayerSpell;

    public override void Execute(Vector2 castPostion)
    {
        if (isPlayerSpell || PlayerManager.instancePlayer is not { } player) return;
        thornsTemplate.Make<GroundThorn>(at: player.Object.position - new Vector2(0, BelowPlayer)).Inititalize(allDamage, atackSpeed);
        sfx?.PlaySound(castSound);
    }
}
