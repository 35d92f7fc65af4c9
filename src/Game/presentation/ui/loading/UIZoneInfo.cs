using Localization;

/// <summary>A zone's photograph, and a note with its name and text, at the right of the map.</summary>
public sealed class UIZoneInfo : Component
{
    // Pixels
    private const int PhotoLeft = 2, PhotoTop = 4, PhotoWidth = 214, PhotoHeight = 108, PaperTop = 120, PaperHeight = 140;
    private const int NameEdge = 8, NameTop = 9, TextTop = 37;
    public const int NameWidth = MapTable.SideWidth - 2 * NameEdge;

    public required TextView zoneNameView, zoneDicriptionView;
    public required Image zoneIco;

    public static UIZoneInfo Make(SceneObject table)
    {
        const int edge = Theme.WindowPadding, room = MapTable.SideWidth - 2 * edge;
        var own = table.Element("Zone", rect => rect.Put(MapTable.SideLeft, 0, MapTable.SideWidth, PaperTop + PaperHeight));
        var paper = Widgets.Paper(own, 0, PaperTop, MapTable.SideWidth, PaperHeight);
        return own.Add(new UIZoneInfo
        {
            zoneIco = Widgets.Picture(own, "", PhotoLeft, PhotoTop, PhotoWidth, PhotoHeight),
            zoneNameView = Widgets.Headline(paper, NameEdge, NameTop, NameWidth, "", Spot.Upper, onPaper: true).BestFit(),
            zoneDicriptionView = Widgets.Passage(paper, edge, TextTop, room),
        });
    }

    public void SetInfo(ZoneConfigResources? zoneMisison)
    {
        if (zoneMisison == null) return;
        zoneNameView.text = LocalizationManager.GetText(zoneMisison.idLocName);
        zoneDicriptionView.text = LocalizationManager.GetText(zoneMisison.idLocDescription);
        zoneIco.sprite = zoneMisison.icoSmall;
    }
}
