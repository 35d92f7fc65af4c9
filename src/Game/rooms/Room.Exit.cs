/// <summary>The way out of the zone, which stands in its final room.</summary>
public partial class Room
{
    /// <summary>Null in all other rooms.</summary>
    public ExitFromZone? exitInstance { get; private set; }

    private bool HasExit => conf is { type: RoomType.Final, dontShowPortal: false };

    /// <summary>A room that is shown outside of any zone gets the exit of the test zone.</summary>
    protected void BuildExit()
    {
        if (!HasExit) return;
        var zone = ZoneManager.Instance?.ZoneConfig ?? ZoneManager.editorRoomTestMission;
        var exitTemplate = Template.Find(zone.exit);
        if (exitTemplate?.Get<ExitFromZone>() == null)
            throw new InvalidOperationException("Отсутствует шаблон выхода из финальной комнаты. Настраивается в ZoneConfig");
        exitInstance = exitTemplate.Make<ExitFromZone>(doorContainer, PixelHelper.SnapToPixel(GetPortalCoord()));
    }

    private void OpenExit()
    {
        if (!HasExit) return;
        if (exitInstance == null)
        {
            Log.Error("Уровень не может быть завершён, т.к. не был назначен шаблон выхода");
            return;
        }
        exitInstance.Object.SetActive(true);
        exitInstance.OpenWithBlockCheck();
    }
}
