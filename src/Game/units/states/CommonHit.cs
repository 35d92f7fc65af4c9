/// <summary>Staggers. Entered directly when a hit tells, never by a link.</summary>
public sealed class CommonHit(UnitEnemy enemy) : FlagState(enemy, "Hit", null, "OnHitEnd")
{
    public override void Start()
    {
        if (isAnimActive) return;
        base.Start();
        enemy.agent?.Stop();
        enemy.sfx?.PlaySound(Sounds.SoundClipType.Hit);
    }
}
