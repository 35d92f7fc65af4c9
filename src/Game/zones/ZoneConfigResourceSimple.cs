/// <summary>Names a zone of the catalogue.</summary>
public sealed class ZoneConfigResourceSimple
{
    public string name = "";
}
