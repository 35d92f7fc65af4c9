/// <summary>Staggers without stopping its feet. Entered directly when a hit tells, never by a link.</summary>
public sealed class AvatarHit(UnitEnemy enemy) : FlagState(enemy, "Hit", null, "OnHitEnd")
{
    protected override bool SetsSpeed => false;

    public override void Start()
    {
        base.Start();
        enemy.sfx?.PlaySound(Sounds.SoundClipType.Hit);
    }
}
