/// <summary>The stagger. A staggering hit enters it directly; no link leads to it.</summary>
public sealed class SlimeHit(UnitEnemy slime) : FlagState(slime, "Hit", null, "OnHitEnd")
{
    public override void Start()
    {
        base.Start();
        enemy.sfx?.PlaySound(Sounds.SoundClipType.Hit);
    }
}
