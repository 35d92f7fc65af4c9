/// <summary>Marks a thing on the floor that sounds different underfoot: a rug, a puddle, a metal plate.</summary>
public sealed class FloorObjectSoundHelper : Component
{
    public FloorType floorType;
}
