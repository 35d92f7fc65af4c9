/// <summary>The throw of the heroes' doubles.</summary>
public sealed class ThrowUniversalState(UnitEnemy enemy, ThrowUniversalState.ThrowProps props, Func<bool> IsPlayerInGrenadeRange)
    : GrenadeThrow(enemy, props.grenadePositions, props.grenades, props.grenadeDispersion, props.grenadeThrowSpeed)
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
}
