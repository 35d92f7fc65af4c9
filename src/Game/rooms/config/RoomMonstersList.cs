/// <summary>A designer's note on how many enemies of each kind a room should hold. The game doesn't read it.</summary>
[Established]
public sealed class RoomMonstersList
{
    public List<RoomMonstersContainer> roomMonsters = [];
}

/// <summary>One line of a <see cref="RoomMonstersList"/>.</summary>
[Established]
public sealed class RoomMonstersContainer
{
    public EnemyType monsterType;
    public EnemyRace monsterRace;
    public int count;
}
