/// <summary>Falls, and may lose its head, which flies off as a new enemy. Whether it does is rolled when the construct is made.</summary>
public sealed class DeathHeadSpawn(UnitEnemy enemy, int flyingHeadSpawnChance, SceneObject spawnPosRight, SceneObject spawnPosLeft,
    Template headTemplate, string withoutHeadSprite) : SpawningDeath(enemy)
{
    public readonly bool isHeadSpawn = RandomHelper.Dice(flyingHeadSpawnChance);

    protected override bool WillSpawn => isHeadSpawn;

    /// <summary>The body keeps its layer and its reflection.</summary>
    protected override void LayDown() { }

    protected override void Spawn(Room room)
    {
        enemy.spriteRenderer.sprite = withoutHeadSprite;
        var neck = enemy.spriteRenderer.flipX ? spawnPosLeft : spawnPosRight;
        room.AddEnemy(headTemplate.Make(room.enemiesContainer, neck.position).Get<UnitEnemy>());
        enemy.vfx?.ShowHitSplash(neck.position);
        enemy.sfx?.PlayOnce("Foes/HeadComesOff");
    }
}
