/// <summary>Roams, and is heard as if it chased.</summary>
public sealed class SlimeStray(UnitEnemy slime) : StrayState(slime)
{
    public override void Start()
    {
        base.Start();
        Speak(Sounds.SoundClipType.Chase);
    }
}
