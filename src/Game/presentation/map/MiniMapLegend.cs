/// <summary>One row of the legend.</summary>
public sealed record MapLegendItem(Template template, int textId, Color color);

/// <summary>The page of the map that names every marker, in two columns.</summary>
public sealed class MiniMapLegend : Component
{
    private const int Top = 36, Left = 92, ColumnWidth = 220, RowHeight = 30, TextLeft = 20;      // pixels
    private const string itemTemplate = "UI/MiniMapLegendItem";

    [TextId] public const int titleId = 444;
    [TextId] private const int Player = 2110, Question = 2111, ZoneEnter = 2112, Portal = 2113, Enemy = 2114, Boss = 2115, Quest = 2116;
    [TextId] private const int Chest = 2117, PickableObj = 2118, Shop = 2119, InfoShop = 2120, Checkpoint = 2121, Altar = 2122;

    public required MapLegendItem[] items;
    public required TextView mapTitle;

    private bool isInit;

    public static MiniMapLegend Make(SceneObject viewport, TextView title, MapView colors)
    {
        var page = viewport.Element("Legend", rect => rect.Span());
        page.Element("Grid", rect => rect.Span(Left, Top));
        page.SetActive(false);
        MapLegendItem[] items =
        [
            Item(MapMarker.playerTemplate, Player) with { color = colors.playerColor },
            Item(MapMarker.questionTemplate, Question),
            Item(MapMarker.zoneEnterTemplate, ZoneEnter),
            Item(MapMarker.portalTemplate, Portal),
            Item(MapMarker.enemyTemplate, Enemy),
            Item(MapMarker.bossTemplate, Boss),
            Item(MapMarker.questObjTemplate, Quest),
            Item(MapMarker.chestTemplate, Chest),
            Item(MapMarker.pickableObjTemplate, PickableObj),
            Item(MapMarker.shopTemplate, Shop),
            Item(MapMarker.infoShopTemplate, InfoShop),
            Item(MapMarker.checkpointTemplate, Checkpoint),
            Item(MapMarker.altarTemplate, Altar),
        ];
        return page.Add(new MiniMapLegend { items = items, mapTitle = title });

        MapLegendItem Item(string marker, int textId) => new(Template.Get(marker), textId, colors.symbolColor);
    }

    public void Show()
    {
        Object.SetActive(true);
        Init();
        mapTitle.Says(titleId);
    }

    public void Hide() => Object.SetActive(false);

    private void Init()
    {
        if (isInit) return;
        isInit = true;
        int rows = (items.Length + 1) / 2;
        foreach (var (index, item) in items.Index())
        {
            var row = Template.Get(itemTemplate).Make(Object.Find("Grid"));
            row.Get<UiRect>()!.Put(index / rows * ColumnWidth, index % rows * RowHeight, ColumnWidth, Theme.LineHeight);
            row.GetBelow<TextView>(inactive: true)!.Says(item.textId).color = item.color;
            item.template.Make<MapMarker>(row.Find("Anchor")).color = item.color;
        }
    }

    [Template(itemTemplate)]
    private static SceneObject BuildRow()
    {
        var row = new SceneObject("LegendItem");
        row.Add(new UiRect());
        row.Element("Anchor", rect => rect.Put(0, 0, 0, 0, Spot.Left));
        Widgets.Writing(row, TextLeft, 0, ColumnWidth - 2 * TextLeft, "");
        return row;
    }
}
