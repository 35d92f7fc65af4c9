/// <summary>
/// It beats in its basket, the faster the more it is hurt. Blows that are meant to kill whatever they meet pass it by. Drawn in NurseryFolk.cs.
/// </summary>
public sealed class ShubNiggurathHeart : UnitEnemy
{
    private const float HardestBlow = 10000, LastPulse = 4;         // the second in times its calm beat
    private static readonly Vector2 Size = new(1, 1.3f);

    [Template("Enemies/ShubNiggurathHeart")]
    private static SceneObject Build() => EnemyTemplate.Build<ShubNiggurathHeart>(voice: "Slime", walk: null, wounds: "Blood", size: Size, sheet: heart =>
    {
        heart.Is(EnemyType.Turret, EnemyRace.Beast, health: 90, speed: 0, sight: 8, hit: 0, role: EnemyRole.NPC);
        heart.Resists((DamageType.Poison, 100), (DamageType.Mental, 100));
        heart.meleeParams = new() { atkRange = .1f };               // within this range its idling would restart every frame
        heart.sfx!.idleSounds = "Shub/Heartbeat";
        heart.sfx.deathSounds = "Shub/HeartBursts";
    });

    public override void SetDamage(Damage damage, Vector2 hitPoint)
    {
        if (damage.value <= HardestBlow) base.SetDamage(damage, hitPoint);
    }

    public override void SetEffect(ISpecialEffect? effect, Vector2 hitPoint)
    {
        if (effect is not Damage { value: > HardestBlow }) base.SetEffect(effect, hitPoint);
    }

    protected override void LateFrame()
    {
        base.LateFrame();
        if (!isDead) anim.speed = float.Lerp(LastPulse, 1, unitStatsManager.health.Value / unitStatsManager.healthLimit.Value);
    }

    protected override void InitStates()
    {
        var idle = new CommonIdleStandStill(this);
        Link(idle, idle);
        Begin(idle, new CommonDeath(this), calm: idle);
        endGame = new CommonIdleStandStill(this);
        Link(endGame, idle);
    }
}
