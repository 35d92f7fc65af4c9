/// <summary>What weapons and tricks are worth, measured in the arena against chosen foes.</summary>
public sealed partial class BalanceSurvey
{
    private const float InView = 6;                                 // units between the hero and his foes at first

    /// <summary>The strong ones come one at a time, the others together.</summary>
    private static readonly (string Name, string[][] Fights)[] Opponents =
    [
        ("one strong", [["GoogNormal"], ["Cassilda"], ["GrophKeh"]]),
        ("a trio", [["Ghast", "SerpentBig", "LurkerPick"]]),
        ("two gunmen", [["NewCultistRifle", "LurkerRifle"]]),
        ("the dead", [["FatZombie2", "Skeleton", "Ghoul"]]),
        ("vermin", [["Rat", "Insects", "Rat", "FlyingHead", "Rat", "Insects"]]),
    ];

    private const string Ice = "Ice";
    private const float Heavy = 15;                                 // health of a common foe that one remembers

    /// <summary>What might hold a strong foe until it is dead: a weapon that stuns, or an ability. Ice is also tried on heavy common ones.</summary>
    private static readonly Dictionary<string, (HeroType Hero, string? Weapon, Key? Ability)> Tricks = new()
    {
        ["Crowbar"] = (HeroType.Thief, "Crowbar", null),
        ["Hook_Whip"] = (HeroType.Thief, "Hook_Whip", null),
        ["Femur_Club"] = (HeroType.Ghoul, "Femur_Club", null),
        ["Roar"] = (HeroType.Ghoul, null, Key.F),
        ["Shield"] = (HeroType.Professor, null, Key.F),
        ["Glide"] = (HeroType.Witch, null, Key.Space),
        [Ice] = (HeroType.Witch, null, Key.F),
    };

    /// <summary>They bring back the energy that tricks cost.</summary>
    private static readonly string[] Chargers = ["Tide_Ring", "Seal_Skin"];

    private static IEnumerable<string> NamesOfTricks => Tricks.Keys;

    /// <param name="Still">The share of its pace that his first foe has lost to stuns and ice.</param>
    private readonly record struct Bout(float Seconds, float Lost, float Still, bool IsWon);

    /// <summary>
    /// He dodges as always, but fights with the weapon alone. The free one comes first, a star marks the best of each column: each found one
    /// should have its star. On the whole a weapon is as many times better than the free one as his fights are shorter and cost him less,
    /// and as it reaches further; dearer ones should be better.
    /// </summary>
    [Test]
    public void Weapon([ValueSource(nameof(Heroes))] HeroType hero)
    {
        var found = WeaponsOf(hero);
        string[] columns = [.. Opponents.Select(opponents => opponents.Name), "health lost", "reach", "one hit", "many hits"];
        int fights = Opponents.Length + 1;                          // the less the better; of the rest, the more
        var free = Scores([]);
        var scores = found.ConvertAll(weapon => Scores([weapon.Id]));
        float[] best = [.. free.Select((own, i) => i < fights ? scores.Min(row => row[i]) : scores.Max(row => row[i]))];
        Show("free", 0, free);
        for (int i = 0; i < found.Count; i++) Show(found[i].Id, found[i].moneySellValue, scores[i]);

        float[] Scores(string[] gear)
        {
            var bouts = Opponents.Select(opponents => opponents.Fights.SelectMany(foes => FightInArena(hero, gear, foes, Fair)).ToList()).ToList();
            return [.. bouts.Select(all => all.Average(bout => bout.Seconds)), bouts.Average(all => all.Average(bout => bout.Lost)), .. Merits(hero, gear)];
        }

        static Visitor Fair() => new() { isFair = true, usesAbilities = false };

        void Show(string name, int worth, float[] row)
        {
            double whole = Math.Exp(Enumerable.Range(0, fights + 1).Average(i => (i < fights ? 1 : -1) * Math.Log((free[i] + .1) / (row[i] + .1))));
            Report($"Weapon {hero,-9} worth {worth,4} {name,-15}"
                + string.Concat(columns.Select((column, i) => $"  {column} {row[i],4:0.0}{(row[i] == best[i] ? '*' : ' ')}"))
                + $"  on the whole {whole:0.00}", isMissed: row != free && (whole <= 1 || !row.Where((score, i) => score == best[i]).Any()));
        }
    }

