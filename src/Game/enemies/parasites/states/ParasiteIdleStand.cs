/// <summary>Stands while the hero is dead.</summary>
public sealed class ParasiteIdleStand(Parasite parasite) : EnemyState(parasite)
{
    public override IEnumerable<(string, string[])> Waits => [("Idle", [])];

    public override void Start()
    {
        enemy.anim.speed = 1;
        enemy.anim.SetFlag("Idle", true);
    }

    public override void Update()
    {
        if (Player is { isDead: false }) ChangeStateIfPossible();
    }

    public override void Finish() => enemy.anim.SetFlag("Idle", false);
}
