using System.Collections;

/// <summary>
/// The rounds in the magazine, ten at most; of larger magazines each stands for a tenth. While the hero reloads it fills the magazine round by
/// round, so that what was loaded stays when he breaks off.
/// </summary>
public sealed class RegularAmmoCounter : Component
{
    private const int MaxAmmoImageCount = 10;
    private const int Gap = 1, Widest = 50;                         // pixels; a longer row would touch the label of the slot beside the weapon

    private Image[] ammoImages = [], emptyAmmoImages = [];
    private RangedWeapon? currentRangedWeapon;
    private Routine? reloading;
    private int activeAmmoImages;

    private RangedWeaponParams? currentWeaponParams => currentRangedWeapon?.parameters;

    /// <summary>The row ends at this distance from the lower right corner, in pixels.</summary>
    public static RegularAmmoCounter Make(SceneObject parent, int right, int bottom)
    {
        var row = parent.Element("Ammo", rect => rect.Put(-right, -bottom, 0, 0, Spot.LowerRight));
        return row.Add<RegularAmmoCounter>(counter =>
        {
            counter.emptyAmmoImages = Rounds(row.Element("Empty", _ => { }), Theme.Shadow, Graphic.Grey);
            counter.ammoImages = Rounds(row.Element("Loaded", _ => { }), Color.White);
        });
    }

    /// <summary>Sets the counter up for the current weapon; it is empty for a hero without a firearm.</summary>
    public void Initialize()
    {
        if (currentRangedWeapon != null || PlayerManager.instancePlayer?.rangedWeapon is not { } weapon) return;
        currentRangedWeapon = weapon;
        weapon.OnShootPerform += RefreshAmmo;
        weapon.OnReloadStart += StartReloading;
        weapon.OnReloadEnd += StopReloading;
        SetNewAmmo();
    }

    public void SetNewAmmo()
    {
        if (currentWeaponParams is not { } weapon)
        {
            Initialize();
            return;
        }
        reloading?.Stop();
        activeAmmoImages = Math.Clamp(weapon.magazineSize, 1, MaxAmmoImageCount);
        var size = weapon.sizeViewAmmo / Ui.UnitsPerPixel;
        float pitch = MathF.Min(size.X + Gap, MathF.Floor((float)Widest / activeAmmoImages));
        foreach (var (i, image) in ammoImages.Index().Concat(emptyAmmoImages.Index()))
        {
            image.sprite = weapon.viewAmmo;
            image.enabled = i < activeAmmoImages;
            image.fill = 1;
            image.rect.Put(pitch * (i - activeAmmoImages), -size.Y, size.X, size.Y);
        }
        RefreshAmmo();
    }

    public void RefreshAmmo()
    {
        if (currentWeaponParams is not { } weapon) return;
        if (weapon.magazineSize <= MaxAmmoImageCount)
        {
            SetAmmoImages(weapon.currentAmmoCount);
            return;
        }
        float tenths = (float)weapon.currentAmmoCount * MaxAmmoImageCount / weapon.magazineSize;
        int drawn = Math.Clamp((int)MathF.Ceiling(tenths), 1, MaxAmmoImageCount);
        SetAmmoImages(drawn);
        ammoImages[^drawn].fill = tenths - drawn + 1;
    }

    public void StartReloading()
    {
        reloading?.Stop();
        reloading = StartRoutine(ReloadAnimation());
    }

    public void StopReloading()
    {
        reloading?.Stop();
        RefreshAmmo();
    }

    private IEnumerator ReloadAnimation()
    {
        var weapon = currentWeaponParams!;
        float time = weapon.ReloadTime, start = Clock.now;
        int from = weapon.currentAmmoCount, missing = weapon.magazineSize - from;
        for (float passed = 0; passed < time; passed = Clock.now - start)
        {
            int now = Math.Clamp(from + (int)(passed / time * missing), 0, weapon.magazineSize);
            if (now != weapon.currentAmmoCount)
            {
                weapon.currentAmmoCount = now;
                RefreshAmmo();
            }
            yield return null;
        }
        weapon.currentAmmoCount = weapon.magazineSize;
        RefreshAmmo();
    }

    /// <summary>Rounds are spent from the left.</summary>
    private void SetAmmoImages(int newViewAmmoCount)
    {
        for (int i = 0; i < activeAmmoImages; i++)
        {
            ammoImages[i].enabled = i >= activeAmmoImages - newViewAmmoCount;
            ammoImages[i].fill = 1;
        }
    }

    private static Image[] Rounds(SceneObject group, Color color, string? material = null) =>
    [
        .. Enumerable.Range(0, MaxAmmoImageCount).Select(_ => group.Element<Image>("Round", image =>
        {
            image.color = color;
            image.material = material;
            image.fillFrom = FillFrom.Bottom;
            image.takesPointer = false;
            image.enabled = false;
        })),
    ];
}
