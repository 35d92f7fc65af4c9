/// <summary>Roars at a hero within reach, with an effect and a sound. The roar itself does no harm.</summary>
/// <param name="roarChance">Percents.</param>
public sealed class AvatarRageRoar(UnitEnemy enemy, Template roarTemplate, SceneObject roarPos, SoundClips? roarSounds, float roarChance, bool needShake)
    : FlagState(enemy, "Roar", null, "OnRoarEnd")
{
    private const float ShakeForce = 1, ShakeTime = 2;              // seconds

    private SceneObject? roarInstance;

    public override bool isCanTransition => enemy.IsPlayerSeen() && enemy.IsPlayerInMeleeRange() && !isAnimActive && RandomHelper.Dice(roarChance);

    protected override float Speed => enemy.meleeParams.AtkSpeed;
    protected override bool GivesUp => !enemy.IsPlayerSeen();
    protected override bool AsksAtOnce => true;

    public override void Start()
    {
        base.Start();
        enemy.FlipToAttackDirection();
        roarInstance = ZoneManager.Instance?.ZoneObjectPool.GetObject(roarTemplate);
        roarInstance?.position = roarPos.position;
        roarInstance?.Get<SpriteView>()?.flipX = enemy.spriteRenderer.flipX;
        enemy.sfx?.PlaySound(roarSounds);
        if (needShake) CameraManager.Instance?.Shake(ShakeForce, ShakeTime);
    }

    public override void Finish()
    {
        base.Finish();
        ZoneManager.Instance?.ZoneObjectPool.ReturnObject(roarInstance);
        roarInstance = null;
        if (needShake) CameraManager.Instance?.StopShake();
    }

    /// <summary>Waves that leave a mouth for as long as the roar lasts.</summary>
    [Template("Effects/Bellow")] private static SceneObject Bellow() => ShortVisual.InAir("Bellow", waves => waves.Get<SpriteView>()!.sortingLayer = "Effects");
}
