/// <summary>Every kind that fights, played in the arena. A new kind is in here by itself; nests are in <see cref="NestTests"/>.</summary>
[TestFixtureSource(nameof(Kinds))]
public sealed class EveryEnemyTests(string kind) : ArenaTest
{
    public enum Hero { Far, Near, AtUpperWall, BehindWall, Invisible, Dead, Gone }

    /// <summary>Seconds until a foe that chases has hurt the hero, across open floor and around shelves.</summary>
    private const float ChaserTime = 6, DetourTime = 15;

    /// <summary>Seconds until a foe that flees has hurt him: it fires from wherever it has fled to, and often hits the shelves.</summary>
    private const float FleerTime = 60;

    private const float ArenaSpan = 25;                                         // units from corner to corner

    /// <summary>Seconds for which a foe that sees the hero may neither walk, attack, rage nor stagger.</summary>
    private const float LongestStand = 2.1f;                                    // an idle lasts 2

    private const float HugDistance = .7f, HugTime = 15, HitInterval = .5f;     // units; seconds
    private const float RisingTime = 1;                                         // seconds

    /// <summary>The two sides of a row of shelves.</summary>
    private static readonly Vector2 beforeShelves = new(9.5f, 7), behindShelves = new(4.5f, 7);

    /// <summary>His feet touch it, his middle is above the floor.</summary>
    private static readonly Vector2 atUpperWall = new(13.5f, 12.24f);

    /// <summary>Where a kind's own rules differ from what the tests expect of all.</summary>
    private enum Trait
    {
        /// <summary>It fights through lumps or arms, is one of them, is a trap that never dies, or never fights. It has a fixture of its own.</summary>
        TestedApart,

        /// <summary>On the hero it ignores hits and the end of the game. Here he has no place for it, so it bites from the floor.</summary>
        Clings,

        /// <summary>It has neither blow nor shot, so the hero must stay unhurt.</summary>
        Unarmed,

        /// <summary>It can't walk, so it need not hurt a hero who is behind shelves or far away.</summary>
        Rooted,

        /// <summary>It climbs out of the ground first, and gets that time on top.</summary>
        Rises,

        /// <summary>It idles by chance or by the clock, also in sight of the hero.</summary>
        Rests,

        /// <summary>It may choose to die in place of a blow. Here it always strikes; <see cref="UndeadTests"/> has that choice.</summary>
        Bursts,

        /// <summary>Nothing hurts it below the floor, so the killing blow waits for it.</summary>
        Burrows,

        /// <summary>It idles only while the hero is out of its shoot area, seen or not.</summary>
        Watchful,

        /// <summary>It waits until the hero is near. Here it wakes at any distance; <see cref="LastRoomTests"/> has its sleep.</summary>
        Sleeps,

        /// <summary>After the end of the game it waits for the hero, not for the clock.</summary>
        Lurks,

        /// <summary>After the end of the game only a staggering blow brings it back.</summary>
        Resigns,

        /// <summary>Its death brings its second form and opens nothing; <see cref="TransferTests"/> has that.</summary>
        Transmutes,

        /// <summary>Unseen it is hardly hurt. Here it is seen; <see cref="ProjectionTests"/> has its fading.</summary>
        Fades,
    }

    /// <summary>Every exception that these tests make. A base class stands for all its kinds.</summary>
    private static readonly Dictionary<Trait, Type[]> exceptions = new()
    {
        [Trait.TestedApart] =
        [
            typeof(SlimeTurret), typeof(NewLump), typeof(TentacleTrap), typeof(BossShoggoth), typeof(Tentacle),
            typeof(ShubNiggurath), typeof(ShubNiggurathHeart), typeof(ShubNiggurathPriestNPC),
        ],
        [Trait.Clings] = [typeof(Parasite)],
        [Trait.Unarmed] = [typeof(DeadLight), typeof(ZoogMage)],
        [Trait.Rooted] = [typeof(CultistTurret)],
        [Trait.Rises] = [typeof(RisingKind), typeof(ZombieBossSpider)],
        [Trait.Rests] = [typeof(ThiefEnemy), typeof(Beelzebeth), typeof(DeadLight), typeof(MagicCreature), typeof(Meteorite)],
        [Trait.Bursts] = [typeof(FatZombie)],
        [Trait.Burrows] = [typeof(Worm)],
        [Trait.Watchful] = [typeof(FlyingPolyp)],
        [Trait.Transmutes] = [typeof(ZombieBossOctopus)],
        [Trait.Fades] = [typeof(EldrichHorror)],
        [Trait.Sleeps] = [typeof(Meteorite)],
        [Trait.Lurks] = [typeof(SlimeKind), typeof(Parasite), typeof(Meteorite)],
        [Trait.Resigns] = [typeof(ShubNiggurathAvatarBoss)],
    };

