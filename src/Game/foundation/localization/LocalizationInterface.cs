namespace Localization;

/// <summary>The texts that code asks for.</summary>
public static class LocalizationInterface
{
    public const int back = 7, choose = 339, sorting = 473, threeDots = 30039;
    public const int moneyPickup = 59, infoPickup = 60, inventoryFull = 63;
    public const int noMoney = 80, fundsSpent = 81, receivedFunds = 82;
    public const int chapter = 96, prolog = 222, continueDetailsInfo = 500;
    public const int dieInZone = 100, mindDeath = 148;
    public const int fullHealth = 115, noSafeRooms = 116, specialSlotEmpty = 118, nothingHappened = 465;
    public const int storageSlotName = 218, storageSlotDescription = 219, questSlotName = 471, questSlotDescription = 472;
    public const int failLoadZone = 358, checkPoint = 430, loadSaveFileRequest = 524, saveFailed = 1000, pressAnyKey = 1001, loading = 1002;
    public const int findedRooms = 480, findedSecretRooms = 481, findedMiniQuest = 482;
    public const int notFindItem = 503, canFindInfoIntStory = 504, canFindInfoIntLocation = 505, cantFindInfo = 506;

    private const int nameless = 1, noBreath = 117, noPower = 328;

    private static readonly Dictionary<string, int> actionNames = new()
    {
        ["LeftMove"] = 302, ["UpMove"] = 303, ["RightMove"] = 304, ["DownMove"] = 305,
        ["LeftShoot"] = 306, ["UpShoot"] = 307, ["RightShoot"] = 308, ["DownShoot"] = 309,
        ["Reload"] = 310, ["Use"] = 311, ["SwapWeapon"] = 312, ["Ability1"] = 313, ["Ability2"] = 314, ["Ability3"] = 315,
        ["Belt1"] = 316, ["Belt2"] = 317, ["Belt3"] = 318, ["Belt4"] = 319,
        ["Inventory"] = 320, ["Escape"] = 321, ["Help"] = 322, ["Map"] = 323, ["ZoomIn"] = 324, ["ZoomOut"] = 325, ["Legend"] = 444,
    };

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

    public static int GetLocIdActionInputName(string? actionName) => actionNames.GetValueOrDefault(actionName ?? "", nameless);

    public static int GetNotEnoughEnergy(HeroType hero) => hero is HeroType.Professor or HeroType.Witch ? noPower : noBreath;

    public static int GetDifficultyType(GameDifficultyType type) => type switch
    {
        GameDifficultyType.Easy => 408,
        GameDifficultyType.Normal => 409,
        _ => 410,
    };
}
