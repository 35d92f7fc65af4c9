/// <summary>An enemy's state machine: how a kind builds it, and what switches it from outside.</summary>
public abstract partial class UnitEnemy
{
    public UnitState? currentState, death, endGame;
    private UnitState? calm, stagger;

    /// <summary>The first chase that its links lead to, or null for a kind that never chases.</summary>
    public ChaseState? chaseState { get; protected set; }

    /// <summary>Builds the kind's states, links them, and ends with <see cref="Begin"/>.</summary>
    protected abstract void InitStates();

    /// <summary>Sets a state's links; the first one that can be entered is taken.</summary>
    protected static void Link(UnitState from, params UnitState[] to) => from.AddLinks(to);

    /// <summary>Names the states that no link leads to.</summary>
    /// <param name="calm">The state entered when the hero leaves the room.</param>
    /// <param name="hit">The state entered by a staggering hit; without one the enemy only blinks.</param>
    /// <param name="afterGame">The states besides idling that it may take once the hero is dead.</param>
    protected void Begin(UnitState first, UnitState death, UnitState calm, UnitState? hit = null, params UnitState[] afterGame)
    {
        currentState = first;
        this.death = death;
        this.calm = calm;
        stagger = hit;
        endGame = new CommonIdleState(this, chance: -1);
        Link(endGame, [calm, .. afterGame]);
        chaseState = AllStates().OfType<ChaseState>().FirstOrDefault();
    }

    /// <summary>Returns all reachable states. It also works on an enemy that isn't initialized yet.</summary>
    public List<UnitState> AllStates()
    {
        if (currentState == null) InitStates();
        List<UnitState> found = [.. new[] { currentState, calm, stagger, endGame, death }.OfType<UnitState>().Distinct()];
        for (int i = 0; i < found.Count; i++) found.AddRange([.. found[i].links.Except(found)]);
        return found;
    }

    public void UpdateCurrentState() => currentState?.Update();

    public override void ChangeState(UnitState newState)
    {
        if (newState == null)
        {
            Log.Error("Пытались перейти в null стейт на объекте " + Object.name);
            return;
        }
        currentState?.Finish();
        if (newState != currentState) (currentState as EnemyState)?.Silence();
        currentState = newState;
        if (newState == death) BeforeDeathActions();
        currentState.Start();
    }

    /// <summary>An event of the current clip goes to the current state alone.</summary>
    public void SetAnimationEvent(string eventName)
    {
        currentState?.SetAnimEvent(eventName);
        if (eventName == "OnDieEnd") anim.enabled = false;
    }

    public override void DisplayDamage()
    {
        if (isDead) return;
        VisualizeHit();
        if (stagger != null && RandomHelper.Dice(hitAnimationChance)) ChangeState(stagger);
    }

    /// <summary>Switches a living enemy to its states for after the hero's death.</summary>
    public virtual void EndGame()
    {
        if (!isDead && endGame != null) ChangeState(endGame);
    }

    /// <summary>Its room is left.</summary>
    protected virtual void CalmDown()
    {
        if (!isDead && calm != null) ChangeState(calm);
    }
}
