namespace GamePlayEvents;

/// <summary>Teaches the use key before each shut door of its room. Which doors a room gets is known only once the zone is built.</summary>
internal sealed class DoorHints : Component
{
    private const float Size = 2.2f;                                // units

    protected override void Frame()
    {
        if (Room.Of(Object) is not { hasPlayer: true } room) return;
        foreach (var door in room.doors.Where(door => door.state == DoorState.Closed))
        {
            var leaf = door.Object.Find("Closed")!;                 // the hint is switched off with it
            Template.Get("Hints/Use").Make(leaf, leaf.position).localScale = new(Size);
        }
        enabled = false;
    }
}
