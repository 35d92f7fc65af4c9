/// <summary>Finishes the zone and goes on in a named one.</summary>
public sealed class QuestTeleportInZone : Component
{
    public ZoneConfigResourceSimple zoneOut = new();
    public SoundClip? sound;

    public void Teleporting()
    {
        GamePlayStateManager.Inst!.ZoneCompleted(NextZoneType.Concrete, zoneOut.name);
        SoundManager.PlayAt(Object.position, sound);
    }
}
