/// <summary>A crowbar strikes again before its stun has worn off.</summary>
public sealed class StunnedBossTests
{
    [Test]
    public void A_boss_answers_a_hero_who_keeps_stunning_him()
    {
        using var game = TestGame.InRoom("Quay/Bond");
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
            return wounds >= 5;
        }, within: 10);
    }
}
