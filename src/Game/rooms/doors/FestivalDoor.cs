/// <summary>A door that only runs its event while the cultist of the festival fire lives. After that it is a door like any other.</summary>
public sealed class FestivalDoor : StoneDoor
{
    /// <summary>Null for the fire of its own room.</summary>
    public FestivalFireController? festivalFire;

    public override bool isActivate => !CanBeOpened;

    public override void Use(UnitPlayer player)
    {
        festivalFire ??= props.room.Object.GetBelow<FestivalFireController>(inactive: true)!;
        SetRoomItemField(false);
        if (ZoneManager.Instance!.objectsStatus.GetStatus(festivalFire, true)) gameEvent?.Run(this);
        else OpenDoor(player);
    }

    [Template("Doors/Festival/Top")]
    private static SceneObject ForSingers() => Plan<FestivalDoor>("Festival", "Doors/Stone", "Events/DoorForSingers").Object;
}
