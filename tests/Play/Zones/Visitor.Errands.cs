/// <summary>What the <see cref="ErrandPlayer"/> borrows from him. Each call steers one frame.</summary>
internal sealed partial class Visitor
{
    public static void LetGo()
    {
        Steer(Vector2.Zero);
        Hands.Release(PointerButton.Left);
    }

    public bool CanStandAt(Vector2 place) => IsFree(place);

    public void HeadFor(Vector2 place) => WalkTo(place);

    public void FightNearest()
    {
        if (Room.enemyList.Where(enemy => !enemy.isDead).MinBy(enemy => Vector2.Distance(enemy.Center, Hero.Center)) is { } target) Fight(target);
    }
}
