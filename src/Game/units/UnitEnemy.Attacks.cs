/// <summary>What kinds share when they shoot, cast and put themselves together.</summary>
public abstract partial class UnitEnemy
{
    /// <summary>Turns to the hero: the first of two anchors belongs to the left side.</summary>
    public (Vector2 Barrel, Direction4 Side) Aim(SceneObject[] anchors)
    {
        bool left = FlipToAttackDirection();
        return (Anchor(anchors, left), left ? Direction4.Left : Direction4.Right);
    }

    public static Vector2 Anchor(SceneObject[] anchors, bool left) => anchors[left || anchors.Length == 1 ? 0 : 1].position;

    /// <summary>One shot and its sound: at the hero, or straight in a direction.</summary>
    public void Shoot(Vector2 barrel, Direction4? straight = null)
    {
        if (straight is { } direction) rangedWeapon.DirectionShot(barrel, direction);
        else rangedWeapon.PreciseShot(barrel);
        sfx?.PlayOnce(rangedParameters.shootSound);
    }

    public void Cast(List<NewSpell> spells, SceneObject[] castPositions)
    {
        var place = castPositions.Length == 0 ? Center : castPositions.Length == 1 ? castPositions[0].position : Aim(castPositions).Barrel;
        foreach (var spell in spells) spell.Execute(place);
    }

    // ---- putting a kind together

    private UnitState? calm;
    internal UnitState? stagger;

    /// <summary>What a state may lead to; the first that may be entered is taken.</summary>
    protected static void Link(UnitState from, params UnitState[] to) => from.AddLinks(to);

    /// <summary>Ends <see cref="InitStates"/>: begins the first state.</summary>
    /// <param name="calm">Taken when the room is left.</param>
    /// <param name="hit">Taken when a hit tells; without one it only blinks.</param>
    /// <param name="afterGame">What it may do besides standing about once the hero is dead.</param>
    protected void Begin(UnitState first, UnitState death, UnitState calm, UnitState? hit = null, params UnitState[] afterGame)
    {
        (this.death, this.calm, stagger) = (death, calm, hit);
        endGame = new CommonIdleState(this, chance: -1);
        Link(endGame, [calm, .. afterGame]);
        currentState = first;
        first.Start();
    }

    public override void DisplayDamage()
    {
        if (isDead) return;
        VisualizeHit();
        if (stagger != null && RandomHelper.Dice(hitAnimationChance)) ChangeState(stagger);
    }

    private void CalmDown()
    {
        if (!isDead && calm != null) ChangeState(calm);
    }
}
