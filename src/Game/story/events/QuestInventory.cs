using Localization;

namespace GamePlayEvents;

/// <summary>Opens the quest window, and tells it what to show and whom to answer.</summary>
public static class QuestInventory
{
    public const string Screen = "QuestInventory";

    /// <summary>The quest that is shown, or was shown last.</summary>
    public static QuestInventoryData? questData { get; set; }
    public static object? questSender { get; set; }

    /// <summary>A new layout with one open bag slot for each required item.</summary>
    public static InventorySlotsSettings slotSetting => new()
    {
        equipSlots = [],
        bagSlotCount = questData?.GetAmountSlots() ?? 0,
        openBagSlots = questData?.GetAmountSlots() ?? 0,
        bagSlotNameId = LocalizationInterface.questSlotName,
        bagSlotDescriptionId = LocalizationInterface.questSlotDescription,
    };

    /// <param name="sender">Hears the outcome if it implements <see cref="ISuccessfulQuestEvent"/> or <see cref="IFailedQuestEvent"/>.</param>
    public static void ShowQuestInventory(QuestInventoryData data, object? sender) => EventWindow.Show(Screen, () =>
    {
        questData = data;
        questSender = sender;
    });

    [Reset]
    private static void Reset()
    {
        questData = null;
        questSender = null;
    }
}
