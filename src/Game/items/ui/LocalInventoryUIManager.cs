/// <summary>
/// Mirrors one inventory in a window: a view for each slot and item, the highlight and the info panel.
/// It never changes an item itself; it asks the inventory and redraws what that announces.
/// </summary>
public abstract partial class LocalInventoryUIManager : Component, IDropSelectItem, IEquipSelectItem, ITakeOffSelectItem, IUseSelectItem, IScreenDisable
{
    private static bool isWriteDue;

    /// <summary>Placed by the layout, in the order of the inventory's equipment slots.</summary>
    public UIInventoryItemSlot[] equipmentSlots = [];
    public Template slotTemplate = Template.Get(UIInventoryItemSlot.Path), itemTemplate = Template.Get(UIInventoryItem.Path);
    public GridGroup gridCommonSlot = null!;
    public SceneObject infoWindowView = null!;
    public Canvas paranetCanvas = null!;

    /// <summary>Each change asks for a write of the profile.</summary>
    public bool isSaveOfChange;

    /// <summary>Indexed like the inventory's slots.</summary>
    public readonly List<UIInventoryItemSlot> allItemSlots = [];

    protected Inventory inventory = null!;

    private IItemInfoWindow infoWindow = null!;

    /// <summary>Raised before the info panel opens, so that the other side of a window can close its own.</summary>
    public event Action? OnShowInfoWindow;

    public Inventory getInventory => inventory;

    /// <summary>The slot selected last. It stays set when its highlight goes off.</summary>
    public UIInventoryItemSlot? currentSelectSlot { get; private set; }

    public void Initialize(Inventory inventory)
    {
        Unbind();
        foreach (var cell in gridCommonSlot.Object.children.ToArray()) cell.Destroy();
        allItemSlots.Clear();
        currentSelectSlot = null;

        this.inventory = inventory;
        allItemSlots.AddRange(equipmentSlots.Take(inventory.equipmentSlots.Count));
        foreach (var slot in inventory.bagItems) allItemSlots.Add(MakeSlot());
        Bind();

        infoWindow = infoWindowView.Get<IItemInfoWindow>()!;
        infoWindow.Init(DisableSelectslot, this);
        SetActiveInfoWindow(false);
    }

    /// <summary>Binds the existing views to another inventory of the same layout.</summary>
    [Established]
    public void SetNewHeroInventory(Inventory inventory)
    {
        Unbind();
        this.inventory = inventory;
        Bind();
    }

    /// <summary>Adds the view of a bag slot that the inventory has just added.</summary>
    public void CreateSlot(int slotId, ItemSlot itemSlot)
    {
        allItemSlots.Add(MakeSlot());
        allItemSlots[slotId].SetSlotSetting(slotId, itemSlot, inventory);
    }

    /// <summary>All changes of a frame share one write, at its end.</summary>
    public void SaveGame() => isWriteDue |= isSaveOfChange;

    public virtual void AddNewItem(ItemData itemData, int toSlot)
    {
        var view = itemTemplate.Make<UIInventoryItem>(allItemSlots[toSlot].Object);
        view.data = itemData;
        view.Initialize();
        view.OnDrop = DropItem;
        view.OnKlick = SetItemActionPanel;
        view.OnUse = UseItem;
        allItemSlots[toSlot].item = view;
        ChangeStackable(toSlot);
        SaveGame();
    }

    public void RemoveItem(int fromSlot)
    {
        if (allItemSlots[fromSlot].item == null) return;
        DestroyItemView(allItemSlots[fromSlot]);
        RefreshInfo(fromSlot);
        SaveGame();
    }

    public void ChangeStackable(int slot)
    {
        if (allItemSlots[slot].item is not { } view) return;
        view.count = inventory.allItems[slot].item?.count ?? 0;
        view.RefreshIcon();
        RefreshInfo(slot);
    }

    public void ReturnItem(int slot) => SetParent(slot);

    /// <summary>Puts a dragged item view back into its slot.</summary>
    public void SetParent(int slot) => allItemSlots[slot].item?.SetParent(allItemSlots[slot]);

    /// <summary>Also ends a drag that is under way.</summary>
    public virtual void Disable()
    {
        foreach (var slot in allItemSlots) slot.item?.CancelDrag();
        SetActiveInfoWindow(false);
    }

    protected override void LateFrame()
    {
        if (!isWriteDue) return;
        isWriteDue = false;
        Game.SaveGame();
    }

    protected override void Disabled() => Unsubscribe();

    private UIInventoryItemSlot MakeSlot() => slotTemplate.Make(gridCommonSlot.Object).GetBelow<UIInventoryItemSlot>(inactive: true)!;

    private void Bind()
    {
        int count = inventory.allItems.Count;
        for (int i = 0; i < count; i++) allItemSlots[i].SetSlotSetting(i, inventory.allItems[i], inventory);
        for (int i = 0; i < count; i++)
            if (inventory.GetItemFromSlot(i) is { } item) AddNewItem(item, i);
        inventory.OnNewItemAdd += AddNewItem;
        inventory.OnSelectSlot += SelectSlot;
        inventory.OnHideSelectSlot += HideSelectedSlot;
        inventory.OnItemRemove += RemoveItem;
        inventory.OnStackableChange += ChangeStackable;
        inventory.OnItemReturn += ReturnItem;
    }

    private void Unbind()
    {
        Unsubscribe();
        foreach (var slot in allItemSlots) DestroyItemView(slot);
    }

    private void Unsubscribe()
    {
        if (inventory == null) return;
        inventory.OnNewItemAdd -= AddNewItem;
        inventory.OnSelectSlot -= SelectSlot;
        inventory.OnHideSelectSlot -= HideSelectedSlot;
        inventory.OnItemRemove -= RemoveItem;
        inventory.OnStackableChange -= ChangeStackable;
        inventory.OnItemReturn -= ReturnItem;
    }

    private static void DestroyItemView(UIInventoryItemSlot slot)
    {
        slot.item?.Object.Destroy();
        slot.item = null;
    }

    [Reset]
    private static void Reset() => isWriteDue = false;
}
