using GamePlayEvents;
using Localization;

/// <summary>Equipment whose passive effects apply while it is worn.</summary>
public interface IEquippable
{
    EffectContainer[] GetAllEffects();

    /// <summary>Returns how many effects are in use, counted from the first.</summary>
    int GetEffectsCount();
}

/// <summary>An item that has effects on whoever uses or wears it.</summary>
public abstract class ItemWithEffects(ItemType type) : ItemData(type)
{
    private const int Slots = 10;

    private int? statedCount;
    private int givenCount;

    /// <summary>How many of the first effects are in use, never more than there are. A definition that doesn't state it uses all that it gives.</summary>
    public int effectsCount
    {
        get => Math.Min(statedCount ?? givenCount, effects.Length);
        set => statedCount = value;
    }

    public EffectContainer[] effects
    {
        get;
        set => givenCount = (field = value).Length;
    } = [.. Enumerable.Range(0, Slots).Select(_ => new EffectContainer())];

    public EffectContainer[] GetAllEffects() => effects;

    public int GetEffectsCount() => effectsCount;

    /// <summary>Returns the effects in use that fire at the given moment.</summary>
    public IEnumerable<EffectContainer> EffectsOf(EffectActivationType activation) => effects.Take(effectsCount).Where(e => e.activationType == activation);
}

/// <summary>Hats, coats, trousers and amulets.</summary>
public sealed class ClothesData : ItemWithEffects, IEquippable
{
    public ClothesType subItemType;

    public ClothesData() : base(ItemType.Clothes) => isSellable = isEquipable = true;

    public override int GetSubDataMaskValue() => (int)subItemType;
}

/// <summary>An item that is used from the belt or the bag, or at once when it is picked up.</summary>
public sealed class UsableItemData : ItemWithEffects
{
    /// <summary>Run when it is used.</summary>
    public List<GamePlayEvent> events = [];

    /// <summary>The sound played when it is used.</summary>
    public SoundClips useSound = new();

    /// <summary>Shown above the hero when it is used; none by default.</summary>
    public LocalText bubbleTextID;

    /// <summary>When set, the first event runs at pickup and the item is not kept.</summary>
    public bool isUsePickUpGameplayEvents;

    /// <summary>When set, using the item doesn't consume it.</summary>
    public bool isNotDestroyOfUse;

    public UsableItemData() : base(ItemType.UsableItem) => isSellable = isUsable = isStackable = true;
}

/// <summary>A key, quest item or piece of lore.</summary>
public sealed class QuestItemData() : ItemData(ItemType.QuestItem)
{
    public QuestItemType subItemType;

    /// <summary>The events that run when it is used; the item is not consumed.</summary>
    public GamePlayEvent?[] usableEvents = [];

    public override int GetSubDataMaskValue() => (int)subItemType;
}

/// <summary>An item that can only be sold.</summary>
public sealed class SellableItemData() : ItemData(ItemType.SellableItem)
{
    [Established] public int value;
}

/// <summary>An item that is thrown or placed from the special slot.</summary>
public sealed class SpecialItemData() : ItemData(ItemType.SpecialItem)
{
    private const string Folder = "Thrown/";

    /// <summary>The template of the thrown or placed object, named by the item's key.</summary>
    [System.Text.Json.Serialization.JsonIgnore]
    public Template? templateObject => Template.Find(Folder + Id);
}
