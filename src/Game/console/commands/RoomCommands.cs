/*
 * Works on the current zone and its rooms: it jumps between them, kills or toggles enemies, lists
 * loot and switches the camera's lighting. Jumps pass through InZone, which demands a zone and
 * hands back the text that Room returns. Commands for enemies start from CurrentRoom, which throws
 * when the zone or the room is missing, while the hotkeys test for both beforehand and drop the
 * answers.
 */
using System.Globalization;

namespace Console;

/// <summary>Commands for the rooms of the zone: jumps, their enemies, their loot and their light.</summary>
public sealed class RoomCommands : CommandSet
{
    private const string Separator = "\n ------------------------------";

    /// <summary>
    /// One line of the loot list: a type of chest and how many of it the zone holds.
    /// </summary>
    private sealed record ChestCounts(ChestType type, int amount);

    /// <summary>
    /// Checks twice, because a zone can exist before it has a current room; the exception names the
    /// part that is missing.
    /// </summary>
    private static Room CurrentRoom => Needed(Needed(ZoneManager.Instance).actualRoom);

    protected override void Register()
    {
        Talvex.AddCommand("rj", "Teleportation to room of number ", TeleportToRoom);
        Talvex.AddCommand("rj_boss", "Teleportation to Boss room ", JumpToBoss);
        Talvex.AddCommand("rj_secret", "Teleportation to Secret room ", JumpToSecretRoom);
        Talvex.AddCommand("r_kill_all", "Kill all enemy in room ", KillAllenemy);
        Talvex.AddCommand("r_toggle_enemy", "Toggle enemy state in room ", ToggleMonsters);
        Talvex.AddCommand("r_alive_enemy_names", "Show alive enemy names in room", ShowAliveEnemyNames);
        Talvex.AddCommand("show_zone_loot", "Show all Loot in Zone", ShowLoot);
        Talvex.AddCommand("shadow_activate", "Disable shadow", DisableShadow);
    }

    protected override void CheckHotkeys()
    {
        // Z is also a letter, so without the test for an open console, typing it into a command
        // would kill the room's enemies.
        if (Talvex.isOpen || ZoneManager.Instance is not { exists: true, actualRoom: not null }) return;
        if (Devices.WasPressed(Key.F4)) JumpToBoss("");
        else if (Devices.WasPressed(Key.Z)) KillAllenemy("");
        else if (Devices.WasPressed(Key.F3)) ToggleMonsters("");
    }

    private static string TeleportToRoom(string param)
    {
        // An empty text gets its own hint, apart from text that isn't a number.
        if (param == "") return ColorHelper.ColorText("red", "Enter number room");
        // Accepts a sign, unlike IsNumber, so "-3" is passed on to JumpToRoom. Spaces, decimals
        // and numbers beyond an int are refused.
        if (!int.TryParse(param, NumberStyles.AllowLeadingSign, CultureInfo.InvariantCulture, out int number))
            return ColorHelper.ColorText("red", "Didn't understand your input, enter number room");
        return InZone(() => Room.JumpToRoom(number));
    }

    private static string JumpToBoss(string param) => InZone(Room.JumpToBossRoom);

    private static string JumpToSecretRoom(string param) => InZone(Room.JumpToSecretRoom);

    /// <summary>
    /// The zone is checked before the jump starts, and the jump's own text becomes the answer.
    /// </summary>
    private static string InZone(Func<string> jump)
    {
        Needed(ZoneManager.Instance);
        return jump();
    }

    private static string KillAllenemy(string param)
    {
        CurrentRoom.KillAllEnemies();
        return "Killed all enemies in room";
    }

    private static string ToggleMonsters(string param)
    {
        CurrentRoom.ToggleMonsters();
        return "Toggle enemies state in room";
    }

    /// <summary>
    /// Children without a UnitEnemy fail the pattern just as dead enemies do. With nobody alive the
    /// answer is empty.
    /// </summary>
    private static string ShowAliveEnemyNames(string param) =>
        string.Concat(CurrentRoom.enemiesContainer.children.Where(child => child.Get<UnitEnemy>() is { isDead: false }).Select(child => child.name + "\n"));

    /// <summary>Kinds of chests and items are listed in the order in which they are first met.</summary>
    private static string ShowLoot(string param)
    {
        if (ZoneManager.Instance is not { exists: true } zone) return "Only Gameplay scene";
        // Gathered into a list because the chests are gone through four times below: for the
        // kinds, the items, the money and the intelligence.
        List<Chest> chests = [.. zone.roomCatalog.SelectMany(room => room.GetAllChests())];
        var kinds = chests.GroupBy(chest => chest.type, (type, all) => new ChestCounts(type, all.Count()));
        // Counts equal items across all chests by Id: contents x, y and x give "x : 2", then "y :
        // 1".
        var items = chests.SelectMany(chest => chest.additionalItems).GroupBy(item => item.Id);
        return "Loot in all Chests:"
            + string.Concat(kinds.Select(kind => Line(kind.type.ToString(), kind.amount)))
            + Separator
            + Line("Money", chests.Sum(chest => chest.moneyAmount))
            + Line("Intelligence", chests.Sum(chest => chest.intelligenceAmount))
            + Separator
            + string.Concat(items.Select(same => Line(same.Key, same.Count())));
    }

    /// <summary>
    /// Starts with the line break, so lines can be joined without a separator and follow the
    /// heading directly.
    /// </summary>
    private static string Line(string name, int amount) => $"\n {name} : {amount}";

    private static string DisableShadow(string param)
    {
        var camera = Needed(CameraManager.Instance).mainCamera;
        // Switches both ways despite the command's description; the answer gives the new state as
        // True or False.
        camera.isLit = !camera.isLit;
        return "Shadow is active " + camera.isLit;
    }
}