    public static IEnumerable<string> Kinds()
    {
        Marked.Include(typeof(Game).Assembly);
        return Template.Below("Enemies").Select(kind => kind.name).Except(exceptions[Trait.TestedApart].Select(kind => kind.Name)).Except(NestTests.Kinds());
    }

    [Test]
    public void It_hurts_a_hero_whom_it_sees_and_no_other([Values] Hero hero)
    {
        var enemy = Spawn(hero switch
        {
            Hero.Near => lane + new Vector2(2.8f, 0),
            Hero.BehindWall => behindShelves,
            _ => lane + new Vector2(6.5f, 0),
        });
        enemy.alwaysSeePlayer = true;                               // or one who flees would run out of its own sight
        if (enemy.chaseState == null) enemy.rangedParameters.atkRange = ArenaSpan;      // and out of its own range
        var whole = Shape(enemy);
        int blows = 0;
        game.Hero.playerStatsManager!.OnGetDamage += () => blows++;
        game.Hero.playerStatsManager.mind.OnChange += _ => blows++;
        switch (hero)
        {
            case Hero.AtUpperWall: game.Hero.Object.position = atUpperWall; break;
            case Hero.BehindWall: game.Hero.Object.position = beforeShelves; break;
            case Hero.Invisible: game.Hero.invisibility.Hold(this); break;
            case Hero.Dead: game.Hero.HardDie(); break;
            case Hero.Gone: game.Hero.Object.Destroy(); break;
        }
        bool isThere = hero <= (Has(enemy, Trait.Rooted) ? Hero.Near : Hero.BehindWall);
        float patience = enemy.chaseState == null ? FleerTime : hero == Hero.BehindWall ? DetourTime : ChaserTime;
        if (Has(enemy, Trait.Rises)) patience += RisingTime;
        if (Has(enemy, Trait.Unarmed)) patience = ChaserTime;
        bool attacks = isThere ? FightsUntil(enemy, () => blows > 0, patience) : game.ComesTo(() => Attacks(enemy), within: 5);
        Assert.That(attacks, Is.EqualTo(isThere && !Has(enemy, Trait.Unarmed)), $"{kind} is in {enemy.currentState} at {enemy.Center}");
        enemy.EndGame();
        Assert.That(Shape(enemy), Is.EqualTo(whole));
    }

    [Test]
    public void Interrupted_in_any_state_it_is_whole_again_and_fights_on()
    {
        game.Hero.invulnerability.Hold(this);
        var enemy = Spawn(lane + new Vector2(3, 0));
        enemy.hitAnimationChance = 100;
        enemy.alwaysSeePlayer = true;
        var whole = Shape(enemy);
        (string Name, Action Happen)[] interruptions =
        [
            ("a hit", () => enemy.SetDamage(new() { value = .01f }, enemy.Center)),
            ("a stun", () => enemy.SetEffect(new Stun(1, 60), enemy.Center)),
            ("a vanished hero", () => game.Hero.invisibility.Hold(this)),
            ("a room left", () => { enemy.Object.SetActive(false); game.Step(); enemy.Object.SetActive(true); }),
            ("the end of the game", enemy.EndGame),
        ];
        foreach (var state in enemy.AllStates().Where(state => state != enemy.death))
            foreach (var (name, happen) in interruptions)
            {
                enemy.ChangeState(state);
                game.Run(.15f);
                happen();
                game.Run(1.2f);
                game.Hero.invisibility.Release(this);
                enemy.EndGame();
                Assert.That(Shape(enemy), Is.EqualTo(whole), $"after {name} in {state}");
            }
        game.Hero.invisibility.Hold(this);
        if (Has(enemy, Trait.Resigns)) enemy.SetDamage(new() { value = .01f }, enemy.Center);
        game.RunUntil(() =>
        {
            if (Has(enemy, Trait.Watchful)) enemy.Object.position = game.Hero.Center + new Vector2(enemy.rangedParameters.AtkRange + 1, 0);
            return enemy.currentState != enemy.endGame || Has(enemy, Trait.Lurks);
        }, within: 3);
        if (Has(enemy, Trait.Unarmed)) return;
        game.Hero.invisibility.Release(this);
        enemy.Object.position = lane + new Vector2(3, 0);
        game.Hero.Object.position = lane;
        game.Hero.invulnerability.Release(this);
        float health = game.HeroHealth, mind = game.Hero.playerStatsManager!.mind.Value;
        game.RunUntil(() => game.HeroHealth < health || game.Hero.playerStatsManager.mind.Value < mind, enemy.chaseState == null ? FleerTime : ChaserTime);
    }

