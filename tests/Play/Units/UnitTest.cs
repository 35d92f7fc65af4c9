namespace Play;

/// <summary>Each test begins on a bare floor, with a hero in its corner who has 100 health, so that no hit breaks a bone.</summary>
public abstract class UnitTest
{
    private protected TestGame arena = null!;

    [SetUp]
    public void Begin()
    {
        arena = BareFloor.Begin(hero: new(2, 2));
        var stats = arena.Hero.playerStatsManager!;
        stats.SetStatValue(UnitStat.HealthLimit, 100);
        stats.PushHealthToLimit();
    }

    [TearDown]
    public void End() => arena.Dispose();
}
