/// <summary>Throws one of a list of grenades at the place where the hero stood when the throw began.</summary>
public sealed class ThrowUniversalState(UnitEnemy enemy, ThrowUniversalState.ThrowProps props, Func<bool> IsPlayerInGrenadeRange)
    : LobState(enemy, "Grenade", props.grenadePositions)
{
    public sealed class ThrowProps
    {
        public Template?[] grenades = [];
        public SceneObject[] grenadePositions = [];

        /// <summary>Degrees to each side; speed of the clip.</summary>
        public float grenadeDispersion = 5, grenadeThrowSpeed = 1;

        /// <summary>Percents.</summary>
        public int grenadeChance;
    }

    public override bool isCanTransition => enemy.IsPlayerSeen() && RandomHelper.Dice(props.grenadeChance) && IsPlayerInGrenadeRange() && enemy.CanHitPlayer();

    protected override float Speed => props.grenadeThrowSpeed;

    protected override void Act() => ThrowAny(props.grenades, props.grenadeDispersion);
}
