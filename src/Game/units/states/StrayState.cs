/// <summary>Roams from one random place of the room to the next while the hero is not seen.</summary>
public abstract class StrayState(UnitEnemy enemy) : EnemyState(enemy)
{
    private readonly Pursuit walk = new(enemy);

    public override IEnumerable<(string, string[])> Waits => [("Move", [])];

    public override bool isCanTransition => !enemy.IsPlayerSeen();

    public override void Start()
    {
        enemy.anim.SetFlag("Move", true);
        walk.Stroll();
    }

    public override void Update()
    {
        enemy.FlipToMovement();
        if (enemy.IsPlayerSeen()) ChangeStateIfPossible();
        else if (walk.IsStrollOver()) walk.Stroll();
    }

    public override void Finish()
    {
        enemy.anim.SetFlag("Move", false);
        walk.Stop();
    }
}
