namespace Localization;

/// <summary>
/// The texts that many parts of the game ask for. The id of any other text stands beside its
/// user, marked with <see cref="TextIdAttribute"/>.
/// </summary>
public static class LocalizationInterface
{
    public const int back = 7, choose = 339, sorting = 473, threeDots = 30039;
    public const int moneyPickup = 59, infoPickup = 60, inventoryFull = 63;
    public const int noMoney = 80, fundsSpent = 81, receivedFunds = 82;
    public const int chapter = 96, prolog = 222, continueDetailsInfo = 500;
    public const int dieInZone = 100;
    public const int fullHealth = 115, noSafeRooms = 116, specialSlotEmpty = 118, nothingHappened = 465;
    public const int storageSlotName = 218, storageSlotDescription = 219, questSlotName = 471, questSlotDescription = 472;
    public const int failLoadZone = 358, checkPoint = 430, loadSaveFileRequest = 524, saveFailed = 1000, pressAnyKey = 1001, loading = 1002;
    public const int findedRooms = 480, findedSecretRooms = 481, findedMiniQuest = 482;
    public const int notFindItem = 503, canFindInfoIntStory = 504, cantFindInfo = 506;
    [Established] public const int mindDeath = 148, canFindInfoIntLocation = 505;

    private const int nameless = 1, noBreath = 117, noPower = 328, firstAction = 302, legend = 444;

    /// <summary>In the order of their texts.</summary>
    private static readonly string[] actions =
    [
        "LeftMove", "UpMove", "RightMove", "DownMove", "LeftShoot", "UpShoot", "RightShoot", "DownShoot", "Reload", "Use", "SwapWeapon",
        "Ability1", "Ability2", "Ability3", "Belt1", "Belt2", "Belt3", "Belt4", "Inventory", "Escape", "Help", "Map", "ZoomIn", "ZoomOut",
    ];

    public static int GetDeathReasonTextId(DeathReasons reasonDeath) => reasonDeath switch
    {
        DeathReasons.Ice => 102,
        DeathReasons.Fire => 103,
        DeathReasons.Mental => 104,
        DeathReasons.Poison => 105,
        DeathReasons.Acid => 106,
        DeathReasons.Electrical => 107,
        DeathReasons.Parasite => 428,
        _ => 101,
    };

    /// <summary>The text that names an input action.</summary>
    public static int GetLocIdActionInputName(string? actionName)
    {
        if (actionName == "Legend") return legend;
        int place = Array.IndexOf(actions, actionName);
        return place < 0 ? nameless : firstAction + place;
    }

    public static int GetNotEnoughEnergy(HeroType hero) => hero is HeroType.Professor or HeroType.Witch ? noPower : noBreath;

    public static int GetDifficultyType(GameDifficultyType type) => type switch
    {
        GameDifficultyType.Easy => 408,
        GameDifficultyType.Normal => 409,
        _ => 410,
    };
}
