/// <summary>A fight that tells its spawners how far it has gone.</summary>
public abstract class BossProgress : Component
{
    /// <summary>0 at the start of the fight, 1 at its end.</summary>
    public abstract float getProgrees { get; }
}
