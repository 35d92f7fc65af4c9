/// <summary>Throws a stone at the place where the hero stood when the arm went up.</summary>
/// <param name="speed">Units a second.</param>
/// <param name="height">Units that the arc rises.</param>
public abstract class StoneThrow(UnitEnemy enemy, SceneObject[] hands, Template? stone, float speed, float height, SoundClips? sound)
    : LobState(enemy, "Ranged", hands, aimEvent: "OnAttackBegin")
{
    protected override float Speed => enemy.rangedParameters.AtkSpeed;

    protected override void Act()
    {
        enemy.sfx?.PlaySound(sound);
        Throw(stone, enemy.rangedParameters.dispersionAngle, speed, height);
    }
}
