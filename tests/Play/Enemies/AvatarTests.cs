/// <summary>The attacks that only the gods' avatars have.</summary>
public sealed class AvatarTests : ArenaTest
{
    private UnitEnemy Begin<T>(string kind, Vector2 away, out T state) where T : UnitState
    {
        var avatar = game.Spawn(kind, game.Hero.Center + away);
        avatar.specialAnimationChance = 0;
        avatar.ChangeState(state = avatar.AllStates().OfType<T>().First());
        return avatar;
    }

    private float HealthLostUntil(Func<bool> condition)
    {
        float health = game.HeroHealth;
        game.RunUntil(condition, within: 6);
        return health - game.HeroHealth;
    }

    [Test]
    public void An_avatar_that_sees_nobody_murmurs_for_two_seconds()
    {
        game.Hero.invisibility.Hold(this);
        Begin("DagonAvatar", new(4, 0), out AvatarIdle _);
        static bool Murmurs() => Ear.Sounding.Any(voice => voice.clip.name == "Voices/God/Idle");
        game.Run(1.9f);
        Assert.That(Murmurs());
        game.Run(.2f);
        Assert.That(Murmurs(), Is.False);
    }

    [TestCase(4, .5f), TestCase(-4, -.5f)]
    public void The_dive_ends_on_the_near_side_and_leaves_time_to_step_away(float from, float beside)
    {
        var ferryman = Begin("DagonAvatar", new(from, 0), out AvatarSpecialAttack _);
        game.RunUntil(() => ferryman.anim.GetFlag("Attack2End"), within: 2);
        Assert.That(ferryman.Center.X - game.Hero.Center.X, Is.EqualTo(beside).Within(.05f));
        float surfaced = Clock.now, health = game.HeroHealth;
        game.RunUntil(() => game.HeroHealth < health, within: 2);
        Assert.That(Clock.now - surfaced, Is.AtLeast(.6f));
    }

    [Test]
    public void The_dive_beside_a_wall_ends_on_the_far_side()
    {
        game.Hero.Object.position = new(game.Room.GetBounds(0).min.X + .3f, lane.Y);
        var ferryman = Begin("DagonAvatar", new(-.05f, 3), out AvatarSpecialAttack _);
        game.RunUntil(() => ferryman.anim.GetFlag("Attack2End"), within: 2);
        Assert.That(ferryman.Center.X, Is.GreaterThan(game.Hero.Center.X));
    }

    [Test]
    public void The_charge_is_announced_holds_its_line_and_hits_only_who_stays_in_it([Values] bool stepsAside)
    {
        var nanny = Begin("ShubNiggurathAvatar", new(5, 0), out AvatarRunningAttack charge);
        var start = nanny.Center;
        game.Run(.5f);
        Assert.That(Vector2.Distance(nanny.Center, start), Is.LessThan(.1f));
        if (stepsAside) game.Hero.Object.position += new Vector2(0, -1.5f);
        float fastest = 0, lost = HealthLostUntil(() => nanny.currentState != charge || (fastest = MathF.Max(fastest, nanny.agent!.speed)) < 0);
        Assert.That(lost, stepsAside ? Is.Zero : Is.GreaterThan(2));
        Assert.That(fastest, Is.InRange(6, 6.8f), "twice her speed, less the drag");
        game.Step();
        Assert.That(nanny.agent!.maxSpeed, Is.AtMost(3.4f));
    }

    [Test]
    public void The_pull_brings_the_hero_and_lets_him_go_even_if_the_caster_was_pushed_away([Values] bool isPushed)
    {
        var prompter = Begin("NyarlathotepAvatar", new(5, 0), out AvatarSpellCast cast);
        game.RunUntil(() => prompter.anim.GetFlag("Pull"), within: 2);
        if (isPushed) prompter.Object.position += new Vector2(0, -2);
        Assert.That(HealthLostUntil(() => prompter.currentState != cast), Is.Zero);
        Assert.That(game.Hero.Center.X - lane.X, Is.GreaterThan(3));
        Assert.That(prompter.Get<PullObject>()!.enabled, Is.False);
    }

