using System.Collections;

/// <summary>Sends wave after wave of mixed enemies into a furnished room, so that fighting can be judged and tuned.</summary>
internal sealed class Arena : Component
{
    public const string RoomName = "Arena";

    private const float Pause = 1.5f;                               // seconds between two waves
    private const float LeastDistance = 4.5f, MostDistance = 7;     // units from the hero: within the sight of all
    private const int KindsInWave = 3;

    /// <summary>Every common kind, the weakest first and three to a wave; then each mini-boss and the night hunter with the two weakest.</summary>
    private static List<Template[]> Waves()
    {
        var common = OfRole(EnemyRole.Common);
        var bosses = OfRole(EnemyRole.MiniBoss).Append(Template.Get("Enemies/NightHunter"));
        return [.. common.Chunk(KindsInWave), .. bosses.Select(boss => common.Take(KindsInWave - 1).Prepend(boss).ToArray())];
    }

    private static Template[] OfRole(EnemyRole role) =>
        [.. Template.Below("Enemies").Where(kind => kind.Get<UnitEnemy>()?.monsterRole == role).OrderBy(kind => kind.Get<UnitEnemy>()!.enemyBaseStats.health)];

    [SceneService(SceneLoader.GamePlay)]
    private static void SendWaves()
    {
        if (World.Find<RoomTestSceneIndicator>()?.room?.roomName == RoomName) SceneObject.Make(RoomName).Add<Arena>();
    }

    protected override void Started() => StartRoutine(Fight());

    private IEnumerator Fight()
    {
        yield return Wait.Until(() => GamePlayStateManager.Inst!.isInitialize);
        var room = ZoneManager.Instance!.actualRoom!;
        var waves = Waves();
        for (int number = 0; ; number++)
        {
            yield return Wait.Seconds(Pause);
            foreach (var kind in waves[number % waves.Count]) Release(room, kind);
            ZoneManager.Instance.StartBattleMusic();
            yield return Wait.Until(() => room.isComplete && !room.isBlockedDoorInRoom);
        }
    }

    /// <summary>Spawns an enemy in a beam, on free floor and not too near the hero.</summary>
    public static UnitEnemy Release(Room room, Template kind)
    {
        var floor = PathMapManager.Instance!.allObstaclesMap;
        Vector2 feet;
        do feet = room.GetRandomPoint(PlayerManager.instancePlayer!.Center, Direction4.None, LeastDistance, MostDistance);
        while (!floor.IsFree(feet));
        ZoneManager.Instance!.ZoneObjectPool.GetObject(Template.Get("Effects/EnemyTeleport")).position = feet;
        var enemy = kind.Make<UnitEnemy>(room.enemiesContainer, feet + new Vector2(0, EnemyTemplate.FootDepth));
        room.AddEnemy(enemy);
        return enemy;
    }
}
