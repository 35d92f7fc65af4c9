/// <summary>Runs to where the hero stood when it began; it never aims again.</summary>
public sealed class AvatarPlayerChase(UnitEnemy enemy) : ChaseState(enemy, new Pursuit(enemy, delay: float.PositiveInfinity))
{
    public override void SetAnimEvent(string eventName)
    {
        if (eventName == "OnMoveEnd") enemy.anim.SetFlag("Move", false);
    }
}
