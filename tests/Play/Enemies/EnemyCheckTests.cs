using System.Text.Json;

/// <summary>Bad data is refused by name before a room is tried out.</summary>
public sealed class EnemyCheckTests : FreshStart
{
    private static readonly (string Fault, Action<UnitEnemy> Spoil)[] spoilers =
    [
        ("it has no look", e => e.anim.look = null),
        ("no clip plays for \"Melee\"", e => e.anim.look!.rows.RemoveAll(row => row.parameter == "Melee")),
        ("the clip Hit for \"Hit\" never raises \"OnHitEnd\"", e => e.anim.look!.clips["Hit"].frames[^1].endEvents.Clear()),
        ("there is no sound Voices/Nobody/Steps", e => e.sfx!.stepSounds = "Voices/Nobody/Steps"),
        ("there is no sound Weapons/Cannon", e => e.rangedParameters.shootSound = "Weapons/Cannon"),
        ("there is no sound Voices/Cultist/Yodel", e => e.anim.look!.clips["Move"].frames[0].sound = "Yodel"),
        ("there is no text 7999 for its name", e => e.ShowsHealth(7999, Liquid.red)),
        ("There is no template Shots/Cannonball", e => e.Shoots(1, flight: 6, from: 1, to: 6, speed: 1, "Cannonball")),
    ];

    private static StartOptions TryOut => new() { room = "Arena" };

    private static IEnumerable<TestCaseData> Spoilers => spoilers.Select(s => new TestCaseData(s.Fault, s.Spoil).SetArgDisplayNames(s.Fault));

    [Test]
    public void All_kinds_are_sound()
    {
        Assert.That(Game.Refusal(TryOut), Is.Null);
        Assert.That(EnemyCheck.Faults(), Is.Empty);
    }

    [TestCaseSource(nameof(Spoilers))]
    public void A_room_is_not_tried_out_with_a_spoilt_kind(string fault, Action<UnitEnemy> spoil)
    {
        Template.Add("Enemies/Bad", () =>
        {
            var plan = Template.Get("Enemies/NewCultistMelee").Plan();
            var enemy = plan.Get<UnitEnemy>()!;
            enemy.anim.look = CopyOf(enemy.anim.look!);
            spoil(enemy);
            return plan;
        });
        Assert.That(Game.Refusal(TryOut), Is.EqualTo($"Enemies/Bad: {fault}."));
    }

    /// <summary>Looks are read once and shared by all tests of a process.</summary>
    private static LookData CopyOf(LookData look)
    {
        var options = new JsonSerializerOptions { IncludeFields = true };
        return JsonSerializer.Deserialize<LookData>(JsonSerializer.Serialize(look, options), options)!;
    }
}
