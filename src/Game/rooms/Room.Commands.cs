/// <summary>What the console can do to rooms. Commands answer with the text to show there.</summary>
public partial class Room
{
    private const string OnTheWay = "You can't jump while you are leaving a room!";

    private static List<Room> Catalog => ZoneManager.Instance?.roomCatalog ?? [];

    public void KillAllEnemies()
    {
        GameUIMessages.DisplayText("Killed all enemies", Color.White);
        foreach (var enemy in enemyList.FindAll(enemy => enemy.exists)) enemy.Die();
        enemyList.Clear();
    }

    /// <summary>Each figure among the props turns into the enemy that it stands for.</summary>
    public void SetNPCAsEnemies() => roomPropsContainer.GetAllBelow<UnitNPC_Old>().ForEach(figure => figure.Call(UnitNPC_Old.Spawn));

    /// <summary>The console can call it; it has no effect.</summary>
    public void ToggleMonsters() { }

    /// <param name="roomNumber">The room's number, from 1.</param>
    public static string JumpToRoom(int roomNumber)
    {
        if (roomNumber < 1 || roomNumber > Catalog.Count) return Refusal("Room not found. Last room on level is #: " + Catalog.Count);
        var zone = ZoneManager.Instance!;
        if (zone.actualRoom?.number == roomNumber) return Refusal("You are already in this room!");
        if (zone.IsOnTheWay) return Refusal(OnTheWay);
        zone.JumpToRoom(Catalog[roomNumber - 1]);
        return "Successfully jumped to room " + roomNumber;
    }

    public static string JumpToBossRoom() =>
        JumpTo(Catalog.FindIndex(r => r.roomType == RoomType.Final), "Jump to boss room", "Boss room ", "Boss room not found");

    public static string JumpToSecretRoom() =>
        JumpTo(Catalog.FindLastIndex(r => r.roomType == RoomType.Secret), "Jump to secret room", "Secret room: ", "Secret room not found");

    private static string JumpTo(int index, string message, string found, string missing)
    {
        if (index < 0) return Refusal(missing);
        if (ZoneManager.Instance!.IsOnTheWay) return Refusal(OnTheWay);
        GameUIMessages.DisplayText(message, Color.White);
        JumpToRoom(index + 1);
        return found + (index + 1);
    }

    private static string Refusal(string text) => ColorHelper.ColorText("red", text);
}
