/// <summary>Makes a scene object represent one unit of an item.</summary>
public sealed class InventoryItem : Component
{
    /// <summary>The key; set before <see cref="Initialize"/>.</summary>
    public string itemId = "";

    /// <summary>The item that the hero gets; null while the key is unknown.</summary>
    public LocalInventoryItem? item;
    public SpriteView? spriteRenderer;

    /// <summary>Also works on an object that was never active.</summary>
    public void Initialize()
    {
        item = DataBaseManager.GetItem(itemId) is { } data ? new(data) : null;
        if (item?.data is WeaponData { IsMelee: false } weapon) item.additionalParams[ItemAdditionalParams.CurrentAmmo] = weapon.weaponParams.currentAmmoCount;
        SetSprite();
    }

    public void SetSprite()
    {
        spriteRenderer ??= Object.Get<SpriteView>();
        if (spriteRenderer != null) spriteRenderer.sprite = item?.data.icon ?? "";
    }
}
