namespace UnitMessage;

/// <summary>What happens to a unit that is worth a remark. Whatever lets it speak looks for this on its object.</summary>
public interface IUnitEventsState
{
    event Action OnfirstSeenPlayer, OnLoseSightOfPlayer, OnPlayerIsDead, OnDie;
}
