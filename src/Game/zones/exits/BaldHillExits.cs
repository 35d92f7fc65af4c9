/// <summary>The way to the Bald Hill and the way back from it.</summary>
internal static class BaldHillExits
{
    private static readonly Vector2 Steps = new(1.3f, .6f);         // units
    private static readonly Lights Fanlight = new(3.6f, new(125, 170, 255), 1, Below: .6f);

    /// <summary>Stands in a final room; it lights up and can be used when that is clear.</summary>
    [Template("Props/HillDoor")]
    private static SceneObject Door()
    {
        var made = new SceneObject("HillDoor") { layer = PropTemplates.Tall };
        made.Add<BoxCollider>(steps => steps.size = Steps);
        made.Add<RoomItem>(item => item.nothingUnderneath = item.obscuresWall = true);
        var closed = made.Child("Closed");
        var open = made.Child("Open");
        PropPicture.Show(closed, "Props/HillDoor", "Player");
        PropPicture.Show(open, "Props/HillDoor_Open", "Player");
        open.SetActive(false);

        var handle = made.Child("Handle").With(Fanlight);
        handle.tag = Tags.RoomItem;
        handle.Add(new BoxCollider { size = Steps, isTrigger = true });
        handle.Add(new DoorZoneExit { closeState = closed, openState = open, zoneOut = new() { name = "BaldHill" }, openSound = "Doors/Wood" });
        handle.SetActive(false);
        made.Add<ShownWhenClear>(shown => shown.part = handle);
        return made;
    }

    /// <summary>Nothing shows of it until the summit's scene switches its controller on.</summary>
    [Template("Objects/SummitPortal")]
    private static SceneObject Portal()
    {
        var made = new SceneObject("SummitPortal");
        var portal = PortalExit.Build(made.Child("Portal"), ExitType.NonVisibleOnStart, NextZoneType.Save);
        made.Add(new SpecialPortalController { portalExit = portal });
        return made;
    }
}
