/// <summary>Helpers for shooting and casting. Of two anchors the first belongs to the left side.</summary>
public abstract partial class UnitEnemy
{
    public static Vector2 Anchor(SceneObject[] anchors, bool left) => anchors[left || anchors.Length == 1 ? 0 : 1].position;

    /// <summary>The anchor on the side of the hero.</summary>
    protected Vector2 Barrel(SceneObject[] anchors) => Anchor(anchors, IsFlippingToAttack());

    /// <summary>Turns to the hero.</summary>
    public (Vector2 Barrel, Direction4 Side) Aim(SceneObject[] anchors)
    {
        bool left = FlipToAttackDirection();
        return (Anchor(anchors, left), left ? Direction4.Left : Direction4.Right);
    }

    /// <summary>Fires one shot with its sound, at the hero or straight in a direction.</summary>
    public void Shoot(Vector2 barrel, Direction4? straight = null)
    {
        if (straight is { } direction) rangedWeapon.DirectionShot(barrel, direction);
        else rangedWeapon.PreciseShot(barrel);
        sfx?.PlaySound(rangedParameters.shootSound);
    }

    public void Cast(List<NewSpell> spells, SceneObject[] castPositions)
    {
        var place = castPositions.Length == 0 ? Center : castPositions.Length == 1 ? castPositions[0].position : Aim(castPositions).Barrel;
        foreach (var spell in spells) spell.Execute(place);
    }
}
