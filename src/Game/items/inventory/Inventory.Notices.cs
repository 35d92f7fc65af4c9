/// <summary>
/// What an inventory tells. Notices come in the middle of a move: the source may be empty already and the target still unfilled,
/// so whoever hears one must not begin another move of these slots.
/// </summary>
public sealed partial class Inventory
{
    /// <summary>The weapon in use; none for bare hands.</summary>
    public event Action<WeaponParams?> OnSetWeapon = delegate { };

    /// <summary>Something was found that acts at once and is not kept.</summary>
    public event Action<ItemData> onPickUpEffect = delegate { };

    /// <summary>What is worn has changed.</summary>
    public event Action onEquipChange = delegate { };

    /// <summary>A slot is used; whoever listens does the rest and uses it up.</summary>
    public event Action<int> onUseItem = delegate { };

    public event Action<ItemData, int> OnNewItemAdd = delegate { };

    /// <summary>The number of units in a slot has changed.</summary>
    public event Action<int> OnStackableChange = delegate { };
    public event Action<int> OnItemRemove = delegate { };

    /// <summary>A move was refused: a dragged view goes back.</summary>
    public event Action<int> OnItemReturn = delegate { };
    public event Action<int> OnSelectSlot = delegate { };
    public event Action OnHideSelectSlot = delegate { };
    public event Action<int> OnChangeMoney = delegate { }, OnChangeInvestigate = delegate { };

    /// <summary>May refuse a use, and says why.</summary>
    public Predicate<ItemData>? ItemUseHandler;

    public void CallSelectItem(int slot) => OnSelectSlot(slot);

    public void CallHideSelectItem() => OnHideSelectSlot();
}
