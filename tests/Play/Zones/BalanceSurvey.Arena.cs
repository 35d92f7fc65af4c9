/// <summary>What weapons are worth, measured in the arena against chosen foes.</summary>
public sealed partial class BalanceSurvey
{
    private const float InView = 6;                                 // units between the hero and his foes at first

    /// <summary>The strong ones come one at a time, the others together.</summary>
    private static readonly (string Name, string[][] Fights)[] Opponents =
    [
        ("one strong", [["GoogNormal"], ["Cassilda"], ["GrophKeh"]]),
        ("a trio", [["Ghast", "SerpentBig", "LurkerPick"]]),
        ("two gunmen", [["NewCultistRifle", "LurkerRifle"]]),
    ];

    private readonly record struct Bout(float Seconds, float Lost);

    /// <summary>
    /// He dodges as always, but fights with the weapon alone. The free one comes first, a star marks the best of each column.
    /// Each should be better than the free one somewhere.
    /// </summary>
    [Test]
    public void Weapon([ValueSource(nameof(Heroes))] HeroType hero)
    {
        var found = Resources.LoadAll<WeaponData>("Data/Weapons").FindAll(weapon => Inventory.isEqualItemAndSlotHeroType(weapon.heroTypeMask, (ItemHeroType)hero));
        string[] columns = [.. Opponents.Select(opponents => $"seconds for {opponents.Name}"), "health lost"];
        var free = Scores([]);
        var scores = found.ConvertAll(weapon => Scores([weapon.Id]));
        var best = free.Select((_, i) => scores.Append(free).Min(row => row[i])).ToArray();
        Show("free", 0, free);
        for (int i = 0; i < found.Count; i++) Show(found[i].Id, found[i].moneySellValue, scores[i]);

        float[] Scores(string[] gear)
        {
            var bouts = Opponents.Select(opponents => (from foes in opponents.Fights from seed in Seeds select FightInArena(hero, gear, foes, seed)).ToList()).ToList();
            return [.. bouts.Select(all => all.Average(bout => bout.Seconds)), bouts.Average(all => all.Average(bout => bout.Lost))];
        }

        void Show(string name, int worth, float[] row) => Report($"Weapon {hero,-9} worth {worth,4} {name,-15}"
            + string.Concat(columns.Select((column, i) => $"  {column} {row[i],4:0.0}{(row[i] == best[i] ? '*' : ' ')}"))
            + (row == free ? "" : $" better than the free one in {row.Where((score, i) => score < free[i]).Count()} of {columns.Length} (1)"));
    }

    private static Bout FightInArena(HeroType hero, string[] gear, string[] foes, int seed)
    {
        using var game = TestGame.InRoom("Arena", seed, hero);
        Gear.Give(game.Hero, gear);
        for (int i = 0; i < foes.Length; i++) game.Spawn(foes[i], game.Hero.Center + new Vector2(2 * i - foes.Length + 1, InView)).alwaysSeePlayer = true;
        var visitor = new Visitor { isFair = true, usesAbilities = false };
        float start = Clock.now, lost = 0;
        game.RunUntil(() =>
        {
            visitor.Act();
            lost += game.Heal();
            return !game.Room.isLiveMonsters;
        }, LongestRoom, $"{hero} with {gear.FirstOrDefault()} beats {foes[0]}, seed {seed}");
        return new(Clock.now - start, lost);
    }
}
