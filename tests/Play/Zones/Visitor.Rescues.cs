using GamePlayEvents;

/// <summary>How he frees the other heroes.</summary>
internal sealed partial class Visitor
{
    /// <summary>He seeks out the side rooms of captives, and takes the door to the Bald Hill. The Witch he frees in any case: no other way leads on.</summary>
    public bool freesHeroes;

    private static bool HoldsCaptive(Room room) =>
        room.config.roomName is "Cell" or "Observation" or "Studio"
        && room.Object.GetAllBelow<QuestStatusHelper>(inactive: true).Exists(step => !step.isActivate);

    private IInteractiveItem? RescueStep(Room room) => room.Object.GetAllBelow<IInteractiveItem>().Find(thing => !thing.isActivate
        && (thing is WitchUnlock || freesHeroes && (thing is DoorZoneExit
            || HoldsCaptive(room) && thing is SwitcherRoomObject or ProfessorUnlock or UnitNPC_Old)));

    /// <summary>He talks from the front, because a cage has other sides.</summary>
    private void Rescue(IInteractiveItem step)
    {
        if (step is UnitNPC_Old && MathF.Abs(step.position.X - Hero.Feet.X) > 1) WalkTo(step.position - Vector2.UnitY);
        else Use(step);
    }
}
