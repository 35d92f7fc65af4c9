/// <summary>What the map is doing: lying in the corner, filling the screen, showing its legend, or asking for a room.</summary>
public abstract class MapState
{
    protected readonly MiniMap miniMap = MiniMap.Instance!;
    protected readonly MicroMap microMap = MicroMap.Instance!;
    protected readonly PlayerActionKey keyInput = GlobalInputManager.getPlayerActionKey!;

    public abstract void Start();

    public abstract void Finish();

    /// <summary>On the paper, the keys of legend and travel switch their pages on and off.</summary>
    public virtual void Update()
    {
        if (keyInput.legend.WasReleased) miniMap.ToggleLegend();
        else if (keyInput.jump.WasReleased) miniMap.ToggleSelectRoom();
    }
}

public sealed class MapStateMicroMap : MapState
{
    public override void Start() => microMap.Activate();

    public override void Finish() => microMap.Hide();

    public override void Update() { }
}

public sealed class MapStateMiniMap : MapState
{
    public override void Start() => miniMap.Activate();

    public override void Finish() => miniMap.Deactivate();
}

public sealed class MapStateLegend : MapState
{
    public override void Start() => miniMap.LegendShow();

    public override void Finish() => miniMap.LegendHide();
}

public sealed class MapStateSelectRoom : MapState
{
    public override void Start() => miniMap.SelectRoomShow();

    public override void Finish() => miniMap.SelectRoomHide();

    public override void Update()
    {
        if (keyInput.jump.WasReleased) miniMap.ToggleSelectRoom();
        else if (keyInput.legend.WasReleased) miniMap.ToggleLegend();
        else miniMap.SelectRoom();
    }
}
