/// <summary>Falls, and stays where it fell.</summary>
public sealed class AvatarDeath(UnitEnemy enemy) : CommonDeath(enemy)
{
    public override IEnumerable<(string, string[])> Waits => [("Death", ["OnDieEnd"])];

    protected override void Fall() => enemy.anim.SetTrigger("Death");
}
