/// <summary>
/// A thing among a room's props or objects that has a marker on the map: a chest, a seller, a storage, an altar. The map asks once, when it draws
/// the zone. A thing that is used up later calls <see cref="MiniMap.RemoveObject"/>.
/// </summary>
public interface IMapMarked
{
    /// <summary>None for a thing that is used up already.</summary>
    MiniMap.MapObjType mapMarker { get; }
}
