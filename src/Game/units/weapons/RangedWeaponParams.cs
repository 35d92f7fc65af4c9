/// <summary>Whether a shot may break off the reload.</summary>
public enum ReloadType { Single = 0, Full = 1 }

/// <summary>One firearm of the hero, and what is left in its magazine.</summary>
public sealed class RangedWeaponParams : WeaponParams
{
    private const float MinShotRange = .5f;

    public ReloadType reloadType = ReloadType.Full;

    /// <summary>Units a second; above 15 a shot hits at once.</summary>
    public float projectileSpeed;

    /// <summary>More than one are pellets, which share damage and effects.</summary>
    public int projectileAmount = 1;

    /// <summary>Units.</summary>
    public float shotRange;

    /// <summary>Seconds.</summary>
    public float reloadTime;

    /// <summary>Degrees to each side.</summary>
    public float dispersionAngle;
    public int magazineSize, currentAmmoCount;

    /// <summary>The projectile; null uses that of the hero's default weapon.</summary>
    public Template? bulletTemplate;
    public Template? gunFireTemplate, shellTemplate;
    public bool dontRotateGunFire;

    public SoundClips shootSounds = new(), reloadSounds = new();
    public SoundClip? emptySound;

    /// <summary>Name of the picture that counts the rounds.</summary>
    public string viewAmmo = "";

    /// <summary>The size of that sprite, in interface units.</summary>
    public Vector2 sizeViewAmmo = new(15, 27);

    public float AtkBonus => playerStats?.rangedAtkDamageBonus.Value ?? 0;
    public float ShotRange => MathF.Max(MinShotRange, shotRange + (playerStats?.rangedAtkRangeBonus.Value ?? 0));
    public float AtkSpeed => MathF.Max(MinAttackSpeed, atkSpeed + (playerStats?.rangedAtkSpeedBonus.Value ?? 0));
    public float ReloadTime => MathF.Max(0, reloadTime - (playerStats?.rangedReloadSpeedBonus.Value ?? 0));
}
