/// <summary>The trigger behind an open door that starts the room change.</summary>
public sealed class DoorExitZone : Component
{
    protected override void TriggerEnter(Collider other)
    {
        if (other.tag != Tags.Player || ZoneManager.isRoomTestScene || PlayerManager.instancePlayer is { isDead: true }) return;
        if (Object.GetAbove<Door>() is { state: DoorState.Open, connectedDoor: not null } door) ZoneManager.Instance?.actualRoom?.ExitDoor(door);
    }
}
