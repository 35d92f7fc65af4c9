using GamePlayEvents;

/// <summary>One piece of loot that a chest rolls for itself.</summary>
public sealed class ChestItemSlot
{
    /// <summary>Percent.</summary>
    public int probability;
    public ZoneItemsList? itemList;
}

/// <summary>Holds items until the hero opens it, then drops them around itself.</summary>
public partial class Chest : Component, IInteractiveItem, IMapMarked
{
    /// <summary>A loot slot that the zone fills from its list for a kind of chest.</summary>
    /// <param name="chance">The chance in percent that the slot exists.</param>
    public readonly record struct ChestSlot(float chance, ChestType type);

    private const float FlareSeconds = 1.2f, GlintPause = .3f;

    public ChestType type;

    /// <summary>The chest's own loot, wherever it stands.</summary>
    public ChestItemSlot[] itemSlots = [];
    public PickableItemGroup[] itemGroups = [];

    public ChestSlot[] additionalSlotsSetting = [];

    /// <summary>The loot slots that passed their roll in this zone.</summary>
    public ChestSlot[] currentSlotsSetting = [];

    /// <summary>The items that drop when the chest opens.</summary>
    public List<ItemData> additionalItems = [];
    public int moneyAmount, intelligenceAmount;

    /// <summary>For a chest without moving parts.</summary>
    [SpriteName] public string openSprite = "";
    public SoundClips openSounds = new();
    public bool isShowOutline = true;
    public GamePlayEvent?[] openedEvents = [];

    public bool open;

    /// <summary>True when the chest was already open in the saved zone. It is set before the hero arrives.</summary>
    public bool isOpenFake;

    // set for treasure chests, not for furniture
    private LightSource? glow;
    private Particles? glints;
    private ChestOpenTrigger? nearby;
    private float nextGlint;

    public Vector2 position => Object.position;
    public bool isActivate => open;

    public MiniMap.MapObjType mapMarker => type == ChestType.Furniture || open || isOpenFake || Get<RoomItem>() is { isQuestObject: true }
        ? MiniMap.MapObjType.None
        : MiniMap.MapObjType.Chest;

    // ---- loot

    /// <summary>Rolls the loot. Locked items are excluded from slots, but not from groups.</summary>
    public void InitLoot()
    {
        foreach (var slot in itemSlots)
        {
            if (!RandomHelper.Dice(slot.probability)) continue;
            if (slot.itemList is not { items.Length: > 0 } list) Log.Error($"A slot of {Object.name} has nothing to choose from");
            else if (PercentHelper.GetRandomItem(list.items) is { isLocked: false } item) additionalItems.Add(item);
        }
        additionalItems.AddRange(GetRandomItems(itemGroups));
    }

    public ItemData[] GetRandomItems(PickableItemGroup[] itemGroups)
    {
        var found = new List<ItemData>();
        foreach (var group in itemGroups)
        {
            if (!group.IsDrawn()) continue;
            if (PercentHelper.GetRandomItem(group.items) is { } item) found.Add(item);
            else Log.Error(Object.name + " Содержит пустые слоты под отдельные предметы");
        }
        return [.. found];
    }

    // ---- opening

    public virtual void Use(UnitPlayer player)
    {
        if (!open) Open();
    }

    public void Open()
    {
        open = true;
        foreach (var dropped in DropItems())
            if (dropped == null) Log.Warning($"В сундуке {Object.name} есть пустой предмет в списке.");
        foreach (var opened in openedEvents) opened?.Run(this);
        SoundManager.PlayAt(Object.position, openSounds);
        Flare();
        DeselectQuestObject();
        MiniMap.Instance?.RemoveObject(Object);
    }

    public SceneObject?[] DropItems()
    {
        ShowOpenState();
        var floor = Room.Of(Object)?.pickableItemsContainer;
        var falling = new List<SceneObject>();
        if (moneyAmount > 0) falling.Add(ChestItemUtility.MakeMoney(moneyAmount, floor, Object.position));
        if (intelligenceAmount > 0) falling.Add(ChestItemUtility.MakeIntelligence(intelligenceAmount, floor, Object.position));
        falling.AddRange(additionalItems.Select(item => ChestItemUtility.MakeItem(item, floor, Object.position)));
        return Get<ItemDropper>()?.DropItems(falling) ?? [];
    }

    public void ShowOpenState()
    {
        if (Get<Animator>() is { } anim) anim.SetTrigger("Open");
        else if (openSprite != "") Get<SpriteView>()?.sprite = openSprite;
        Get<SpriteView>()?.darkest = SpriteView.ForProps;
    }

    /// <summary>Refuses to open.</summary>
    public void ShowLocked() => SpriteHelper.AttachTo(Object)?.SetColor(Color.Red, Config.lockableObjsColorChangeTime);

    public void ShowOutline(bool isShow)
    {
        if (isShowOutline) Get<SpriteOutline>()?.SetActive(isShow);
    }

    public void DeselectQuestObject() => Get<RoomItem>()?.SetQuestObject(false);

    public virtual void CheckIsFakeOpen()
    {
        if (!isOpenFake) return;
        ShowOpenState();
        open = true;
        MiniMap.Instance?.RemoveObject(Object);
    }

    protected override void Started() => CheckIsFakeOpen();

    protected override void Disabled() => glow?.enabled = false;

    /// <summary>Treasure glints through the lid while the hero stands near it.</summary>
    protected override void Frame()
    {
        if (open || nearby is not { playerApproached: true } || Clock.now < nextGlint) return;
        nextGlint = Clock.now + GlintPause;
        glints?.Emit(1);
    }

    /// <summary>The light leaves with the treasure.</summary>
    private void Flare()
    {
        glints?.Play();
        if (glow == null || !Object.isActiveInScene) return;
        glow.enabled = true;
        Tween.Run(this, FlareSeconds, share =>
        {
            glow.intensity = 1 - share;
            glow.enabled = share < 1;
        });
    }
}
