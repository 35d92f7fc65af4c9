/// <summary>The stationmaster's kiosk. Its shutter opens in one of three ways.</summary>
public sealed class MarrowickStore : OpeningStore
{
    public const int Openings = 3;

    public int openStoreLevelAnim;
    public MarrowickSeller seller = null!;

    public override MiniMap.MapObjType mapMarker => MiniMap.MapObjType.InfoShop;

    private int Opening => openStoreLevelAnim is >= 0 and < Openings ? openStoreLevelAnim + 1 : 1;

    protected override void PlayOpening() => store.SetTrigger("Open" + Opening);

    protected override void Started() => seller.Init(this);

    protected override void Enabled()
    {
        if (isActivated) store.SetInteger(nameof(isOpen), Opening);
    }
}
