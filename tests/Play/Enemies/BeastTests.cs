/// <summary>What the goog, the groph-keh, the white monkey and the elder thing have of their own.</summary>
public sealed class BeastTests : ArenaTest
{
    private UnitEnemy Enter<TState>(string kind, float right) where TState : UnitState
    {
        var enemy = game.Spawn(kind, lane + new Vector2(right, 0));
        enemy.ChangeState(enemy.AllStates().OfType<TState>().Single());
        return enemy;
    }

    [Test]
    public void The_stance_halves_blows_ignores_staggers_and_leads_to_where_the_hero_stood()
    {
        var goog = Enter<GoogNormalDefence>("GoogNormal", 5);
        var stance = goog.currentState!;
        goog.ChangeState(stance);
        goog.hitAnimationChance = 100;
        game.Hero.Object.position = lane - new Vector2(3, 0);
        goog.SetDamage(new() { value = 10 }, goog.Center);
        game.Run(1);
        Assert.That((goog.currentState, goog.unitStatsManager.health.Value), Is.EqualTo((stance, goog.unitStatsManager.healthLimit.Value - 5)));
        Assert.That(goog.agent!.destination.X, Is.EqualTo(lane.X).Within(.1f));
        goog.Die();
        Assert.That(goog.unitStatsManager.GetTotalResistValue(DamageType.Physical), Is.Zero);
    }

    [Test]
    public void A_roar_does_no_harm_and_its_effect_lasts_as_long_as_it_does()
    {
        const float roar = .6f;                                     // seconds at a speed of 1
        float health = game.HeroHealth, begun = Clock.now;
        var goog = Enter<AvatarRageRoar>("GoogNormal", 1);
        var waves = World.FindObject("Bellow")!;
        Assert.That(waves.Get<SpriteView>()!.flipX);
        game.Hero.Object.position = lane - new Vector2(3, 0);
        game.RunUntil(() => !waves.isActive, within: 2);
        Assert.That(Clock.now - begun, Is.EqualTo(roar / goog.meleeParams.AtkSpeed).Within(.06f));
        Assert.That((game.HeroHealth, goog.currentState is AvatarRageRoar), Is.EqualTo((health, false)));
    }

    [Test]
    public void The_ring_has_ten_splinters_and_the_usual_shot_is_back_however_it_ends([Values] bool isStaggered)
    {
        var iceman = Enter<GrophKehRangedAttack>("GrophKeh", 5);
        game.RunUntil(() => World.FindAll<Bullet>().Count > 0, within: .6f);
        game.Step();
        Assert.That(World.FindAll<Bullet>(), Has.Count.EqualTo(10));
        if (isStaggered) iceman.ChangeState(iceman.AllStates().OfType<CommonHit>().Single());
        game.RunUntil(() => iceman.currentState is not GrophKehRangedAttack, within: 1);
        Assert.That(iceman.rangedParameters.bulletTemplate, Is.SameAs(Template.Get("Shots/Ice")));
    }

    [Test]
    public void The_groph_keh_strikes_with_both_of_its_clips()
    {
        game.Hero.invulnerability.Hold(this);
        var iceman = game.Spawn("GrophKeh", lane + new Vector2(1, 0));
        HashSet<string> clips = [];
        game.Step();
        game.RunUntil(() => clips.Add(iceman.anim.clip) && clips.IsSupersetOf(["Smash", "Pinch"]), within: 60);
    }

    [Test]
    public void A_stone_lands_where_the_hero_stood_when_the_arm_went_up([Values] bool stepsAside)
    {
        float health = game.HeroHealth;
        var monkey = Enter<WhiteMonkeyThrow>("WhiteMonkey", 4.35f);
        game.Run(.1f);
        if (stepsAside) game.Hero.Object.position = lane - new Vector2(2, 0);
        game.RunUntil(() => World.Find<GrenadeProp>() != null, within: .3f);
        var stone = World.Find<GrenadeProp>()!;
        float thrown = Clock.now;
        monkey.Die();
        game.RunUntil(() => stone.Object.layer == Layers.NoRaycast, within: 1);
        Assert.That(Clock.now - thrown, Is.EqualTo(.5f).Within(.06f));
        game.Run(.1f);
        Assert.That(health - game.HeroHealth, stepsAside ? Is.Zero : Is.InRange(1, 1.5f));
    }

    [Test]
    public void A_volley_fires_once_a_second_and_ends_at_once_when_the_hero_leaves_the_area()
    {
        game.Hero.invulnerability.Hold(this);
        var elder = game.Spawn("ElderThing", lane + new Vector2(5, 0));
        var volley = new ElderThingShooting(elder, [elder.Object], new(1, 1), interruptChance: 0);
        volley.AddLinks(elder.chaseState!);
        elder.ChangeState(volley);
        int shots = 0;
        elder.anim.Raised += name => shots += name == "AttackTrigger" ? 1 : 0;
        game.Run(5);
        Assert.That(shots, Is.EqualTo(5));
        game.Hero.Object.position = elder.Center - new Vector2(1, 0);
        game.Step();
        Assert.That(elder.currentState, Is.SameAs(elder.chaseState));
        game.RunUntil(elder.IsPlayerInShootArea, within: 3);
    }
}
