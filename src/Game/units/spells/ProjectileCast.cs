/// <summary>Throws a shot at the hero that carries effects only.</summary>
public sealed class ProjectileCast : NewSpell
{
    private const float Range = 100;                                // units

    public Template projectileTemplate = null!;
    public float projectileSpeed = 6;

    /// <summary>Units after which a single shot is spent; 0 lets it fly to the wall.</summary>
    public float reach;
    public List<EffectContainer?> specialEffects = [];
    public SoundClips castSound = "Spells/Cast";
    public UnitSFX? sfx;

    /// <summary>Marks an enemy's component that casts nothing.</summary>
    public bool isPlayerSpell;

    /// <param name="castPostion">Where it begins; zero for where its template puts it. It is aimed along the line from the caster.</param>
    public override void Execute(Vector2 castPostion)
    {
        if (isPlayerSpell || PlayerManager.instancePlayer is not { } player) return;
        var bullet = projectileTemplate.Make<Bullet>();
        bullet.Object.rotation = (int)AngleHelper.Vector2EulerZ(player.Object.position - Object.position);   // whole degrees
        if (castPostion != Vector2.Zero) bullet.Object.position = castPostion;
        if (reach > 0) bullet.maxFlightDistance = reach;
        bullet.Initialize(projectileSpeed, Range, null, specialEffects, 1, 0);
        sfx?.PlaySound(castSound);
    }
}
