/*
 * Runs one endless routine: it waits until the game is ready, then pauses, releases a wave and
 * waits for the room to be complete before the next. Release makes each enemy from its template
 * and hands it to the room. The room is looked up once, so the fight stays in the one where it
 * began.
 */
using System.Collections;

/// <summary>Sends wave after wave of mixed enemies into a furnished room, so that fighting can be judged and tuned.</summary>
internal sealed class Arena : Component
{
    public const string RoomName = "Arena";

    private const float Pause = 1.5f;                               // seconds between two waves
    private const float LeastDistance = 4.5f;                       // units from the hero

    /// <summary>
    /// Each name is the end of a template path under Enemies, and a name given twice makes two
    /// enemies.
    /// </summary>
    private static readonly string[][] waves =
    [
        ["NewCultistMelee", "NewCultistMelee"],
        ["NewCultistMelee", "NewCultistMelee", "NewCultistGunner"],
        ["NewCultistMelee", "NewCultistRifle", "NewCultistMage"],
        ["SerpentMelee", "SerpentMelee", "SerpentMage", "NewCultistShotgun"],
        ["Wyvern", "Wyvern", "NewCultistFlamethrower", "NewCultistMelee"],
        ["MiGo", "MiGo", "Salamandra", "Salamandra"],
        ["SerpentBig", "NewCultistMage", "NewCultistRifle"],
        ["DarkYoung", "NewCultistMelee", "NewCultistMelee"],
    ];

    protected override void Started() => StartRoutine(Fight());

    private IEnumerator Fight()
    {
        yield return Wait.Until(() => GamePlayStateManager.Inst!.isInitialize);
        var room = ZoneManager.Instance!.actualRoom!;
        for (int number = 0; ; number++)
        {
            yield return Wait.Seconds(Pause);
            // After the last wave the first comes again: with eight waves, number 8 gives index 0.
            foreach (var kind in waves[number % waves.Length]) Release(room, kind);
            yield return Wait.Until(() => room.isComplete);
        }
    }

    private static void Release(Room room, string kind)
    {
        // Read anew for each enemy, so that the distance is kept from where the hero stands now.
        var hero = PlayerManager.instancePlayer!.Center;
        var place = room.GetRandomPoint(hero, Direction4.None, LeastDistance);
        room.AddEnemy(Template.Get("Enemies/" + kind).Make<UnitEnemy>(room.enemiesContainer, place));
    }
}
