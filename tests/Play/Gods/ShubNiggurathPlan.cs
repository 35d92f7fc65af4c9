internal sealed class ShubNiggurathPlan() : GodPlan(LegenderyInfoItemDatabase.BossesType.Shubnigurat)
{
    private const float InTheWay = .8f;                             // units

    /// <summary>His map doesn't know the nurses, so he pays for one who stands in his way.</summary>
    public override object? NextTarget() =>
        (UnitEnemy?)Nearest<ShubNiggurathPriestNPC>(nurse => !nurse.isDead && nurse.GetDistanceToPlayer() < InTheWay)
        ?? World.FindAll<ShubNiggurathHeart>().Find(heart => !heart.isDead);

    public override Unit? Blunder() => Nearest<RoomProperty>(cot => !cot.isDestroyed);

    /// <summary>The two cots and a few seconds.</summary>
    public override void ShortenClock() => World.Find<ShubNigurrathController>()!.totalTime = 120;
}
