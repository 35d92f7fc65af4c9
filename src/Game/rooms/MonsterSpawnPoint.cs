/// <summary>A place where an enemy spawns when the player first enters. The zone's monster list decides its kind.</summary>
public sealed class MonsterSpawnPoint : Component
{
    /// <summary>How the names of the points begin for which the zone chooses a common foe.</summary>
    public const string OfZone = "Spawn/Any";
    private const float MinDistance = 1.5f;                         // units

    /// <summary>When it is exactly Special, the point has an enemy of its own.</summary>
    public EnemyType monsterType = EnemyType.AnyType;
    public EnemyRace monsterRace = EnemyRace.AnyRace;
    public EnemyRole monsterRole;
    public Template? specialEnemy;

    /// <summary>The enemy that was spawned here.</summary>
    public UnitEnemy? myEnemy { get; private set; }

    /// <summary>Raised when its enemy stands in the room's list.</summary>
    public event Action<UnitEnemy> OnSpawned = delegate { };

    public bool Admits(UnitEnemy enemy) =>
        (monsterRace.HasFlag(EnemyRace.AnyRace) || monsterRace.HasFlag(enemy.monsterRace)) &&
        (monsterType.HasFlag(EnemyType.AnyType) || monsterType.HasFlag(enemy.monsterType)) && monsterRole == enemy.monsterRole;

    public UnitEnemy? GenerateSpecialEnemy(Room room) => GenerateEnemy(specialEnemy, room);

    public UnitEnemy? GenerateEnemy(Template? enemy, Room room)
    {
        if (enemy == null) return null;
        myEnemy = enemy.Make<UnitEnemy>(room.enemiesContainer, Object.position);
        room.AddEnemy(myEnemy);
        OnSpawned(myEnemy);
        return myEnemy;
    }

    /// <summary>No enemy may begin on top of the player.</summary>
    public void InitializationCheck(Vector2 playerPosition)
    {
        if (myEnemy is { exists: true } && Vector2.Distance(Object.position, playerPosition) < MinDistance) myEnemy.DestroyDie();
    }

    [Template("Spawn/AnyMelee")] private static SceneObject AnyMelee() => Point(EnemyType.Melee);
    [Template("Spawn/AnyRanged")] private static SceneObject AnyRanged() => Point(EnemyType.Ranged);
    [Template("Spawn/AnyMage")] private static SceneObject AnyMage() => Point(EnemyType.Mage);
    [Template("Spawn/AnyFlying")] private static SceneObject AnyFlying() => Point(EnemyType.Flying);
    [Template("Spawn/MiniBoss")] private static SceneObject MiniBoss() => Point(EnemyType.AnyType, EnemyRole.MiniBoss);

    /// <summary>"Spawn/KIND" brings that mini-boss, whatever the zone's list holds.</summary>
    [Templates]
    private static IEnumerable<Template> Tenants() =>
        new[]
        {
            "Beelzebeth", "BigShoggoth", "Cassilda", "ConstructBig", "CthulhuAvatar", "DagonAvatar", "DarkYoung", "Golem", "GoogNormal", "GrophKeh",
            "NyarlathotepAvatar", "ShubNiggurathAvatar", "TwistedMount",
        }.Select(kind => new Template($"Spawn/{kind}", () => Point(EnemyType.Special, EnemyRole.MiniBoss, Template.Get($"Enemies/{kind}"))));

    private static SceneObject Point(EnemyType type, EnemyRole role = EnemyRole.Common, Template? special = null)
    {
        var point = new SceneObject($"Spawn {type}");
        point.Add<MonsterSpawnPoint>(p =>
        {
            p.monsterType = type;
            p.monsterRole = role;
            p.specialEnemy = special;
        });
        return point;
    }
}
