/// <summary>Throws one of a list of grenades at the place where the hero stood when the throw began.</summary>
/// <param name="dispersion">Degrees to each side.</param>
/// <param name="speed">Speed of the clip.</param>
public abstract class GrenadeThrow(UnitEnemy enemy, SceneObject[] hands, Template?[] grenades, float dispersion, float speed)
    : LobState(enemy, "Grenade", hands)
{
    protected override float Speed => speed;

    protected override void Act()
    {
        if (grenades.Length == 0) return;
        enemy.sfx?.PlayOnce("Weapons/Throw");
        Throw(grenades[RandomHelper.Index(grenades.Length)], dispersion);
    }
}