    private static List<WeaponData> WeaponsOf(HeroType hero) => Resources.LoadAll<WeaponData>("Data/Weapons")
        .FindAll(weapon => Inventory.isEqualItemAndSlotHeroType(weapon.heroTypeMask, (ItemHeroType)hero));

    /// <summary>Units that it reaches, the damage of one hit with all that follows from it, and that of a magazine or of all his energy.</summary>
    private static float[] Merits(HeroType hero, string[] gear)
    {
        using var game = TestGame.InRoom("Arena", 1, hero);
        Gear.Give(game.Hero, gear);
        game.Step();
        WeaponParams used = game.Hero.rangedWeapon?.parameters ?? (WeaponParams)game.Hero.meleeWeapon!.parameters;
        var hits = used.allDamage.FindAll(hit => hit.race == EnemyRace.AnyRace);
        float one = hits.Sum(hit => hit.value * Math.Max(1, hit.duration - 1)), many = hits.Sum(hit => hit.isPeriodic ? 0 : hit.value);
        return used is RangedWeaponParams gun ? [gun.shotRange, one, many * gun.magazineSize]
            : used is PlayerMeleeParams { energyCost: var cost } blade
                ? [blade.atkRange, one, cost == 0 ? float.PositiveInfinity : many * game.Hero.playerStatsManager!.energyLimit.Value / cost] : [];
    }

    /// <summary>
    /// He doesn't dodge, but strikes, shoots and repeats the trick. Nobody should stand still for more than a third of the fight,
    /// nor die without a wound to him.
    /// </summary>
    [Test]
    public void Trick([ValueSource(nameof(NamesOfTricks))] string name)
    {
        var (hero, weapon, ability) = Tricks[name];
        string[] gear = weapon == null ? Chargers : [weapon, .. Chargers];
        foreach (var (kind, role) in StrongFoes().Where(foe => foe.Role == EnemyRole.MiniBoss || name == Ice))
        {
            var bouts = FightInArena(hero, gear, [kind], () => new() { usesAbilities = ability != null, trick = ability });
            float still = bouts.Average(bout => bout.Still), lost = bouts.Average(bout => bout.Lost);
            double won = bouts.Average(bout => bout.IsWon ? 1 : 0);
            Report($"Trick {name,-10} {role,-8} {kind,-23}  won {won,4:0%}  seconds {bouts.Average(bout => bout.Seconds),3:0}"
                + $"  stands still for {still,4:0%} (33%)  health lost {lost,5:0.0} (> 0)", isMissed: still > 1 / 3f || lost == 0);
        }
    }

    private static List<(string Kind, EnemyRole Role)> StrongFoes()
    {
        using var game = TestGame.InRoom();
        return [.. EveryEnemyTests.Kinds().Select(kind => game.Spawn(kind, game.Room.center))
            .Where(foe => foe.monsterRole is EnemyRole.MiniBoss or EnemyRole.BigBoss
                || foe.monsterRole == EnemyRole.Common && foe.unitStatsManager.health.Value >= Heavy)
            .Select(foe => (foe.Object.name, foe.monsterRole))];
    }

    /// <summary>Once with each seed. He is healed as he goes; a win counts only if he would have lived without.</summary>
    private static List<Bout> FightInArena(HeroType hero, string[] gear, string[] foes, Func<Visitor> makePlayer) => [.. Seeds.Select(seed =>
    {
        using var game = TestGame.InRoom("Arena", seed, hero);
        Gear.Give(game.Hero, gear);
        for (int i = 0; i < foes.Length; i++) game.Spawn(foes[i], game.Hero.Center + new Vector2(2 * i - foes.Length + 1, InView)).alwaysSeePlayer = true;
        var (player, first) = (makePlayer(), game.Room.enemyList[0]);
        float start = Clock.now, lost = 0, still = 0;
        game.RunUntil(() =>
        {
            player.Act();
            lost += game.Heal();
            if (!first.isDead) still += Clock.delta * Math.Clamp(1 - first.unitStatsManager.movementSpeedCoefficient.Value, 0, 1);
            return !game.Room.isLiveMonsters;
        }, LongestRoom, $"{hero} with {gear.FirstOrDefault()} beats {foes[0]}, seed {seed}");
        return new Bout(Clock.now - start, lost, still / (Clock.now - start), lost < game.HeroHealth);
    })];
}
