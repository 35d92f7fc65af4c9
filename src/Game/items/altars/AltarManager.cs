/// <summary>For tools of designers; nothing here uses it. Rooms find and link their altars themselves.</summary>
[Established]
public sealed class AltarManager : Component
{
    public List<Altar> altars = [];
    public List<PickableObject> usedItems = [];

    public void RegisterAltar(Altar a) { }
}
