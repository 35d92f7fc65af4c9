/// <summary>The stationmaster's kiosk. Its shutter opens in one of three ways.</summary>
public sealed class MarrowickStore : OpeningStore
{
    public static readonly string[] Openings = ["Open1", "Open2", "Open3"];

    public int openStoreLevelAnim;
    public MarrowickSeller seller = null!;

    public override MiniMap.MapObjType mapMarker => MiniMap.MapObjType.InfoShop;

    private int Opening => openStoreLevelAnim >= 0 && openStoreLevelAnim < Openings.Length ? openStoreLevelAnim : 0;

    protected override void PlayOpening() => store.SetTrigger(Openings[Opening]);

    protected override void Started() => seller.Init(this);

    protected override void Enabled()
    {
        if (isActivated) store.SetInteger(nameof(isOpen), Opening + 1);
    }
}
