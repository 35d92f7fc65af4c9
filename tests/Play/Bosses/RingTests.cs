/// <summary>A ring's shots begin close together, so a hero who stands by their caster meets several at once.</summary>
public sealed class RingTests
{
    private const int MostHits = 4;
    private const float Scratch = .1f;                              // health

    [Test]
    public void No_place_takes_more_than_a_few_shots_of_a_ring()
    {
        using var game = TestGame.InRoom();
        Template[] rings = [.. Template.Below("Shots").Where(shot => shot.Get<CircleSpawnBullet>() != null)];
        Assert.That(rings, Has.Length.GreaterThan(5));
        foreach (var ring in rings) Assert.That(MostHitsOf(ring, game), Is.InRange(1, MostHits), ring.path);
    }

    private static float MostHitsOf(Template ring, TestGame game)
    {
        var stats = game.Hero.playerStatsManager!;
        float most = 0;
        foreach (float distance in new[] { 0, .3f, .6f, .9f, 1.2f })
            foreach (int angle in new[] { 0, 45, 90, 270 })
            {
                stats.PushHealthToLimit();
                Bullet.Take(ring, AngleHelper.GetPos(game.Hero.Center, angle, distance), 0)!
                    .Initialize(speed: 6, shotRange: 2, [new() { value = Scratch }], [], divider: 1, ttlAfterCollision: 0);
                game.Run(.4f);
                most = MathF.Max(most, stats.healthLimit.Value - stats.health.Value);
            }
        return MathF.Round(most / Scratch);
    }
}
