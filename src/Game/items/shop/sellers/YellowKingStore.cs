/// <summary>The King's pawnshop, which lies behind a door.</summary>
public sealed class YellowKingStore : OpeningStore
{
    public const string OpenFlag = "IsOpen";

    public YellowKing seller = null!;

    public override MiniMap.MapObjType mapMarker => MiniMap.MapObjType.Shop;

    public override void OnEndOpenStore()
    {
        store.SetFlag(OpenFlag, true);
        base.OnEndOpenStore();
    }

    protected override void PlayOpening()
    {
        store.Object.SetActive(true);
        store.SetTrigger("OpenDoor");
    }

    protected override void Started() => seller.Init(this);

    protected override void Enabled() => store.SetFlag(OpenFlag, isOpen);
}
