using Localization;

/// <summary>An errand that a room holds.</summary>
public interface IMiniQuest
{
    /// <summary>It is done.</summary>
    bool IsActivate { get; }
}

/// <summary>How much of a zone the player has seen and done.</summary>
public sealed class ZonePlayStatistic(IReadOnlyList<Room> roomCatalog)
{
    private readonly Room[] secretRooms = [.. roomCatalog.Where(r => r.roomType == RoomType.Secret)];

    /// <summary>One at most for each room, also of rooms that are switched off.</summary>
    private readonly IMiniQuest[] miniQuests = [.. roomCatalog.Select(r => r.Object.GetBelow<IMiniQuest>(inactive: true)).OfType<IMiniQuest>()];

    private int Done => miniQuests.Count(q => q.IsActivate);

    public bool IsHaveMiniQuest() => miniQuests.Length > 0;
    public bool Is75Completed() => Done * 4 >= miniQuests.Length * 3;
    public bool Is100Completed() => Done == miniQuests.Length;

    public double FindedRoomsPercent() => Percent(roomCatalog.Count(r => r.isVisited), roomCatalog.Count);
    public int FindedSecretRoomsAmount() => secretRooms.Count(r => r.isVisited);
    public double FindedMiniQuestPercent() => Percent(Done, miniQuests.Length);

    public string GetZonePlayStatistic()
    {
        var text = LocalizationManager.Format(LocalizationInterface.findedRooms, FindedRoomsPercent());
        if (secretRooms.Length > 0)
            text += "\n" + LocalizationManager.Format(LocalizationInterface.findedSecretRooms, FindedSecretRoomsAmount(), secretRooms.Length);
        if (IsHaveMiniQuest()) text += "\n" + LocalizationManager.Format(LocalizationInterface.findedMiniQuest, FindedMiniQuestPercent());
        return text;
    }

    /// <summary>Returns a percentage, rounded half to even.</summary>
    private static double Percent(int part, int all) => all == 0 ? 0 : Math.Round(part * 100.0 / all);
}
