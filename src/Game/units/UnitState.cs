/// <summary>Owns a state machine and performs its switches.</summary>
public interface IChangeState
{
    void ChangeState(UnitState state);
}

/// <summary>
/// One behaviour of a unit. It has its own entry test, and switches to the first of its links whose test passes.
/// Everything that belongs to one visit is set in <see cref="Start"/>.
/// </summary>
public abstract class UnitState(IChangeState changerState)
{
    public readonly List<UnitState> links = [];
    public readonly IChangeState changerState = changerState;
    public bool isDebug;
    private UnitState?[] possibleStates = [];

    public virtual void Start() { }
    public virtual void Update() { }
    public virtual void Finish() { }

    /// <summary>An event of the owner's current clip; unknown names mean nothing.</summary>
    public virtual void SetAnimEvent(string eventName) { }

    /// <summary>True when the unit may enter this state now. It is evaluated on each call, random rolls included.</summary>
    public virtual bool isCanTransition => false;

    /// <summary>Called when a death is over, or cut short because the unit is switched off.</summary>
    public virtual void OnDeathEnd() { }

    public void AddLinks(params UnitState[] states)
    {
        links.AddRange(states);
        possibleStates = new UnitState?[links.Count];
    }

    /// <summary>Switches to the first link that may be entered; later ones are not asked. True when it has switched.</summary>
    public bool ChangeStateIfPossible()
    {
        foreach (var link in links)
        {
            if (!link.isCanTransition) continue;
            changerState.ChangeState(link);
            return true;
        }
        return false;
    }

    /// <summary>Tests every link; the returned list is reused by the next call.</summary>
    public UnitState?[] CheckIfCanChangeState()
    {
        for (int i = 0; i < links.Count; i++) possibleStates[i] = links[i].isCanTransition ? links[i] : null;
        return possibleStates;
    }

    [Established]
    public bool canJumpLinks
    {
        get
        {
            foreach (var link in links) if (link.isCanTransition) return true;
            return false;
        }
    }

    protected void print(string text)
    {
        if (isDebug) Log.Info(text);
    }
}
