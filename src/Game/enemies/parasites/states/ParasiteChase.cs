/// <summary>Runs after the hero until it can leap or bite.</summary>
public sealed class ParasiteChase(Parasite parasite) : ChaseState(parasite)
{
    public override bool isCanTransition => base.isCanTransition && !parasite.CanLeap;

    protected override bool KeepsRunning() => base.KeepsRunning() && !parasite.CanLeap;
}
