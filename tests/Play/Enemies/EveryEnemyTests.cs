namespace Play;

/// <summary>Every kind that exists, played: it finds the hero, hurts him, bears any interruption, and dies for good.</summary>
public sealed class EveryEnemyTests
{
    private static readonly Vector2 middle = new(11, 2.5f);

    private static IEnumerable<string> Kinds()
    {
        Marked.Include(typeof(Game).Assembly);
        return Template.Below("Enemies").Select(t => t.name);
    }

    /// <summary>All states a kind can come to, by links, hits and death.</summary>
    private static HashSet<UnitState> StatesOf(UnitEnemy enemy)
    {
        var found = new HashSet<UnitState>();
        var open = new Stack<UnitState>([enemy.currentState!, enemy.death!, enemy.endGame!, .. enemy.stagger == null ? Array.Empty<UnitState>() : [enemy.stagger]]);
        while (open.TryPop(out var state)) if (found.Add(state)) foreach (var link in state.links) open.Push(link);
        return found;
    }

    [TestCaseSource(nameof(Kinds))]
    public void Its_clips_do_all_that_its_states_wait_for(string kind)
    {
        using var pit = new Pit();
        var enemy = pit.Release(kind, middle);
        var look = enemy.anim.look;
        Assert.That(look, Is.Not.Null, "it has no look");
        foreach (var (flag, events) in StatesOf(enemy).OfType<EnemyState>().SelectMany(s => s.Waits))
        {
            var row = look!.rows.Find(r => r.parameter == flag);
            Assert.That(row, Is.Not.Null, $"no row for {flag}");
            var raised = look.clips[row!.clip].frames.SelectMany(f => f.events.Concat(f.endEvents)).ToList();
            Assert.That(events, Is.SubsetOf(raised), $"clip of {flag}");
        }
    }

    [TestCaseSource(nameof(Kinds))]
    public void It_hurts_a_hero_who_stands_still(string kind)
    {
        using var pit = new Pit();
        pit.Hero.Object.position = middle;
        float before = pit.HeroHealth;
        pit.Release(kind, middle + new Vector2(4.5f, 0));
        Assert.That(pit.RunUntil(() => pit.HeroHealth < before, 40), Is.True);
    }

    [TestCaseSource(nameof(Kinds))]
    public void Interrupted_at_any_moment_it_is_whole_again(string kind)
    {
        using var pit = new Pit();
        pit.Hero.invulnerability.Hold(this);
        pit.Hero.Object.position = middle;
        var enemy = pit.Release(kind, middle + new Vector2(3, 0));
        float speed = enemy.unitStatsManager.movementSpeed.Value;
        for (int i = 0; i < 40; i++)
        {
            pit.Run(.13f + .05f * (i % 7));
            switch (i % 4)
            {
                case 0: enemy.ChangeState(enemy.stagger ?? enemy.endGame!); break;
                case 1: pit.Hero.invisibility.Hold(this); break;
                case 2: pit.Hero.invisibility.Release(this); break;
                default:
                    enemy.Object.SetActive(false);
                    enemy.Object.SetActive(true);
                    break;
            }
        }
        pit.Hero.invisibility.Hold(this);
        enemy.ChangeState(enemy.endGame!);
        pit.Run(.1f);
        Assert.That((enemy.damageReciever.enabled, enemy.obstacleCollider.enabled, enemy.agent!.enabled, enemy.anim.speed, enemy.unitStatsManager.movementSpeed.Value),
            Is.EqualTo((true, true, true, 1f, speed)));
    }

    [TestCaseSource(nameof(Kinds))]
    public void It_dies_once_leaves_the_room_open_and_lies_where_it_fell(string kind)
    {
        using var pit = new Pit();
        var enemy = pit.Release(kind, middle);
        int deaths = 0;
        enemy.OnDie += () => deaths++;
        pit.Run(1);
        enemy.SetDamage(new() { value = 10000 }, enemy.Center);
        Assert.That(pit.RunUntil(() => enemy.diedCompletely, UnitEnemy.MaxDeathTime - 1), Is.True, "its death clip never ends");
        var fallen = enemy.Center;
        enemy.SetDamage(new() { value = 10000 }, enemy.Center);
        pit.Run(1);
        Assert.That((deaths, pit.Room.enemyList.Count, enemy.Center), Is.EqualTo((1, 0, fallen)));
    }

    [Test]
    public void A_cultist_sees_by_distance_and_a_shot_betrays_the_hero()
    {
        using var pit = new Pit();
        pit.Hero.Object.position = new(2, 6);
        var cultist = pit.Release("NewCultistMelee", new(11, 6));
        Assert.That(cultist.IsPlayerSeen(), Is.False);
        cultist.SetDamage(new() { method = DamageMethod.Ranged, value = 1 }, cultist.Center);
        pit.Run(.1f);
        Assert.That(cultist.IsPlayerSeen(), Is.True);
        pit.Hero.invisibility.Hold(this);
        Assert.That(cultist.IsPlayerSeen(), Is.False);
    }
}
