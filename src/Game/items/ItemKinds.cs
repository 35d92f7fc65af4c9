using GamePlayEvents;

/// <summary>Worn things whose passive effects hold while they are worn.</summary>
public interface IEquippable
{
    EffectContainer[] GetAllEffects();

    /// <summary>How many of them count, from the first on.</summary>
    int GetEffectsCount();
}

/// <summary>A thing that does something to whoever uses or wears it.</summary>
public abstract class ItemWithEffects(ItemType type) : ItemData(type)
{
    private const int Slots = 10;

    private int? statedCount;
    private int givenCount;

    /// <summary>How many of the first effects are in use. A definition that doesn't state it uses all that it gives.</summary>
    public int effectsCount
    {
        get => statedCount ?? givenCount;
        set => statedCount = value;
    }

    public EffectContainer[] effects
    {
        get;
        set => givenCount = (field = value).Length;
    } = [.. Enumerable.Range(0, Slots).Select(_ => new EffectContainer())];

    public EffectContainer[] GetAllEffects() => effects;

    public int GetEffectsCount() => effectsCount;

    /// <summary>Those that count and fire at this moment.</summary>
    public IEnumerable<EffectContainer> EffectsOf(EffectActivationType activation) => effects.Take(effectsCount).Where(e => e.activationType == activation);
}

/// <summary>Hats, coats, trousers and amulets.</summary>
public sealed class ClothesData : ItemWithEffects, IEquippable
{
    public ClothesType subItemType;

    public ClothesData() : base(ItemType.Clothes) => isSellable = isEquipable = true;

    public override int GetSubDataMaskValue() => (int)subItemType;
}

/// <summary>Used from the belt or the bag, or at once when it is found.</summary>
public sealed class UsableItemData : ItemWithEffects
{
    /// <summary>Run when it is used.</summary>
    public List<GamePlayEvent> events = [];

    /// <summary>Heard at its use.</summary>
    public SoundClips useSound = new();

    /// <summary>Said above the hero at its use; 0 for nothing.</summary>
    public int bubbleTextID;

    /// <summary>The first event runs when it is picked up, and the thing is gone.</summary>
    public bool isUsePickUpGameplayEvents;

    /// <summary>Use doesn't use it up.</summary>
    public bool isNotDestroyOfUse;

    public UsableItemData() : base(ItemType.UsableItem) => isSellable = isUsable = isStackable = isEquipable = true;
}

/// <summary>Keys, errands and lore.</summary>
public sealed class QuestItemData() : ItemData(ItemType.QuestItem)
{
    public QuestItemType subItemType;

    /// <summary>Run when it is used; it stays.</summary>
    public GamePlayEvent?[] usableEvents = [];

    public override int GetSubDataMaskValue() => (int)subItemType;
}

/// <summary>Good for nothing but money.</summary>
public sealed class SellableItemData() : ItemData(ItemType.SellableItem)
{
    public int value;
}

/// <summary>Thrown or placed from the special slot.</summary>
public sealed class SpecialItemData() : ItemData(ItemType.SpecialItem)
{
    private const string Folder = "Thrown/";

    /// <summary>What flies or lies there then: the template that bears the item's key.</summary>
    [System.Text.Json.Serialization.JsonIgnore]
    public Template? templateObject => Template.Find(Folder + Id);
}
