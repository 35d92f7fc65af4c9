/// <summary>What holds for every nest, and the rat hole's own rules. A nest is a kind whose name ends in "Generator".</summary>
public sealed class NestTests : ArenaTest
{
    private const int MostOfOneNest = 10;                           // in the time of the test: of rats there is no end

    public static IEnumerable<string> Kinds()
    {
        Marked.Include(typeof(Game).Assembly);
        return Template.Below("Enemies").Select(kind => kind.name).Where(name => name.EndsWith("Generator", StringComparison.Ordinal));
    }

    private List<UnitEnemy> Others(UnitEnemy nest) => game.Room.enemyList.FindAll(enemy => enemy != nest);

    private RatGenerator Hole() => (RatGenerator)game.Spawn("RatGenerator", lane + new Vector2(4, 0));

    [Test]
    public void A_nest_stays_in_place_has_a_bounded_brood_and_leaves_a_room_that_opens([ValueSource(nameof(Kinds))] string kind)
    {
        game.Hero.invulnerability.Hold(this);
        var nest = game.Spawn(kind, lane + new Vector2(4, 0));
        nest.SetEffect(new Push(3000), lane);
        nest.SetEffect(new Stun(50, 100), lane);
        Assert.That(nest.effectManager.GetAllEffects(), Has.None.TypeOf<Stun>(), "it would work on below the stars");
        game.Run(50);
        Assert.That(nest.Center, Is.EqualTo(lane + new Vector2(4, 0)));
        Assert.That(Others(nest), Has.Count.InRange(1, MostOfOneNest));
        Others(nest).ForEach(child => child.Die());
        game.RunUntil(() => Others(nest).Count > 0, within: 15);
        Others(nest).ForEach(child => child.Die());
        Assert.That(game.Room.isComplete, Is.False);
        nest.SetDamage(new() { value = 1000 }, nest.Center);
        game.RunUntil(() => game.Room.isSafe, within: .1f);
        Assert.That(game.ComesTo(() => !game.Room.isSafe, within: 10), Is.False);
    }

    [Test]
    public void A_hole_releases_a_rat_every_five_seconds_that_its_room_is_shown_and_the_rats_outlive_it()
    {
        game.Hero.invisibility.Hold(this);
        var hole = Hole();
        hole.FlipSprite(true);
        game.Run(3);
        hole.Object.SetActive(false);
        game.Run(3);
        hole.Object.SetActive(true);
        float shown = Clock.now;
        game.RunUntil(() => Others(hole).Count == 1, within: 2.1f);
        var rat = Others(hole)[0];
        Assert.That((rat.currentState is RatSpawn, rat.spriteRenderer.flipX), Is.EqualTo((true, true)));
        game.RunUntil(() => Others(hole).Count == 2, within: 6);
        Assert.That(Clock.now - shown, Is.EqualTo(7).Within(.1f));
        game.Run(30.5f);
        Assert.That(Others(hole), Has.Count.EqualTo(8), "however many there are");
        hole.Die();
        game.Run(6);
        Assert.That(game.Room.enemyList, Has.Count.EqualTo(8));
    }

    [Test]
    public void The_copper_is_heard_again_when_its_room_is_entered_again()
    {
        game.Hero.invisibility.Hold(this);
        var copper = game.Spawn("ShoggothGenerator", lane + new Vector2(4, 0));
        game.Run(.5f);
        copper.Object.SetActive(false);
        game.Step();
        copper.Object.SetActive(true);
        Assert.That(IsHeard(), Is.False);
        game.RunUntil(IsHeard, within: 3);

        static bool IsHeard() => Ear.Sounding.Any(voice => voice.clip.name.StartsWith("Voices/Slime/Idle", StringComparison.Ordinal));
    }

    [Test]
    public void A_hole_releases_nothing_but_rats()
    {
        var hole = Hole();
        hole.enemyTemplates = [Template.Get("Enemies/Spider")];
        game.Run(5.2f);
        Assert.That(Others(hole), Is.Empty);
        Assert.That(game.Logged, Has.One.Contains("не крысу"));
    }
}

public sealed class CellarTests : GameTest
{
    private protected override TestGame StartGame() => TestGame.InRoom("House/Cellar");

    [Test]
    public void The_rats_of_both_corners_come_out_towards_the_room_and_find_the_hero()
    {
        game.Hero.invulnerability.Hold(this);
        game.Room.enemyList.FindAll(enemy => enemy is not RatGenerator).ForEach(enemy => enemy.Die());
        game.Run(5.2f);
        var rats = World.FindAll<Rat>().FindAll(rat => !rat.isDead);
        Assert.That(rats.OrderBy(rat => rat.Center.X).Select(rat => rat.spriteRenderer.flipX), Is.EqualTo(new[] { false, true }));
        rats.ForEach(rat => rat.alwaysSeePlayer = true);
        game.RunUntil(() => rats.TrueForAll(rat => rat.GetDistanceToPlayer() < 2), within: 15);
    }
}
