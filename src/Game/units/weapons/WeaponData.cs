public enum WeaponType { Firearm = 0, Melee = 1, Magic = 2, Bio = 3 }

/// <summary>A weapon as a thing to find, buy and wear.</summary>
public sealed class WeaponData : ItemWithEffects, IEquippable
{
    public WeaponType subItemType;

    /// <summary>The parameters of firearms and of magic ranged weapons.</summary>
    public RangedWeaponParams weaponParams = new();
    public PlayerMeleeParams meleeParams = new();

    public WeaponData() : base(ItemType.Weapon) => isSellable = isEquipable = true;

    public bool IsMelee => subItemType == WeaponType.Melee;

    public override int GetSubDataMaskValue() => (int)subItemType;

    public override void Reset() => weaponParams.currentAmmoCount = weaponParams.magazineSize;

    public WeaponParams GetWeaponParams() => IsMelee ? meleeParams : weaponParams;
}
