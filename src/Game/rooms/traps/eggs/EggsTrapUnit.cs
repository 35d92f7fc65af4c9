/// <summary>The part of a clutch that can be hit. Its death disarms the trap.</summary>
public abstract class EggsTrapUnit : UnitEnemy
{
    public EggsTrap trap = null!;
    private UnitState idle = null!;

    public override void DisplayDamage()
    {
        if (!isDead) VisualizeHit();
    }

    protected override void InitStates()
    {
        idle = new ParasiteEggsTrapIdle(this);
        endGame = new ParasiteEggsTrapIdle(this);
        death = new ParasiteEggsTrapDeath(this);
        currentState = idle;
    }

    protected override void BeforeDeathActions()
    {
        trap.Deactivate();
        base.BeforeDeathActions();
    }
}

public sealed class ParasiteEggsTrapIdle(UnitEnemy enemy) : EnemyState(enemy);

/// <summary>The eggs burst, and nothing comes out.</summary>
public sealed class ParasiteEggsTrapDeath(UnitEnemy enemy) : EnemyState(enemy)
{
    public override void Start()
    {
        enemy.anim.SetTrigger("Activate");
        enemy.damageReciever.enabled = false;
        enemy.spriteRenderer.enabled = false;
        enemy.obstacleCollider.enabled = false;
        enemy.sfx?.PlaySound(Sounds.SoundClipType.Die);
    }
}
