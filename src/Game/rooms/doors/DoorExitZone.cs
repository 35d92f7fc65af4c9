/// <summary>Behind an open door: who walks in here leaves the room.</summary>
public sealed class DoorExitZone : Component
{
    protected override void TriggerEnter(Collider other)
    {
        if (other.tag != Tags.Player || ZoneManager.isRoomTestScene || PlayerManager.instancePlayer is { isDead: true }) return;
        if (Object.GetAbove<Door>() is { state: DoorState.Open, connectedDoor: not null } door) ZoneManager.Instance?.actualRoom?.ExitDoor(door);
    }
}
