/// <summary>The kiosk, the pawnshop and the honesty box. Each covers two tiles side by side, and its letter stands on both.</summary>
internal static class SellerTemplates
{
    [TextId] private const int MarrowickGreeting = 4100, KingGreeting = 4101;

    private const float Layering = .02f;                            // units between a booth, its seller and its front
    private const float SpeechHeight = 1.55f;                       // units
    private const float KingsShortestRest = 3, KingsLongestRest = 6;    // seconds

    private static readonly Lights Lamp = new(4, new(255, 196, 130), 1, Below: .7f);

    [Template("Props/Sellers/Kiosk")]
    private static SceneObject Kiosk()
    {
        var store = new MarrowickStore
        {
            property = ShopStock.Kiosk(),
            greeting = MarrowickGreeting,
            openStoreLevelAnim = RandomHelper.Index(MarrowickStore.Openings.Length),
            seller = new(),
        };
        var booth = Booth("Kiosk", store);
        store.seller.marrowickAnim = AddFigure(booth, "Marrowick", store.seller, height: -.06f);
        return booth;
    }

    [Template("Props/Sellers/Pawnshop")]
    private static SceneObject Pawnshop()
    {
        var store = new YellowKingStore
        {
            property = ShopStock.Pawnshop(),
            greeting = KingGreeting,
            seller = new() { minDelayActiveIdle = KingsShortestRest, maxDelayActiveIdle = KingsLongestRest },
        };
        var booth = Booth("Pawnshop", store);
        store.seller.yellowKingAnim = AddFigure(booth, "YellowKing", store.seller, height: -.25f);
        return booth;
    }

    [Template("Props/Sellers/HonestyBox")]
    private static SceneObject HonestyBox()
    {
        var stall = Stall("HonestyBox", PropTemplates.Low);
        stall.Add(new Seller { property = ShopStock.HonestyBox() });
        return stall;
    }

    /// <summary>Null for a template that is no seller or counter.</summary>
    public static PieceData? FootprintOf(string path) => path.StartsWith("Props/Sellers/", StringComparison.Ordinal) ? new() { wide = 2, deep = 1 } : null;

    /// <summary>A lit counter that the hero can use.</summary>
    public static SceneObject Stall(string look, Layer layer)
    {
        var stall = PropTemplates.Stand("Sellers/" + look, layer, shadow: 1).With(Lamp);
        stall.Get<BoxCollider>()!.size += Vector2.UnitX;
        stall.Get<SpriteView>()!.darkest = SpriteView.ForActors;
        stall.Add<SpriteOutline>(outline => outline.color = PickableObject.Gold);
        return stall;
    }

    private static SceneObject Booth(string look, OpeningStore store)
    {
        var booth = Stall(look, PropTemplates.Tall);
        booth.Child("Front", front =>
        {
            var view = PropPicture.Show(front, $"Props/Sellers/{look}Front", "Player");
            view.darkest = SpriteView.ForActors;
            view.nearer = 2 * Layering;
            store.store = front.Get<Animator>()!;
        });
        booth.Child("Speech", speech =>
        {
            speech.localPosition = new(0, SpeechHeight);
            store.effectsPivot = speech;
        });
        booth.Child("Teleport", teleport =>
        {
            teleport.Add<StoreTeleport>();
            teleport.SetActive(false);
            store.teleport = teleport;
        });
        booth.Add(store);
        return booth;
    }

    /// <summary>The seller is used and outlined as the whole booth; only his picture is a part of its own.</summary>
    /// <param name="height">Units from the booth's middle to his feet.</param>
    private static Animator AddFigure(SceneObject booth, string look, Seller seller, float height)
    {
        seller.property = booth.Get<OpeningStore>()!.property;
        booth.Add(seller);
        booth.Child(look, figure =>
        {
            figure.localPosition = new(0, height);
            var view = PropPicture.Show(figure, "Figures/" + look, "Player");
            view.darkest = SpriteView.ForActors;
            view.nearer = height + Layering;
        });
        return booth.Find(look)!.Get<Animator>()!;
    }
}
