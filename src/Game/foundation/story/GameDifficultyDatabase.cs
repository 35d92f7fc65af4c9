/// <summary>What a difficulty changes for the hero. Enemies are the same on each.</summary>
public sealed class GameDifficultyStats
{
    /// <summary>Percents, added to the hero's own; one entry for each type of damage.</summary>
    public List<DamageResist> baseDamageResists = [.. Enum.GetValues<DamageType>().Select(type => new DamageResist { type = type })];
    public int damageBonus, hpBonus, energyBonus;

    /// <summary>Seconds before the monsters of an entered room stir.</summary>
    public float monsterWakeUpDealy = .5f;

    /// <summary>The number of new rooms between checkpoints.</summary>
    public int limitNewRoomForSave = 2;
}

/// <summary>The three difficulties.</summary>
public sealed class GameDifficultyDatabase
{
    public const string path = "Utility/GameDifficultyDatabase";

    public required GameDifficultyStats easy, normal, hard;

    public GameDifficultyStats GetStatOfType(GameDifficultyType type) => type switch
    {
        GameDifficultyType.Normal => normal,
        GameDifficultyType.Easy => easy,
        _ => hard,
    };
}
