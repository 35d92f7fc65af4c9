/// <summary>A crowbar strikes again before its stun has worn off, and ice can be cast again as soon as it has melted.</summary>
public sealed class StunnedBossTests
{
    [Test]
    public void A_boss_answers_a_hero_who_keeps_stunning_and_freezing_him([Values("Quay/Bond", "Quay/Weighhouse")] string room)
    {
        using var game = TestGame.InRoom(room);
        game.Run(1);
        game.AwaitPlay();
        var boss = game.Room.enemyList.Find(BossRooms.IsBoss)!;
        game.Hero.Object.position = boss.Center - Vector2.UnitX;
        int wounds = 0;
        game.Hero.playerStatsManager!.OnGetDamage += () => wounds++;
        game.RunUntil(() =>
        {
            game.Hero.playerStatsManager.PushHealthToLimit();
            if (Clock.frameCount % 50 == 0) boss.SetEffect(new Stun(duration: 1, value: 90), boss.Center);
            if (Clock.frameCount % 50 == 0) boss.SetEffect(new Freeze(duration: 2, percentWeakenEnemies: 0), boss.Center);
            return wounds >= 5;
        }, within: 10);
    }
}
