/// <summary>Runs after the hero until it can leap or bite.</summary>
public sealed class ParasiteChase(Parasite parasite) : ChaseState(parasite)
{
    public override bool isCanTransition => base.isCanTransition && !parasite.CanLeap;

    public override void Update()
    {
        if (isMoving)
        {
            if (!Run() || enemy.IsPlayerSeen() && !IsThere && !parasite.CanLeap) return;
            Halt();
        }
        ChangeStateIfPossible();
    }
}
