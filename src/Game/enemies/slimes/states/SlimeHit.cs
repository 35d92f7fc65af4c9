/// <summary>Staggers. Entered directly when a hit tells, never by a link.</summary>
public sealed class SlimeHit(UnitEnemy slime) : FlagState(slime, "Hit", null, "OnHitEnd")
{
    public override void Start()
    {
        base.Start();
        enemy.sfx?.PlaySound(Sounds.SoundClipType.Hit);
    }
}
