/// <summary>Each test begins on a bare floor, with a hero in its corner who has 100 health, so that no hit breaks a bone.</summary>
public abstract class CombatTest : GameTest
{
    private protected override TestGame StartGame()
    {
        var floor = BareFloor.Begin(hero: new(2, 2));
        var stats = floor.Hero.playerStatsManager!;
        stats.SetStatValue(UnitStat.HealthLimit, 100);
        stats.PushHealthToLimit();
        return floor;
    }
}
