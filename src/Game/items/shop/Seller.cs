/// <summary>Opens its shop when it is used, any number of times.</summary>
public class Seller : Component, IInteractiveItem, IMapMarked
{
    /// <summary>It caches the offer, so two sellers must not share one.</summary>
    public ShopProperty property = new();

    private SpriteOutline? outline;

    public virtual Vector2 position => Object.position;

    public virtual bool isActivate => false;

    public MiniMap.MapObjType mapMarker => property.currency == ShopCurrency.Money ? MiniMap.MapObjType.Shop : MiniMap.MapObjType.InfoShop;

    public virtual void ShowOutline(bool isShow) => outline?.SetActive(isShow);

    public virtual void Use(UnitPlayer player) => Shop.ShowShop(property);

    protected override void Created() => outline = Get<SpriteOutline>();
}
