/// <summary>Rises out of the floor.</summary>
public class SlimeRespawn(UnitEnemy slime) : FlagState(slime, "Respawn", null, "OnSpawnEnd")
{
    public override bool isCanTransition => enemy.IsPlayerSeen();

    public override void Start()
    {
        base.Start();
        enemy.Show(sprite: true, shadow: false);
        enemy.SetSolid(true);
        enemy.sfx?.PlaySound(Sounds.SoundClipType.Special);
    }

    public override void Finish()
    {
        base.Finish();
        enemy.shadow?.SetActive(true);
    }

    protected override bool EndsNow()
    {
        enemy.shadow?.SetActive(true);
        return true;
    }
}
