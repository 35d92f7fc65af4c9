public enum ItemType { None = 0, Weapon = 1, Clothes = 2, UsableItem = 3, QuestItem = 4, SellableItem = 5, SpecialItem = 6 }

/// <summary>The types of slots; bag slots have the type None.</summary>
public enum InventorySlotType { None = 0, Weapon = 1, Special = 2, Head = 3, Body = 4, Legs = 5, Amulet = 6, Belt = 7, Key = 8 }

/// <summary>Numbers as in <see cref="HeroType"/>.</summary>
public enum ItemHeroType { Detective = 0, Professor = 1, Thief = 2, Witch = 3, Ghoul = 4 }

public enum ClothesType { Head = 0, Body = 1, Legs = 2, Amulet = 3 }

public enum QuestItemType { Key = 0, PassKey = 1, InventoryQuest = 2 }

/// <summary>Per-instance state of a carried item.</summary>
public enum ItemAdditionalParams { CurrentAmmo = 0 }

public enum ChestType { Furniture = 0, CommonChest = 1, RareChest = 2, EpicChest = 3 }
