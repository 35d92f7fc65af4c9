/// <summary>Runs to where the hero stood when it began; it never aims again.</summary>
public sealed class AvatarPlayerChase(UnitEnemy enemy) : ChaseState(enemy)
{
    public override void Update()
    {
        if (isMoving)
        {
            enemy.FlipToMovement();
            if (pursuit.IsStuck())
            {
                TakeDetour();
                return;
            }
            if (!IsThere && enemy.IsPlayerSeen()) return;
            Halt();
        }
        ChangeStateIfPossible();
    }

    public override void SetAnimEvent(string eventName)
    {
        if (eventName == "OnMoveEnd") enemy.anim.SetFlag("Move", false);
    }
}
