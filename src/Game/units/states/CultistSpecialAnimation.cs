/// <summary>Rages, and may fire into the air.</summary>
/// <param name="gunFirePositions">Where the flashes show, for the left and the right side; those without don't fire.</param>
public sealed class CultistSpecialAnimation(UnitEnemy enemy, SceneObject[]? gunFirePositions = null)
    : FlagState(enemy, "Rage", gunFirePositions == null ? null : "RageFireTrigger", "OnRageEnd")
{
    /// <summary>Counts the entry tests since the last rage.</summary>
    private int counter;

    /// <summary>Passes by chance, and always on the second test since the last rage. Every test counts, so asking changes the next answer.</summary>
    public override bool isCanTransition
    {
        get
        {
            counter++;
            return RandomHelper.Dice(enemy.specialAnimationChance) || counter > 1;
        }
    }

    public override void Start()
    {
        counter = 0;
        enemy.agent?.Stop();
        base.Start();
        enemy.sfx?.PlaySound(Sounds.SoundClipType.Special);
    }

    protected override void Act()
    {
        enemy.sfx?.PlaySound(enemy.rangedParameters.shootSound);
        enemy.rangedWeapon.ShowGunFire(UnitEnemy.Anchor(gunFirePositions!, enemy.spriteRenderer.flipX), Direction4.Up);
    }
}
