/// <summary>
/// The events of an inventory. They are raised in the middle of a move: the source may be empty already and the target still unfilled,
/// so a listener must not begin another move of these slots.
/// </summary>
public sealed partial class Inventory
{
    /// <summary>Raised with the weapon in use, or null for none.</summary>
    public event Action<WeaponParams?> OnSetWeapon = delegate { };

    /// <summary>Raised for a picked-up item that takes effect at once and is not kept.</summary>
    public event Action<ItemData> onPickUpEffect = delegate { };

    /// <summary>Raised when the equipment has changed.</summary>
    public event Action onEquipChange = delegate { };

    /// <summary>Raised when a slot is used; the listener applies and consumes the item.</summary>
    public event Action<int> onUseItem = delegate { };

    public event Action<ItemData, int> OnNewItemAdd = delegate { };

    /// <summary>Raised when the number of units in a slot has changed.</summary>
    public event Action<int> OnStackableChange = delegate { };
    public event Action<int> OnItemRemove = delegate { };

    /// <summary>Raised for each unit that exists no longer: used up, given away or sold.</summary>
    public event Action<ItemData> OnSpent = delegate { };

    /// <summary>Raised when a move was refused, so that the dragged view goes back.</summary>
    public event Action<int> OnItemReturn = delegate { };
    public event Action<int> OnSelectSlot = delegate { };
    public event Action OnHideSelectSlot = delegate { };
    public event Action<int> OnChangeMoney = delegate { }, OnChangeInvestigate = delegate { };

    /// <summary>A handler that may refuse a use and shows the reason.</summary>
    public Predicate<ItemData>? ItemUseHandler;

    public void CallSelectItem(int slot) => OnSelectSlot(slot);

    public void CallHideSelectItem() => OnHideSelectSlot();
}
