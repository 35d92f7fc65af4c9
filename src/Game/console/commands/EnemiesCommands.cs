using ZoneGeneration;

namespace Console;

/// <summary>Commands for the list of enemies that may live in the zone.</summary>
public sealed class EnemiesCommands : CommandSet
{
    /// <summary>Stands for the name of a list that the zone doesn't have, and for an empty slot of one.</summary>
    private const string Nothing = "null";

    protected override void Register()
    {
        Talvex.AddCommand("show_enemies_list_name", "Show current enemies list name in this stage", ShowEnemiesListName);
        Talvex.AddCommand("show_enemies_list", "Show current enemies list in this stage", ShowEnemiesList);
        Talvex.AddCommand("reroll_enemies_list", "Reroll current enemies list in this stage", RerollEnemiesList);
    }

    private static string ShowEnemiesListName(string param) =>
        ZoneGenerator.Instance is { } generator ? generator.possibleEnemies?.name ?? Nothing : OnlyInGameplay;

    private static string ShowEnemiesList(string param)
    {
        if (ZoneGenerator.Instance is not { } generator) return OnlyInGameplay;
        var lines = (generator.possibleEnemies?.monsters ?? []).Select(kind => (kind == "" ? Nothing : kind) + " \n");
        return $"Enemies list name - {ShowEnemiesListName(param)}, enemies: \n{string.Concat(lines)}";
    }

    /// <summary>Enemies that are placed already stay.</summary>
    private static string RerollEnemiesList(string param)
    {
        Needed(ZoneGenerator.Instance).GenerateZoneMonsterList(Needed(ZoneManager.Instance).ZoneConfig!);
        return ShowEnemiesList(param);
    }
}
