using Localization;

/// <summary>A zone in the catalogue: what menus and the loading screen tell of it. What it consists of is loaded when it is played.</summary>
[FoundBelow(Folder)]
public sealed class ZoneConfigResources : INamedAsset
{
    public const string Folder = "ZonesCatalogue";

    public string name { get; set; } = "";

    public required LocalText idLocName, idLocDescription;

    /// <summary>A broad photograph of the zone.</summary>
    public required string ico;

    /// <summary>The same photograph, narrower.</summary>
    public string icoSmall => ico + "_Small";

    /// <summary>The same photograph as it lies beside a pin of the chapter map.</summary>
    public string snapshot => ico.Replace("Photos/", "Travel/Snapshot_");

    public string patch => ZoneConfig.PathOf(name);
}
