/// <summary>The machine of an enemy's states: how a kind puts it together, and what switches it from outside.</summary>
public abstract partial class UnitEnemy
{
    public UnitState? currentState, death, endGame;
    private UnitState? calm, stagger;

    /// <summary>The first chase that its links lead to, or null for a kind that never chases.</summary>
    public ChaseState? chaseState { get; private set; }

    /// <summary>Builds the kind's states, links them, and ends with <see cref="Begin"/>.</summary>
    protected abstract void InitStates();

    /// <summary>What a state may lead to; the first that may be entered is taken.</summary>
    protected static void Link(UnitState from, params UnitState[] to) => from.AddLinks(to);

    /// <summary>Names the states that no link leads to.</summary>
    /// <param name="calm">Taken when the room is left.</param>
    /// <param name="hit">Taken when a hit tells; without one it only blinks.</param>
    /// <param name="afterGame">What it may do besides standing about once the hero is dead.</param>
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

    /// <summary>All that it can come to. A copy that does not live yet can be asked, too.</summary>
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

    /// <summary>The hero is dead: whoever lives does what it does then.</summary>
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
