/// <summary>Runs some steps towards a place to shoot from, and stops when it could shoot or cast. Without a way there it walks off behind itself.</summary>
/// <param name="checkPlayerPosition">Off, it always wants to move: a new place after each shot.</param>
/// <param name="CanCast">The owner's cast test.</param>
public sealed class TillinghastChase(UnitEnemy enemy, bool checkPlayerPosition, Func<bool> CanCast) : CultistChase(enemy)
{
    private const float MinRunningTime = 0.75f;                     // seconds

    public override bool isCanTransition => !checkPlayerPosition || enemy.IsPlayerSeen() && !enemy.IsPlayerInShootArea();

    protected override bool IsInPlace => pursuit.HasArrived || (enemy.IsPlayerInShootArea() || CanCast()) && chaseTime > MinRunningTime;

    protected override void TakePosition(Vector2 place)
    {
        pursuit.GoTo(place, GoalKind.Attack);
        if (place != enemy.Center && pursuit.HasNoWay) pursuit.SetRandomDestination();
    }

    protected override void TakeDetour() => Halt();
}
