/// <summary>Roams, after letting go of the hero if it hung on him.</summary>
public sealed class ParasiteStray(Parasite parasite) : StrayState(parasite)
{
    public override void Start()
    {
        parasite.DetachFromPlayer();
        base.Start();
    }
}