    /// <summary>It is stunned at many moments of its fight. Bosses can't be, nor those who act by a timer.</summary>
    [Test]
    public void With_stars_above_its_head_it_does_nothing()
    {
        const float jolt = .3f;                                     // units that it may still slide
        var enemy = Spawn(lane + new Vector2(3, 0));
        enemy.alwaysSeePlayer = true;
        for (int i = 0; i < 12; i++)
        {
            game.Run(.37f);
            game.Hero.Object.position = lane;
            if (!Stuns(enemy)) return;
            game.Step();
            foreach (var shot in Missiles()) shot.Object.Destroy();             // one may leave in the frame of the stun
            game.Hero.GetEffectManager().RemoveNegativeEffects();               // he may still burn
            var (place, state) = (enemy.Center, enemy.currentState);
            float health = game.HeroHealth;
            game.Run(.9f);
            Assert.That((Missiles().Count(), game.HeroHealth), Is.EqualTo((0, health)), $"stunned in {state}");
            Assert.That(Vector2.Distance(enemy.Center, place), Is.LessThan(jolt), $"stunned in {state}");
        }
    }

    /// <summary>It is caught at many moments of each attack that it repeats.</summary>
    [Test]
    public void After_stars_or_ice_its_attack_winds_up_as_slowly_as_before([Values] bool isIce)
    {
        const float lastMoment = .9f, betweenMoments = .15f, watched = 2;           // seconds
        var enemy = Spawn(lane + new Vector2(3, 0));
        enemy.alwaysSeePlayer = true;
        game.Hero.invulnerability.Hold(this);
        FlagState? attack = null;
        float clipStart = 0, windUp = 0;
        enemy.anim.Showed += (_, frame) => { if (frame == 0) clipStart = Clock.now; };
        enemy.anim.Raised += name =>
        {
            if (name == "AttackTrigger" && enemy.currentState == attack) windUp = MathF.Min(windUp, Clock.now - clipStart);
        };
        float ShortestWindUp()
        {
            windUp = float.MaxValue;
            game.Run(watched);
            return windUp;
        }
        foreach (var state in enemy.AllStates().OfType<FlagState>().Where(state => state.Repeats))
        {
            enemy.ChangeState(attack = state);
            float usual = ShortestWindUp();
            for (float moment = 0; moment < lastMoment; moment += betweenMoments)
            {
                enemy.ChangeState(state);
                game.Run(moment);
                ISpecialEffect effect = isIce ? new Freeze(2, 0) : new Stun(1, 100);
                enemy.SetEffect(effect, enemy.Center);
                game.ComesTo(() => !effect.IsActive(), within: 3);
                Assert.That(ShortestWindUp(), Is.GreaterThan(usual - 2 * TestGame.Frame), $"caught {moment} s after the beginning of {state}");
            }
        }
    }

    /// <summary>The first hit staggers it for sure, the others by its own chance.</summary>
    [Test]
    public void It_fights_on_against_a_hero_who_hugs_and_hits_it([Values(Direction4.Left, Direction4.Up)] Direction4 side)
    {
        var enemy = Spawn(lane + new Vector2(3, 0));
        int ownChance = enemy.hitAnimationChance;
        enemy.hitAnimationChance = 100;
        float lastBlow = Clock.now, nextHit = Clock.now, longestPause = 0;
        game.Hero.playerStatsManager!.OnGetDamage += () => lastBlow = Clock.now;
        FightsUntil(enemy, () =>
        {
            game.Hero.playerStatsManager.PushHealthToLimit();
            game.Hero.Object.position = enemy.Center + AngleHelper.Direction2Vector(side) * HugDistance;
            if (enemy.currentState is AvatarRageRoar) lastBlow = Clock.now;             // it roars in place of a blow
            longestPause = MathF.Max(longestPause, Clock.now - lastBlow);
            if (enemy.currentState is CommonHit or AvatarHit) enemy.hitAnimationChance = ownChance;
            if (Clock.now < nextHit) return false;
            nextHit = Clock.now + HitInterval;
            enemy.SetDamage(new() { value = .01f }, enemy.Center);
            return false;
        }, HugTime);
        bool hasBlow = enemy.chaseState != null && enemy.AllStates().Exists(state => state is CommonMeleeAttack);
        if (hasBlow) Assert.That(longestPause, Is.LessThan(ChaserTime), "seconds between two of its blows");
    }

