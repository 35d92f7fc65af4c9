/// <summary>Falls, and may lose its head, which flies off as a new enemy. Whether it does is rolled when the construct is made.</summary>
public sealed class DeathHeadSpawn(UnitEnemy enemy, int flyingHeadSpawnChance, SceneObject headSpawnPosRight, SceneObject headSpawnPosLeft,
    Template flyingHeadTemplate, string withoutHead) : SpawningDeath(enemy)
{
    public readonly bool isHeadSpawn = RandomHelper.Dice(flyingHeadSpawnChance);

    protected override bool WillSpawn => isHeadSpawn;

    /// <summary>The body keeps its layer and its reflection.</summary>
    protected override void LayDown() { }

    protected override void Spawn(Room room)
    {
        enemy.spriteRenderer.sprite = withoutHead;
        var neck = enemy.spriteRenderer.flipX ? headSpawnPosLeft : headSpawnPosRight;
        room.AddEnemy(flyingHeadTemplate.Make(room.enemiesContainer, neck.position).Get<UnitEnemy>());
        enemy.vfx?.ShowHitSplash(neck.position);
        enemy.sfx?.PlayOnce("Foes/HeadComesOff");
    }
}
