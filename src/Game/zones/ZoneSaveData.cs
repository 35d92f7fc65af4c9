/// <summary>A zone in progress: from its seed it is rebuilt, from the rest it is put back as the player left it.</summary>
public sealed class ZoneSaveData
{
    /// <summary>Empty when there is nothing to put back.</summary>
    public string zoneName = "";
    public int seed;
    public bool isShowAllMap;

    /// <summary>Visited rooms only.</summary>
    public RoomSaveData[] rooms = [];
    public PlayerSaveData playerData = new();
    public List<string> questsActivated = [];

    /// <summary>The name of the list from which the zone draws its enemies. Empty in saves that are older than this field: the plan's own holds.</summary>
    public string enemies = "";
}

public sealed class RoomSaveData
{
    /// <summary>The number that identifies the room in the rebuilt zone.</summary>
    public int number;
    public bool isVisited, isLiveMonsters, isActivateDisposableStorage;

    /// <summary>The indexes of the opened chests among all chests of the room.</summary>
    public int[] chestsOpened = [];
    public PickableItemData[] pickableItems = [];
    public bool miniQuestActivated;
}

/// <summary>The room and position at which the player continues.</summary>
public sealed class PlayerSaveData
{
    public int RoomNumber;

    /// <summary>Seen from the room's origin; all 0 for none.</summary>
    public SavedPlace playerLocalPosition;
}

/// <summary>Something that lies on a room's floor.</summary>
public sealed class PickableItemData
{
    public enum TypeItem { Money = 0, Intelligenc = 1, Item = 2 }

    public TypeItem typeItem;

    /// <summary>The amount of money or evidence.</summary>
    public int amount;

    /// <summary>The key; it is set only for items.</summary>
    public string itemId = "";
    public SavedPlace itemLocalPosition;
}

/// <summary>A place as saves write it.</summary>
public struct SavedPlace
{
    public float x, y;
    [Established] public float z;

    public static implicit operator SavedPlace(Vector2 place) => new() { x = place.X, y = place.Y };
    public static implicit operator Vector2(SavedPlace place) => new(place.x, place.y);
}
