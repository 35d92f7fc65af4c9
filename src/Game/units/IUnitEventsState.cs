namespace UnitMessage;

/// <summary>Receives the events of a unit that may cause a remark. The unit looks for it on its own object.</summary>
public interface IUnitEventsState
{
    event Action OnfirstSeenPlayer, OnLoseSightOfPlayer, OnPlayerIsDead, OnDie;
}
