/// <summary>Whether foes know what to do with a hero who stands still, wherever that is.</summary>
public sealed partial class BalanceSurvey
{
    private const int BoutsInRoom = 4;                              // for each seed
    private const float BoutTime = 10, LongRun = 2;                 // seconds
    private const float Nearest = 2.5f, Farthest = 5.5f;            // units from which the foe comes
    private const float Step = .3f;                                 // units within which it is still on the spot

    /// <summary>Open, furnished, wet, and so narrow that beside the hero there is hardly a place.</summary>
    private static readonly string[] mazes =
        ["House/Ballroom", "House/Stacks", "House/PriestHole", "Quay/Hold", "Cave/Narrows", "Cave/Crack", "Crypt/Oubliette", "Marsh/Ford"];

    /// <summary>
    /// After one harmless shot at the foe he stands in a corner, beside furniture or in a doorway. Counts the bouts that leave him unhurt, and those
    /// in which the foe runs on the spot, and names a place of each.
    /// </summary>
    [Test]
    public void Mind([ValueSource(typeof(EveryEnemyTests), nameof(EveryEnemyTests.Kinds))] string kind)
    {
        List<string> unhurt = [], onTheSpot = [];
        int bouts = 0;
        foreach (string maze in mazes)
        {
            using var game = TestGame.InQuietRoom(maze);
            game.Hero.parasiteSlots = [];                           // what clings to him bites from there
            var (hero, origin) = (game.Hero, game.Room.Object.position);
            var floor = PathMapManager.Instance!.allObstaclesMap;
            var places = Nooks(game).Concat(game.Room.doors.Select(door => door.GetPlayerPosition() + hero.Feet - hero.Center)).ToArray();
            foreach (var dice in Seeds.Select(seed => new Random(seed)))
            {
                dice.Shuffle(places);
                foreach (var place in places.Take(BoutsInRoom))
                {
                    var starts = Array.FindAll(game.FreePlaces(), start =>
                        Vector2.Distance(start, place) is >= Nearest and <= Farthest && floor.NearestReachable(place, start) == start);
                    if (starts.Length == 0) continue;
                    bouts++;
                    foreach (var other in game.Room.enemyList.ToList()) other.Object.Destroy();
                    hero.Object.position = place + hero.Center - hero.Feet;
                    hero.RemoveAllNegativeEffects();
                    game.Heal();
                    var foe = game.Spawn(kind, starts[dice.Next(starts.Length)]);
                    string where = $"{maze}, hero at {place - origin}, foe from {foe.Feet - origin}";
                    foe.SetDamage(new() { method = DamageMethod.Ranged, value = .01f }, foe.Center);
                    var (isHurt, run) = Fight(game, foe);
                    if (!isHurt) unhurt.Add(where);
                    if (run > LongRun) onTheSpot.Add(where);
                }
            }
        }
        Report($"Mind {kind,-24} {bouts} bouts  unhurt {unhurt.Count,3}  on the spot {onTheSpot.Count,3}  {unhurt.Concat(onTheSpot).FirstOrDefault()}");
    }

    /// <summary>Returns whether he was hurt, and the longest time for which the foe's legs ran on one spot.</summary>
    private static (bool IsHurt, float Run) Fight(TestGame game, UnitEnemy foe)
    {
        var (isHurt, run, since, spot) = (false, 0f, Clock.now, foe.Center);
        game.ComesTo(() =>
        {
            isHurt |= game.Heal() > 0;
            bool runs = foe.anim.clip == "Move" && !foe.monsterType.HasFlag(EnemyType.Flying);
            if (!runs || Vector2.Distance(foe.Center, spot) > Step) (since, spot) = (Clock.now, foe.Center);
            run = MathF.Max(run, Clock.now - since);
            return false;
        }, BoutTime);
        return (isHurt, run);
    }
}
