namespace GamePlayEvents;

/// <summary>Applies effects to the matching units of the current room.</summary>
public sealed class RoomEffectEvent : GamePlayEvent
{
    /// <summary>The effects; each target gets new instances.</summary>
    public EffectContainer[] effects = [];
    public bool isUsedOnEnemies;

    /// <summary>An enemy matches when all its own kinds are among these; any kind matches all.</summary>
    public EnemyType enemyType = EnemyType.AnyType;
    public EnemyRace enemyRace = EnemyRace.AnyRace;

    /// <summary>The role that an enemy must have exactly.</summary>
    public EnemyRole enemyRole;

    /// <summary>When set, breakable props are affected.</summary>
    public bool isUsedOnItems;
    public bool isUsedOnPlayer;

    public override void Run(object? sender)
    {
        if (effects.Length == 0) return;
        if (ZoneManager.Instance?.actualRoom is { } room)
        {
            if (isUsedOnEnemies)
                foreach (var enemy in room.enemyList.ToArray())
                    if (IsMeant(enemy)) Apply(enemy, enemy.Center);
            if (isUsedOnItems) ApplyToProps(room.roomPropsContainer.GetAllBelow<RoomProperty>());
        }
        if (isUsedOnPlayer && PlayerManager.instancePlayer is { } player) Apply(player, player.Center);
    }

    private bool IsMeant(UnitEnemy enemy) => enemy.monsterRole == enemyRole
        && (enemyType == EnemyType.AnyType || (enemy.monsterType & ~enemyType) == 0)
        && (enemyRace == EnemyRace.AnyRace || (enemy.monsterRace & ~enemyRace) == 0);

    private void ApplyToProps(List<RoomProperty> props)
    {
        Log.Info($"{props.Count}");
        foreach (var prop in props) Apply(prop, prop.Object.position);
    }

    private void Apply(Unit target, Vector2 at)
    {
        foreach (var slot in effects) target.SetEffect(slot.effectFactory?.GetEffect(), at);
    }
}