    [Test]
    public void The_upper_wall_does_not_block_its_line_of_fire()
    {
        game.Hero.Object.position = atUpperWall;
        Assert.That(Spawn(atUpperWall + new Vector2(2.8f, -1)).CanHitPlayer());
    }

    [Test]
    public void It_dies_once_opens_the_room_and_lies_where_it_fell()
    {
        var enemy = Spawn(lane + new Vector2(3, 0));
        if (Has(enemy, Trait.Transmutes)) return;
        int deaths = 0;
        enemy.OnDie += () => deaths++;
        game.Run(1);
        if (Has(enemy, Trait.Burrows)) game.RunUntil(() => !((Worm)enemy).IsUndeground(), within: 2);
        enemy.SetDamage(new() { value = 10000 }, enemy.Center);
        game.RunUntil(() => enemy.diedCompletely, within: 3);
        game.Room.enemyList.ToList().ForEach(half => half.Die());
        var fallen = enemy.Center;
        enemy.SetDamage(new() { value = 10000 }, enemy.Center);
        game.Run(1);
        Assert.That((deaths, game.Room.isComplete, enemy.Center, enemy.obstacleCollider.enabled), Is.EqualTo((1, true, fallen, false)));
    }

    private static IEnumerable<Component> Missiles() => [.. World.FindAll<Bullet>(), .. World.FindAll<GrenadeProp>(), .. World.FindAll<GroundThorn>()];

    private static bool Stuns(UnitEnemy enemy)
    {
        enemy.SetEffect(new Stun(1, 100), enemy.Center);
        return enemy.effectManager.GetAllEffects().Exists(effect => effect is Stun);
    }

    private static bool Has(UnitEnemy enemy, Trait trait) => Array.Exists(exceptions[trait], kind => kind.IsInstanceOfType(enemy));

    private UnitEnemy Spawn(Vector2 at)
    {
        var enemy = game.Spawn(kind, at);
        if (Has(enemy, Trait.Clings)) game.Hero.parasiteSlots = [];
        if (Has(enemy, Trait.Bursts)) enemy.AllStates().OfType<RandomFatZombieMelee>().Single().nextStates.Remove(enemy.death!);
        if (Has(enemy, Trait.Fades)) enemy.Get<EldrichHorrorColorController>()!.alphaLevel = 1;
        if (Has(enemy, Trait.Sleeps)) ((Meteorite)enemy).wakeUpArea.radius = float.MaxValue;
        if (Has(enemy, Trait.Unarmed))                              // the light and the blessing have tests of their own
        {
            enemy.Object.GetBelow<DamageArea>()?.Object.SetActive(false);
            enemy.Get<ZoogMageSpell>()?.buffs = [];
        }
        return enemy;
    }

    /// <summary>Plays like <see cref="TestGame.ComesTo"/>, and fails when the enemy stands about meanwhile.</summary>
    private bool FightsUntil(UnitEnemy enemy, Func<bool> condition, float within)
    {
        float lastBusy = Clock.now;
        return game.ComesTo(() =>
        {
            if (Has(enemy, Trait.Rests) || enemy.anim.clip is not ("" or "Stand" or "Idle")) lastBusy = Clock.now;
            if (Clock.now - lastBusy > LongestStand) Assert.Fail($"it stands about in {enemy.currentState} at {enemy.Center}");
            return condition();
        }, within);
    }

    private static bool Attacks(UnitEnemy enemy) =>
        enemy.anim.clip is not ("" or "Stand" or "Rest" or "Move" or "Rage" or "Respawn" or "Hide" or "Vanish") && !enemy.anim.clip.StartsWith("Idle");

    /// <summary>Returns the settings that states may change and must restore.</summary>
    private static string Shape(UnitEnemy enemy) =>
        $"receiver {enemy.damageReciever.enabled}, collider {enemy.obstacleCollider.enabled}, agent {enemy.agent?.enabled}, "
        + $"clips at {enemy.anim.speed} x {enemy.anim.slowdown}, "
        + $"speed {enemy.unitStatsManager.movementSpeed.Value:0.###} x {enemy.unitStatsManager.movementSpeedCoefficient.Value}, "
        + "of 100 it takes "
        + string.Join(' ', Enum.GetValues<DamageType>().Select(type => enemy.unitStatsManager.GetDamageValueUsingResists(type, DamageMethod.Melee, 100)));
}
