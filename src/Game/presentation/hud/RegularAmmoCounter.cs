using System.Collections;

/// <summary>
/// The rounds in the magazine, ten at most; of larger magazines each stands for a tenth. While the hero reloads it fills the magazine round by
/// round, so that what was loaded stays when he breaks off.
/// </summary>
public sealed class RegularAmmoCounter : Component
{
    private const int MaxAmmoImageCount = 10;
    private const int RoundWidth = 5, RoundHeight = 9, Pitch = 6;   // pixels

    /// <summary>A spent round is a dark hole.</summary>
    private static readonly Color spent = Colors.Parse("2b2940");

    private readonly Image[] ammoImages = new Image[MaxAmmoImageCount], emptyAmmoImages = new Image[MaxAmmoImageCount];
    private RangedWeapon? currentRangedWeapon;
    private Routine? reloading;
    private int activeAmmoImages;

    /// <summary>What is shown of a magazine.</summary>
    /// <param name="Slots">Places, of which the last ones are full.</param>
    /// <param name="Full">Rounds that are drawn.</param>
    /// <param name="First">How much of the first drawn one is there.</param>
    public readonly record struct View(int Slots, int Full, float First)
    {
        public static View Of(int count, int magazine)
        {
            int slots = Math.Clamp(magazine, 1, MaxAmmoImageCount);
            if (magazine <= MaxAmmoImageCount) return new(slots, Math.Clamp(count, 0, slots), 1);
            float tenths = (float)count / magazine * MaxAmmoImageCount;
            int full = Math.Clamp((int)MathF.Ceiling(tenths), 1, MaxAmmoImageCount);
            return new(slots, full, tenths - full + 1);
        }
    }

    private RangedWeaponParams? currentWeaponParams => currentRangedWeapon?.parameters;

    /// <summary>The row ends at this distance from the lower right corner, in pixels.</summary>
    public static RegularAmmoCounter Make(SceneObject parent, int right, int bottom) => parent.Child("Ammo", own =>
    {
        own.Add(new UiRect()).Put(-right, -bottom, 0, 0, Spot.LowerRight);
        var counter = own.Add<RegularAmmoCounter>();
        for (int i = 0; i < MaxAmmoImageCount; i++)
        {
            counter.emptyAmmoImages[i] = Widgets.Picture(own, "", 0, 0, RoundWidth, RoundHeight);
            counter.emptyAmmoImages[i].color = spent;
        }
        for (int i = 0; i < MaxAmmoImageCount; i++)
        {
            counter.ammoImages[i] = Widgets.Picture(own, "", 0, 0, RoundWidth, RoundHeight);
            counter.ammoImages[i].fillFrom = FillFrom.Bottom;
        }
        counter.HideAll();
    }).Get<RegularAmmoCounter>()!;

    /// <summary>A hero without a firearm has nothing to count; each weapon he takes asks again.</summary>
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
        HideAll();
        activeAmmoImages = View.Of(0, weapon.magazineSize).Slots;
        for (int i = 0; i < activeAmmoImages; i++)
        {
            float x = -Pitch * (activeAmmoImages - i);
            foreach (var image in new[] { emptyAmmoImages[i], ammoImages[i] })
            {
                image.sprite = weapon.viewAmmo;
                image.rect.Put(x, -RoundHeight, RoundWidth, RoundHeight);
            }
            emptyAmmoImages[i].enabled = weapon.viewAmmo != "";
        }
        RefreshAmmo();
    }

    public void RefreshAmmo()
    {
        if (currentWeaponParams is not { } weapon || weapon.viewAmmo == "") return;
        var view = View.Of(weapon.currentAmmoCount, weapon.magazineSize);
        int first = activeAmmoImages - view.Full;
        for (int i = 0; i < activeAmmoImages; i++)
        {
            ammoImages[i].enabled = i >= first;
            ammoImages[i].fill = i == first ? view.First : 1;
        }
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
        float time = weapon.ReloadTime, start = Clock.Now;
        int from = weapon.currentAmmoCount, missing = weapon.magazineSize - from;
        for (float passed = 0; passed < time; passed = Clock.Now - start)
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

    private void HideAll()
    {
        foreach (var image in ammoImages) image.enabled = false;
        foreach (var image in emptyAmmoImages) image.enabled = false;
    }
}
