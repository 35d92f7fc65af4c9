/// <summary>The pawnbroker. He takes money, and turns away from whoever looks at him.</summary>
public sealed class YellowKing : Seller
{
    public YellowKingStore? store;
    public Animator yellowKingAnim = null!;

    /// <summary>Seconds between two idle motions.</summary>
    public float minDelayActiveIdle = 1, maxDelayActiveIdle = 3;

    private float tempTimeIdleMarrowick;

    public bool isOpen { get; private set; }

    public void Init(YellowKingStore store)
    {
        this.store = store;
        property = store.property;
    }

    public override void Use(UnitPlayer player)
    {
        store?.OpenStore(() => base.Use(player));
        isOpen = true;
        yellowKingAnim.SetTrigger("Open");
    }

    public void CheckActiveIdle()
    {
        if (Clock.now < tempTimeIdleMarrowick) return;
        tempTimeIdleMarrowick = (float)Clock.now + RandomHelper.Float(minDelayActiveIdle, maxDelayActiveIdle);
        yellowKingAnim.SetTrigger("ActiveIdle");
    }

    protected override void Frame() => CheckActiveIdle();

    protected override void Enabled() => yellowKingAnim.SetFlag(YellowKingStore.OpenFlag, isOpen);
}
