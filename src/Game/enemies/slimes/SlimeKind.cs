/// <summary>A kind that waits in the floor, rises when it sees the hero and sinks when it loses him. Each links the shared states in its own way.</summary>
public abstract class SlimeKind : UnitEnemy
{
    /// <summary>Seconds after which one that has sunk rises unseen.</summary>
    public float maxHideTime = 10;
    protected UnitState awaitSpawn = null!, spawn = null!, stray = null!, hidden = null!, hit = null!;

    protected static SceneObject Build<T>(string wounds, Vector2 size, Action<T> sheet, Remarks? says = null) where T : SlimeKind, new() =>
        EnemyTemplate.Build<T>(voice: "Slime", walk: "Slither", wounds, slime =>
        {
            slime.maxHideTime = 8;
            slime.Resists((DamageType.Acid, 100), (DamageType.Poison, 100));
            sheet(slime);
        }, size, says);

    protected sealed override void InitStates()
    {
        awaitSpawn = new SlimeAwaitSpawn(this);
        spawn = new SlimeRespawn(this);
        stray = new SlimeStray(this);
        hidden = new SlimeHidden(this, spawn, maxHideTime);
        hit = new SlimeHit(this);
        Link(awaitSpawn, spawn);
        Link(hidden, spawn);
        LinkFight();
        Begin(awaitSpawn, MakeDeath(), calm: awaitSpawn, hit);
        Link(endGame = new SlimeHidden(this, spawnState: null, maxHideTime), spawn);
    }

    /// <summary>Builds the states in which it fights, and links them and <see cref="spawn"/>, <see cref="stray"/> and <see cref="hit"/>.</summary>
    protected abstract void LinkFight();

    protected abstract UnitState MakeDeath();
}
