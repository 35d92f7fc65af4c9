/// <summary>The stationmaster in his kiosk. He takes evidence, and looks at his watch or down the line.</summary>
public sealed class MarrowickSeller : Seller
{
    public MarrowickStore? store;
    public Animator marrowickAnim = null!;

    /// <summary>Seconds between two turns.</summary>
    public float minDelayTurnMarrowick = 1, maxDelayTurnMarrowick = 3;

    private float tempTimeIdleMarrowick;

    public void Init(MarrowickStore store)
    {
        this.store = store;
        property = store.property;
    }

    public override void Use(UnitPlayer player) => store?.OpenStore(() => base.Use(player));

    public void CheckMarrowickTurn()
    {
        if (Clock.now < tempTimeIdleMarrowick) return;
        tempTimeIdleMarrowick = (float)Clock.now + RandomHelper.Float(minDelayTurnMarrowick, maxDelayTurnMarrowick);
        marrowickAnim.SetTrigger(RandomHelper.Coin() ? "TurnLeft" : "TurnRight");
    }

    protected override void Frame() => CheckMarrowickTurn();
}