    [TestCase(11, 4.5f, true), TestCase(9.5f, 7, false)]
    public void The_pull_needs_a_hero_in_plain_sight(float x, float y, bool isCast)
    {
        game.Hero.Object.position = new(x, y);
        var prompter = (NyarlathotepAvatar)game.Spawn("NyarlathotepAvatar", new(x - 5, y));
        game.Step();
        Assert.That(new AvatarSpellCast(prompter, prompter.spell, 100, prompter.spellRayCastMask).isCanTransition, Is.EqualTo(isCast));
    }

    [Test]
    public void The_raised_baton_follows_the_hero_for_a_second_or_more_before_it_falls()
    {
        var prompter = Begin("NyarlathotepAvatar", new(1, 0), out AvatarKiteAttack _);
        game.Hero.Object.position += new Vector2(-3, 0);
        float start = Clock.now, health = game.HeroHealth;
        game.RunUntil(() => game.HeroHealth < health, within: 4);
        Assert.That((Clock.now - start > 1.5f, prompter.anim.clip), Is.EqualTo((true, "Downbeat")));
    }

    [Test]
    public void The_Ushers_torch_falls_behind_a_hero_who_walks_away_and_on_one_who_stays([Values] bool walksAway)
    {
        const float pace = 3.8f;                                    // units a second, as the slowest hero walks
        game.Hero.Object.position = new(game.Room.GetBounds(0).min.X + 2, lane.Y);
        var usher = Begin("NyarlathotepAvatarBoss", new(-1, 0), out AvatarKiteAttack follows);
        bool isOver = false;                                        // it may strike again at once, in the same state
        usher.anim.Raised += name => isOver |= name == "PhaseTwoEnd";
        float lost = HealthLostUntil(() =>
        {
            if (walksAway) game.Hero.Object.position += new Vector2(pace * Clock.delta, 0);
            return isOver || usher.currentState != follows;
        });
        Assert.That(lost, walksAway ? Is.Zero : Is.EqualTo(2.5f));
    }

    [Test]
    public void The_chase_keeps_to_the_place_where_it_first_saw_the_hero()
    {
        var watchman = Begin("CthulhuAvatar", new(5, 0), out AvatarPlayerChase _);
        var goal = watchman.agent!.destination;
        game.Hero.Object.position += new Vector2(-3, 0);
        game.Run(1);
        Assert.That((watchman.agent.destination, watchman.anim.clip), Is.EqualTo((goal, "Move")));
    }

    [Test]
    public void Neither_dive_nor_charge_of_a_boss_sends_shots([Values("DagonAvatarBoss", "ShubNiggurathAvatarBoss")] string kind)
    {
        var boss = game.Spawn(kind, lane + new Vector2(5, 0));
        boss.ChangeState(boss.AllStates().Single(state => state is AvatarSpecialAttack or AvatarRunningAttack));
        var attack = boss.currentState;
        game.RunUntil(() => boss.currentState != attack || World.Find<Bullet>() != null, within: 5);
        Assert.That(World.Find<Bullet>(), Is.Null);
    }

    [Test]
    public void After_the_heros_death_only_a_staggering_blow_brings_the_Postman_back()
    {
        var postman = game.Spawn("ShubNiggurathAvatarBoss", lane + new Vector2(3, 0));
        postman.EndGame();
        Assert.That(game.ComesTo(() => postman.currentState != postman.endGame, within: 5), Is.False);
        postman.hitAnimationChance = 100;
        postman.TestDamage();
        game.RunUntil(() => postman.currentState is AvatarPlayerChase, within: 2);
    }

    [Test]
    public void A_corpse_is_still_there_when_the_room_is_entered_again()
    {
        var nanny = game.Spawn("ShubNiggurathAvatar", lane + new Vector2(5, 0));
        nanny.Die();
        game.RunUntil(() => nanny.diedCompletely, within: 3);
        nanny.Object.SetActive(false);
        nanny.Object.SetActive(true);
        Assert.That(nanny.spriteRenderer.enabled);
    }
}
