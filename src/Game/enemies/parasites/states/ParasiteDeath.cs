/// <summary>One that clings falls off first.</summary>
public sealed class ParasiteDeath(Parasite parasite) : CommonDeath(parasite)
{
    public override bool isCanTransition => true;

    public override void Start()
    {
        if (parasite.clingsToPlayer) parasite.SetDetachState();
        else base.Start();
    }
}
